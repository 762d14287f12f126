import { StyleSheet, View } from 'react-native';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { ImageView } from '@/ui/pictures/ImageView';
import { circle } from '@/ui/theme/circle';
import { colors } from '@/ui/theme/colors';
import { size } from '@/ui/theme/size';
import type { AvatarOperations } from '../avatar/avatarOperations';
import { EditPictureButton } from './EditPictureButton';

export const BIG_AVATAR_SIZE = 114;

type BigAvatarProps = { avatar?: string | null; userIsModerator?: boolean } & (
  | { isEditable?: false }
  | ({ isEditable: true } & AvatarOperations)
);

export const BigAvatar = (props: BigAvatarProps) => {
  const { getMessage, showModal } = useLocaleAndNavigation();
  const { avatar, userIsModerator } = props;
  return (
    <View style={styles.place}>
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={getMessage('avatar.profilePicture')}
        style={styles.frame}
      >
        {avatar ? (
          <ImageView source={{ uri: avatar }} style={StyleSheet.absoluteFill} />
        ) : (
          <Icon name={iconNames.PERSON_FILLED} size={83} color={colors.midTone} />
        )}
      </View>
      {userIsModerator && (
        <Icon
          name={iconNames.LOGO_CLASSIC_MOBILE_LETTERS}
          size={size(5)}
          color={colors.primaryLight}
          style={[styles.badge, styles.corner]}
        />
      )}
      {props.isEditable && (
        <EditPictureButton
          accessibilityLabel={getMessage('editProfile.a11y.editProfileImage')}
          style={styles.corner}
          onPress={() => {
            const { updateAvatar, deleteAvatar } = props;
            showModal(screenIds.AVATAR_CROPPER, { passProps: { avatar, updateAvatar, deleteAvatar } });
          }}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  place: { alignSelf: 'center' },
  frame: {
    ...circle(BIG_AVATAR_SIZE),
    overflow: 'hidden',
    borderWidth: 2,
    borderColor: colors.primaryLight,
    backgroundColor: colors.veryLightTone,
  },
  corner: { right: 0, bottom: 0 },
  badge: { ...circle(size(8)), position: 'absolute', backgroundColor: colors.brandRed },
});
