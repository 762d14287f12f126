import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { deleteAvatar, updateAvatar } from '@/auth/account/accountActions';
import { userAccountSelector } from '@/auth/account/accountSelectors';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';

const { colors } = appTheme;

/** The member's picture, which opens the cropper. */
export const PictureButton = ({ disabled }: { disabled: boolean }) => {
  const { getMessage, showModal } = useLocaleAndNavigation();
  const dispatch = useAppDispatch();
  const avatar = useAppSelector((state) => userAccountSelector(state)?.avatar);
  const [broken, setBroken] = useState<typeof avatar>();
  const passProps = {
    avatar,
    updateAvatar: (picture: string) => dispatch(updateAvatar(picture)),
    deleteAvatar: () => dispatch(deleteAvatar()),
  };
  return (
    <Button
      disabled={disabled}
      onPress={() => showModal(screenIds.AVATAR_CROPPER, { passProps })}
      accessibilityLabel={getMessage('buildProfile.username.profilePhoto')}
      backgroundStyle={styles.frame}
    >
      {avatar && avatar !== broken ? (
        <Image
          ref={maskSensitiveView}
          source={{ uri: avatar }}
          onError={() => setBroken(avatar)}
          style={circle(size(16))}
        />
      ) : (
        <Icon name={iconNames.PERSON} size={size(8)} color={colors.brandRed} />
      )}
    </Button>
  );
};

const styles = StyleSheet.create({
  frame: { ...circle(size(16)), overflow: 'hidden', backgroundColor: colors.red100 },
});
