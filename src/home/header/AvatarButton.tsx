import type { Ref } from 'react';
import { StyleSheet, type View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { navigateToProfileWithUniqueId } from '@/navigation/uniqueMoves';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { ImageView } from '@/ui/pictures/ImageView';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';

const { colors, metrics } = appTheme;

export const DEFAULT_AVATAR_SIZE = metrics.avatarImageSize;
const RING = 2;

type AvatarButtonProps = {
  size?: number;
  avatar?: string | null;
  userId?: string;
  testID?: string;
  elementRef?: Ref<View>;
};

export const AvatarButton = ({
  size = DEFAULT_AVATAR_SIZE,
  avatar,
  userId,
  ...button
}: AvatarButtonProps) => {
  const { getMessage, goToPage } = useLocaleAndNavigation();
  return (
    <Button
      {...button}
      accessibilityLabel={getMessage('appHome.account.profile')}
      backgroundStyle={[circle(size), styles.disc]}
      onPress={() => userId && navigateToProfileWithUniqueId(goToPage, userId)}
    >
      {avatar ? (
        <ImageView source={{ uri: avatar }} style={[circle(size - 2 * RING), styles.picture]} />
      ) : (
        <Icon name={iconNames.PERSON_FILLED} size={size * 0.75} color={colors.lightTone} />
      )}
    </Button>
  );
};

const styles = StyleSheet.create({
  disc: { backgroundColor: colors.white },
  picture: { backgroundColor: colors.midTone24 },
});
