import type { PostMedia } from './records';

/** A composer's picture: Base64, or the address of one that is kept. */
export type ImageInput = { data: string; type?: string };

/** The one picture of a post or comment, as the service takes it. */
export const imageInputRestFormatter = (images?: readonly ImageInput[] | null): PostMedia | undefined => {
  const image = images?.[0];
  return image && { type: 0, content: image.data.replace(/^data:image\/[\w.+-]+;base64,/, '') };
};
