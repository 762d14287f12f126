import { type Ref, useEffect, useState } from 'react';
import { Animated, type Image, type ImageProps } from 'react-native';

export type FadingImageProps = ImageProps & {
  ref?: Ref<Image>;
  fade: { isShown: boolean; delay: number; duration: number };
};

/** A picture that is unseen until `fade.isShown`, and then fades in. */
export const FadingImage = ({ fade: { isShown, delay, duration }, style, ...image }: FadingImageProps) => {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (isShown) Animated.timing(opacity, { toValue: 1, delay, duration, useNativeDriver: true }).start();
  }, [isShown, opacity, delay, duration]);
  return <Animated.Image {...image} style={[style, { opacity }]} />;
};
