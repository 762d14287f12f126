import { ScalableImage, type ScalableImageProps } from '@/ui/pictures/ScalableImage';
import type { BlockPicture } from './records';

/** An article's picture, if it has one. */
export const BlockImage = ({
  image,
  ...box
}: { image?: BlockPicture } & Omit<ScalableImageProps, 'source'>) =>
  image?.src ? (
    <ScalableImage {...box} source={{ uri: image.src, width: image.width, height: image.height }} />
  ) : null;
