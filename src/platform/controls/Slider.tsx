import NativeSlider from '@react-native-community/slider';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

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

export const Slider = ({
  value,
  onSlidingComplete,
  trackColor,
  thumbColor,
  valueText,
  ...rest
}: SliderProps) => {
  const [heldAt, setHeldAt] = useState<number>();
  return (
    <NativeSlider
      {...rest}
      value={heldAt ?? value}
      tapToSeek
      minimumTrackTintColor={trackColor}
      maximumTrackTintColor={trackColor}
      thumbTintColor={thumbColor}
      accessibilityValue={{ text: valueText }}
      onSlidingStart={() => setHeldAt(value)}
      onSlidingComplete={(chosen) => {
        setHeldAt(undefined);
        onSlidingComplete(chosen);
      }}
    />
  );
};
