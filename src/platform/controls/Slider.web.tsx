import { type CSSProperties, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SliderProps } from './Slider';

const thumb = 'width: 18px; height: 18px; border: 0; border-radius: 50%; background: var(--thumb);';
const look = `
input.slider { appearance: none; width: 100%; height: 44px; margin: 0; cursor: pointer;
  background: linear-gradient(var(--track), var(--track)) center / 100% 4px no-repeat; }
input.slider:disabled { cursor: default; opacity: 0.5; }
input.slider::-webkit-slider-thumb { appearance: none; ${thumb} }
input.slider::-moz-range-thumb { ${thumb} }
`;

/** The browser's own control, which keyboards and screen readers know. */
export const Slider = ({
  value,
  maximumValue,
  onSlidingComplete,
  trackColor,
  thumbColor,
  accessibilityLabel,
  valueText,
  disabled,
  style,
  testID,
}: SliderProps) => {
  const input = useRef<HTMLInputElement>(null);
  const [heldAt, setHeldAt] = useState<number>();

  const complete = useEffectEvent(() => {
    setHeldAt(undefined);
    if (input.current) onSlidingComplete(input.current.valueAsNumber);
  });
  // React's `onChange` is raised by every movement; the element's own only on letting go.
  useEffect(() => {
    const element = input.current;
    const listener = () => complete();
    element?.addEventListener('change', listener);
    return () => element?.removeEventListener('change', listener);
  }, []);

  return (
    <View style={[styles.frame, style]}>
      <style href="slider" precedence="default">
        {look}
      </style>
      <input
        ref={input}
        type="range"
        className="slider"
        max={maximumValue}
        step="any"
        value={heldAt ?? value}
        disabled={disabled}
        aria-label={accessibilityLabel}
        aria-valuetext={valueText}
        data-testid={testID}
        onChange={({ nativeEvent, currentTarget }) => {
          if (nativeEvent.type === 'input') setHeldAt(currentTarget.valueAsNumber);
        }}
        // Let go where it was picked up, the element raises nothing.
        onPointerUp={() => setTimeout(() => setHeldAt(undefined))}
        style={{ '--track': trackColor, '--thumb': thumbColor } as CSSProperties}
      />
    </View>
  );
};

const styles = StyleSheet.create({ frame: { justifyContent: 'center' } });
