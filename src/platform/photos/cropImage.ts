import {
  ImageManipulator,
  type ImageManipulatorContext,
  type ImageRef,
  SaveFormat,
} from 'expo-image-manipulator';

/** In pixels. */
export type ImageSize = { width: number; height: number };

export type CropData = {
  offset: { x: number; y: number };
  size: ImageSize;
  /** What the cut-out is scaled to. */
  displaySize?: ImageSize;
};

export const ERROR_CROP_IMAGE = 'error_crop_image';
export const ERROR_GET_IMAGE = 'error_get_image';

/** The largest centred rectangle of the target's shape. */
export const getCropData = (target: ImageSize | undefined, { width, height }: ImageSize): CropData => {
  if (!target) return { offset: { x: 0, y: 0 }, size: { width, height } };
  const scale = Math.min(width / target.width, height / target.height);
  const size = { width: target.width * scale, height: target.height * scale };
  return {
    offset: { x: (width - size.width) / 2, y: (height - size.height) / 2 },
    size,
    displaySize: target,
  };
};

/** Phones refuse a rectangle that reaches over the picture's edge by as little as a pixel. */
const within = (start: number, length: number, available: number) => {
  const kept = Math.min(Math.round(length), available);
  return [Math.min(Math.max(Math.round(start), 0), available - kept), kept] as const;
};

/** Android cancels the work of an object that nothing holds any more. Releasing it only afterwards holds it. */
const holding = async <Tool extends { release: () => void }, Result>(
  tool: Tool,
  work: (tool: Tool) => Promise<Result>,
): Promise<Result> => {
  try {
    return await work(tool);
  } finally {
    tool.release();
  }
};

const render = (source: string | ImageRef, edit?: (context: ImageManipulatorContext) => void) =>
  holding(ImageManipulator.manipulate(source), (context) => {
    edit?.(context);
    return context.renderAsync();
  });

const cutOut = async (uri: string, crop: (picture: ImageSize) => CropData) => {
  const result = await holding(await render(uri), (picture) => {
    const { offset, size, displaySize } = crop({ width: picture.width, height: picture.height });
    const [originX, width] = within(offset.x, size.width, picture.width);
    const [originY, height] = within(offset.y, size.height, picture.height);
    return render(picture, (context) => {
      context.crop({ originX, originY, width, height });
      if (displaySize) context.resize(displaySize);
    });
  });
  return holding(result, (image) => image.saveAsync({ base64: true, compress: 1, format: SaveFormat.JPEG }));
};

/**
 * Writes a part of a picture (a file, a data address or a web address) to a new JPEG file. `crop` is told the
 * picture's true size; a rectangle that juts out is moved back in.
 */
export const cropImage = async (
  uri: string,
  crop: (picture: ImageSize) => CropData,
): Promise<{ base64: string; uri: string }> => {
  const file = await cutOut(uri, crop).catch((cause) => {
    throw new Error(ERROR_CROP_IMAGE, { cause });
  });
  if (!file.base64) throw new Error(ERROR_GET_IMAGE);
  return { base64: file.base64, uri: file.uri };
};
