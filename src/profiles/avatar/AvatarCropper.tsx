import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { cropImage } from '@/platform/photos/cropImage';
import { launchCamera, launchImageLibrary } from '@/platform/photos/imagePicker';
import { useWrite } from '@/ui/loading/useWrite';
import { appTheme } from '@/ui/theme/appTheme';
import { useMetrics } from '@/ui/theme/useMetrics';
import { SavingModal } from '../SavingModal';
import { WriteFailure } from '../WriteFailure';
import type { AvatarOperations } from './avatarOperations';
import { CropArea, type Zooming } from './CropArea';
import { visibleSquare, wholePicture } from './crop';
import { ImageSelectorBar } from './ImageSelectorBar';

const { colors, metrics } = appTheme;
const target = { width: metrics.profileImageSize, height: metrics.profileImageSize };

type AvatarCropperProps = AvatarOperations & Zooming & { avatar?: string | null };

export const AvatarCropper = ({ avatar, updateAvatar, deleteAvatar, ...zooming }: AvatarCropperProps) => {
  const { getMessage, dismissModal } = useLocaleAndNavigation();
  const { screenWidth } = useMetrics();
  const [image, setImage] = useState(avatar || undefined);
  const [crop, setCrop] = useState(wholePicture);

  const pick = useWrite((launch: typeof launchCamera) => launch(target), {
    failure: 'shownByScreen',
    reportAs: 'Error with ImageSelectorBar',
    onDone: (picked) => {
      if (!picked) return;
      setImage(picked.uri);
      setCrop(wholePicture);
    },
  });

  const save = useWrite(
    async () => {
      const cut =
        image && (await cropImage(image, (picture) => visibleSquare(crop, screenWidth, picture, target)));
      await (cut ? updateAvatar(cut.base64) : deleteAvatar());
    },
    { failure: 'shownByScreen', reportAs: 'Error saving the avatar', onDone: () => dismissModal() },
  );

  return (
    <SavingModal
      title={getMessage('appNavigationLinks.avatarCropper')}
      saveText={getMessage('avatarCropper.submit')}
      save={save}
    >
      {pick.status === 'failed' && <WriteFailure />}
      <View style={styles.stage}>
        <CropArea {...zooming} width={screenWidth} image={image} crop={crop} setCrop={setCrop} />
      </View>
      <ImageSelectorBar
        onPictures={() => pick.run(launchImageLibrary)}
        onCamera={() => pick.run(launchCamera)}
        onDelete={() => setImage(undefined)}
      />
    </SavingModal>
  );
};

const styles = StyleSheet.create({
  stage: { flex: 1, justifyContent: 'center', overflow: 'hidden', backgroundColor: colors.warmTone },
});
