/*
 * Fades a view in from invisible when it mounts, after `delay` and over `duration`.
 */
import { useEffect, useState } from 'react';
import { Animated, type ViewProps } from 'react-native';
import { useNativeDriver } from '@/platform/display/animate';

type Props = ViewProps & { delay: number; duration: number };

export const FadeIn = ({ delay, duration, style, ...view }: Props) => {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const fade = Animated.timing(opacity, { toValue: 1, delay, duration, useNativeDriver });
    fade.start();
    // Ends the old fade on unmount or when the timing changes. A new one goes on from the opacity
    // already reached.
    return () => fade.stop();
  }, [opacity, delay, duration]);
  return <Animated.View {...view} style={[style, { opacity }]} />;
};
