import { Image, type ImageStyle } from 'react-native';
import type { FadingImageProps } from './FadingImage';

/** By a transition: in a browser `Animated` draws each picture of a list anew for every frame. */
export const FadingImage = ({ fade: { isShown, delay, duration }, style, ...image }: FadingImageProps) => {
  const fading = { opacity: isShown ? 1 : 0, transition: `opacity ${duration}ms ease-in-out ${delay}ms` };
  return <Image {...image} style={[style, fading as ImageStyle]} />;
};
