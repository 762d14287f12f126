/*
 * Covers the canvas with a dark layer that has a hole at the spotlight. Each new target starts a
 * timed run from 0 to 1, whose listener writes the place in between to a ref and to state. The
 * state redraws the path, and the ref tells the next glide where to begin, even when the last one
 * was cut short.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { colors } from '@/ui/theme/colors';
import { buildOnboardingTourCircleSvgPath, type Spotlight } from './spotlight';

const DURATION = 300;

/** Glides from where it is to each new place; the first one opens from its centre. */
const useGliding = (target?: Spotlight) => {
  const [shown, setShown] = useState<Spotlight>();
  const last = useRef<Spotlight>(undefined);
  // The effect goes by the identity of `target`, so a new object with the same numbers starts a
  // new glide.
  useEffect(() => {
    if (!target) return;
    const from = last.current ?? { ...target, rx: 1, ry: 1 };
    const progress = new Animated.Value(0);
    progress.addListener(({ value }) => {
      // Halfway from cx 40 to cx 100 this gives 40 * 0.5 + 100 * 0.5 = 70.
      const at = (key: keyof Spotlight) => from[key] * (1 - value) + target[key] * value;
      last.current = { cx: at('cx'), cy: at('cy'), rx: at('rx'), ry: at('ry') };
      setShown(last.current);
    });
    const easing = Easing.inOut(Easing.ease);
    const glide = Animated.timing(progress, {
      toValue: 1,
      duration: DURATION,
      easing,
      useNativeDriver: false,
    });
    glide.start();
    // Without this an old glide would go on writing to `last` and `shown` beside the new one.
    return () => glide.stop();
  }, [target]);
  // The hole goes at once when the target does, though `shown` still holds its last place.
  return target && shown;
};

type SpotlightMaskProps = { width: number; height: number; spotlight?: Spotlight };

export const SpotlightMask = ({ width, height, spotlight }: SpotlightMaskProps) => {
  const path = buildOnboardingTourCircleSvgPath({ width, height }, useGliding(spotlight));
  return (
    <View aria-hidden testID="QuickTourSpotlight" style={StyleSheet.absoluteFill}>
      <Svg width={width} height={height}>
        <Path d={path} fill={colors.overlayDark} fillRule="evenodd" />
      </Svg>
    </View>
  );
};
