import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { animate } from '@/platform/display/animate';

const TIME = 180;

/** Its children grow into view when they are first drawn. */
export const AnimatedEntryView = ({
  children,
  style,
  doAnimation,
}: {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  doAnimation: boolean;
}) => {
  const [progress] = useState(() => new Animated.Value(doAnimation ? 0 : 1));
  useEffect(() => {
    if (doAnimation) animate(progress, 1, TIME);
  }, [doAnimation, progress]);
  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [0.6, 1] });
  return (
    <Animated.View style={[style, { opacity: progress, transform: [{ scale }] }]}>{children}</Animated.View>
  );
};
