import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/platform/display/ActivityIndicator';
import { Button, type ButtonProps } from '@/ui/buttons/Button';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

type ChatButtonProps = Pick<ButtonProps, 'onPress' | 'disabled' | 'style'> & {
  accessibilityLabel: string;
  isBusy: boolean;
};

/** A red disc with a speech bubble, which gives way to a spinner. */
export const ChatButton = ({ isBusy, disabled, ...button }: ChatButtonProps) => (
  <Button
    {...button}
    disabled={disabled || isBusy}
    accessibilityState={{ busy: isBusy }}
    backgroundStyle={styles.disc}
  >
    {isBusy ? (
      <ActivityIndicator size="small" color={colors.white} />
    ) : (
      <View style={styles.speech}>
        <View style={styles.tail} />
        <View style={styles.dot} />
        <View style={styles.dot} />
        <View style={styles.dot} />
      </View>
    )}
  </Button>
);

const styles = StyleSheet.create({
  disc: {
    ...circle(size(14)),
    ...baseStyle.shadow,
    shadowOpacity: 0.25,
    elevation: 4,
    backgroundColor: colors.brandRed,
  },
  speech: {
    width: size(6),
    height: 17,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    borderRadius: 6,
    backgroundColor: colors.white,
  },
  tail: {
    position: 'absolute',
    left: size(1),
    bottom: -size(1),
    borderTopWidth: 6,
    borderRightWidth: 7,
    borderTopColor: colors.white,
    borderRightColor: colors.transparent,
  },
  dot: { ...circle(3), backgroundColor: colors.brandRed },
});
