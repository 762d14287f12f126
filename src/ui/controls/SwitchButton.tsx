/*
 * Draws an on/off switch inside a `Button`. It keeps no state: `active` decides the look and the
 * announced selection, and a press only calls `onPress`, so the switch moves once the parent
 * passes a new `active`.
 */
import { type AccessibilityRole, StyleSheet, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { Button } from '../buttons/Button';
import { testIds } from '../testIds';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';

const { baseStyle, colors } = appTheme;

/**
 * Half of it is the corner radius: 22 wide with a radius of 11 gives a full circle.
 */
const KNOB = 22;

type SwitchButtonProps = {
  active?: boolean;
  onPress: () => void;
  disabled?: boolean;
  /**
   * Goes to the track inside; the button around it has a fixed id of its own.
   */
  testID?: string;
  role?: AccessibilityRole;
  accessibilityLabel: string;
};

export const SwitchButton = ({ active = false, testID, role, ...button }: SwitchButtonProps) => (
  <Button
    {...button}
    accessibilityRole={role}
    accessibilityState={{ selected: active }}
    testID={testIds.SWITCH_BUTTON}
    breadcrumbMessage={getMessage('button.breadcrumbMessages.switch')}
    backgroundStyle={styles.touchArea}
    backgroundDisabledStyle={styles.disabled}
  >
    <View testID={testID} style={[styles.track, active && styles.trackOn]}>
      <View style={[styles.bar, active && styles.barOn]} />
      <View style={styles.knob} />
    </View>
  </Button>
);

/**
 * The knob is moved by layout alone: `trackOn` aligns it to the far end instead of the start. The
 * bar is positioned absolutely, so it fills the track without pushing the knob, and lies under it
 * because it is drawn first.
 */
const styles = StyleSheet.create({
  touchArea: { height: size(11), paddingHorizontal: size(1), justifyContent: 'center' },
  disabled: { opacity: 0.5 },
  track: { width: size(11), height: size(6), padding: 1, alignItems: 'flex-start' },
  trackOn: { alignItems: 'flex-end' },
  bar: { position: 'absolute', inset: 0, borderRadius: size(3), backgroundColor: colors.lightTone },
  barOn: { backgroundColor: colors.green500 },
  knob: {
    ...baseStyle.shadow,
    width: KNOB,
    height: KNOB,
    borderRadius: KNOB / 2,
    backgroundColor: colors.primaryLight,
    elevation: 2,
  },
});
