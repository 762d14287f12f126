import type { ReactNode } from 'react';
import { Keyboard, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { Button } from '@/ui/buttons/Button';
import { size } from '@/ui/theme/size';
import { useMetrics } from '@/ui/theme/useMetrics';
import { fieldBox } from '../fields/fieldBox';

export type MeasureBoxProps = {
  testID: string;
  /** The measure as a screen reader says it. */
  accessibilityLabel: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A weight or a height in a frame, which a tap opens for a change. */
export const MeasureBox = ({ onPress, style, ...button }: MeasureBoxProps) => {
  const width = useMetrics().screenWidth - size(8);
  return (
    <Button
      {...button}
      elementRef={maskSensitiveView}
      accessibilityRole="spinbutton"
      isRepeatable
      onPress={() => {
        Keyboard.dismiss();
        onPress();
      }}
      style={[fieldBox.frame, styles.box, { width }, style]}
    />
  );
};

const styles = StyleSheet.create({
  box: { alignSelf: 'center', maxWidth: '100%' },
});
