import NativeSlider from '@react-native-community/slider';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { adjustableProps } from '../accessibility/adjustable';

export type SliderProps = {
  /** From 0 on. While the member holds the thumb, it stays under their finger whatever this says. */
  value: number;
  maximumValue: number;
  onSlidingComplete: (value: number) => void;
  trackColor: string;
  thumbColor: string;
  accessibilityLabel: string;
  /** The value in words. */
  valueText?: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** How often a screen reader moves it from one end to the other. */
const MOVES = 20;

/** What a screen reader would do with the native control itself is told too late, or not at all. */
export const Slider = ({
  value,
  maximumValue,
  onSlidingComplete,
  trackColor,
  thumbColor,
  accessibilityLabel,
  valueText = '',
  disabled,
  style,
  testID,
}: SliderProps) => {
  const [heldAt, setHeldAt] = useState<number>();
  const move = maximumValue / MOVES;
  const spoken = adjustableProps({
    label: accessibilityLabel,
    text: valueText,
    min: 0,
    max: MOVES,
    now: value / move,
    page: 1,
    onChange: (moves) => {
      if (!disabled) onSlidingComplete(Math.min(Math.max(moves * move, 0), maximumValue));
    },
  });
  return (
    <View {...spoken} accessibilityState={{ disabled }} style={[styles.frame, style]}>
      <NativeSlider
        value={heldAt ?? value}
        maximumValue={maximumValue}
        // Without one, Android divides whatever length into 128.
        step={1}
        disabled={disabled}
        tapToSeek
        minimumTrackTintColor={trackColor}
        maximumTrackTintColor={trackColor}
        thumbTintColor={thumbColor}
        importantForAccessibility="no"
        testID={testID}
        onSlidingStart={() => setHeldAt(value)}
        onSlidingComplete={(chosen) => {
          setHeldAt(undefined);
          onSlidingComplete(chosen);
        }}
      />
    </View>
  );
};

const styles = StyleSheet.create({ frame: { justifyContent: 'center' } });
