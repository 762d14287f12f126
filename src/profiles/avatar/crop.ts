import { type CropData, getCropData, type ImageSize } from '@/platform/photos/cropImage';

export type Finger = { pageX: number; pageY: number };

/** Offsets are points of the crop area before zooming. */
type Crop = { scale: number; offsetX: number; offsetY: number };

/** The crop, and what it was when the fingers now down took hold. */
export type CropState = Crop & { grip?: Crop & { fingers: Finger[] } };

type CropLimits = { width: number; minScale: number; maxScale: number };

export const wholePicture: CropState = { scale: 1, offsetX: 0, offsetY: 0 };

const between = (value: number, least: number, most: number) => Math.min(Math.max(value, least), most);

/** The picture always covers the crop area. */
const keptInside = ({ scale, offsetX, offsetY }: Crop, width: number): Crop => {
  const reach = (width - width / scale) / 2;
  return { scale, offsetX: between(offsetX, -reach, reach), offsetY: between(offsetY, -reach, reach) };
};

const spread = (a: Finger, b: Finger) => Math.hypot(a.pageX - b.pageX, a.pageY - b.pageY);

/** One finger moves the picture and two zoom it. Whenever their number changes, they take hold anew. */
export const followFingers = (state: CropState, fingers: Finger[], limits: CropLimits): CropState => {
  const { grip, ...crop } = state;
  if (grip?.fingers.length !== fingers.length) return { ...crop, grip: { ...crop, fingers } };

  const [first, second, third] = fingers;
  const [firstStart, secondStart] = grip.fingers;
  if (!first || !firstStart || third) return state;
  if (second && secondStart) {
    const scale = (grip.scale * spread(first, second)) / spread(firstStart, secondStart);
    const isAccepted = scale > limits.minScale && scale < limits.maxScale;
    return isAccepted ? { ...keptInside({ ...crop, scale }, limits.width), grip } : state;
  }
  const offsetX = grip.offsetX + (first.pageX - firstStart.pageX) / crop.scale;
  const offsetY = grip.offsetY + (first.pageY - firstStart.pageY) / crop.scale;
  return { ...keptInside({ ...crop, offsetX, offsetY }, limits.width), grip };
};

/** For a mouse, which can't pinch. */
export const zoomBy = (crop: Crop, factor: number, { width, minScale, maxScale }: CropLimits): CropState =>
  keptInside({ ...crop, scale: between(crop.scale * factor, minScale, maxScale) }, width);

/** The pixels of the picture that show in a crop area `width` points wide. */
export const visibleSquare = (crop: Crop, width: number, picture: ImageSize, target: ImageSize): CropData => {
  const square = getCropData(target, picture);
  const side = square.size.width / crop.scale;
  const margin = (square.size.width - side) / 2;
  const pixelsPerPoint = square.size.width / width;
  return {
    offset: {
      x: square.offset.x + margin - crop.offsetX * pixelsPerPoint,
      y: square.offset.y + margin - crop.offsetY * pixelsPerPoint,
    },
    size: { width: side, height: side },
    displaySize: target,
  };
};
