import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { circle } from '@/ui/theme/circle';
import { colors } from '@/ui/theme/colors';
import { size } from '@/ui/theme/size';

type Props = { accessibilityLabel: string; onPress: () => void; style: StyleProp<ViewStyle> };

/** The pencil that lies on a corner of a picture. */
export const EditPictureButton = ({ style, ...button }: Props) => (
  <IconButton
    {...button}
    icon={iconNames.EDIT}
    iconSize={14}
    iconColor={colors.primaryLight}
    hitSlop={size(2)}
    containerStyle={[styles.place, style]}
    contentContainerStyle={styles.disc}
  />
);

const styles = StyleSheet.create({
  place: { position: 'absolute' },
  disc: {
    ...circle(size(8)),
    borderWidth: 2,
    borderColor: colors.primaryLight,
    backgroundColor: colors.brandRed,
  },
});
