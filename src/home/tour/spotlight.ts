import { isOnboardingTourTabStep, type QuickTourStep, QuickTourSteps } from './quickTourSteps';

export type Frame = { x: number; y: number; width: number; height: number };
export type Spotlight = { cx: number; cy: number; rx: number; ry: number };

const HEADER_RADIUS = 30;

/** A circle in the header; on a tab an ellipse that holds both its icon and the ends of its name. */
export const spotlightOn = (step: QuickTourStep, { x, y, width, height }: Frame): Spotlight => {
  const centre = { cx: x + width / 2, cy: y + height / 2 };
  if (!isOnboardingTourTabStep(step)) return { ...centre, rx: HEADER_RADIUS, ry: HEADER_RADIUS };
  const ry = height * 0.75;
  return { ...centre, rx: Math.max(ry, width * 0.65), ry };
};

type Canvas = Pick<Frame, 'width' | 'height'>;

const buildCanvasPrefix = ({ width, height }: Canvas) => `M0,0H${width}V${height}H0V0Z`;

const buildEllipsePath = ({ cx, cy, rx, ry }: Spotlight) =>
  `M${cx - rx},${cy}a${rx} ${ry} 0 1 0 ${2 * rx} 0 a${rx} ${ry} 0 1 0 -${2 * rx} 0`;

/** The whole window less the spotlight, whose arcs run against the rectangle and so cut it out. */
export const buildOnboardingTourCircleSvgPath = (canvas: Canvas, spotlight?: Spotlight): string =>
  buildCanvasPrefix(canvas) + (spotlight ? buildEllipsePath(spotlight) : 'M0,0');

type ArrowPlacement = {
  picture: 'arrow' | 'arrowLeft' | 'arrowRight';
  isMirrored: boolean;
  box: { left: number; top: number; width: number; height: number };
};

/** The first two tabs have no room for an arrow on their left. */
const resolveOnboardingTourTabArrowAsset = (step: QuickTourStep) =>
  step === QuickTourSteps.HOME || step === QuickTourSteps.RECIPES ? 'arrowLeft' : 'arrowRight';

const resolveOnboardingTourTabArrowPlacement = (
  step: QuickTourStep,
  { cx, cy, rx }: Spotlight,
  height: number,
): ArrowPlacement => {
  const picture = resolveOnboardingTourTabArrowAsset(step);
  const width = height * 1.2;
  const left = picture === 'arrowLeft' ? cx + rx : cx - rx - width;
  return { picture, isMirrored: false, box: { left, top: cy - height, width, height } };
};

/** Each picture has its tip in a corner, which is put on the spotlight's edge. */
export const placeArrow = (step: QuickTourStep, spotlight: Spotlight, height: number): ArrowPlacement => {
  if (isOnboardingTourTabStep(step)) return resolveOnboardingTourTabArrowPlacement(step, spotlight, height);
  const { cx, cy, rx, ry } = spotlight;
  const width = height * 0.85;
  const isMirrored = step === QuickTourSteps.NOTIFICATIONS;
  const left = isMirrored ? cx - rx / 2 - width : cx + rx / 2;
  return { picture: 'arrow', isMirrored, box: { left, top: cy + ry, width, height } };
};
