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

/** The whole window less the spotlight, whose arcs run against the rectangle and so cut it out. */
export const buildOnboardingTourCircleSvgPath = (
  { width, height }: Pick<Frame, 'width' | 'height'>,
  spotlight?: Spotlight,
): string => {
  const canvas = `M0,0H${width}V${height}H0V0Z`;
  if (!spotlight) return `${canvas}M0,0`;
  const { cx, cy, rx, ry } = spotlight;
  return `${canvas}M${cx - rx},${cy}a${rx} ${ry} 0 1 0 ${2 * rx} 0 a${rx} ${ry} 0 1 0 -${2 * rx} 0`;
};

export type ArrowPlacement = {
  picture: 'arrow' | 'arrowLeft' | 'arrowRight';
  isMirrored: boolean;
  box: { left: number; top: number; width: number; height: number };
};

/** Each picture has its tip in a corner, which is put on the spotlight's edge. */
export const placeArrow = (
  step: QuickTourStep,
  { cx, cy, rx, ry }: Spotlight,
  height: number,
): ArrowPlacement => {
  if (isOnboardingTourTabStep(step)) {
    const width = height * 1.2;
    const isAtRight = step === QuickTourSteps.HOME || step === QuickTourSteps.RECIPES;
    const box = { left: isAtRight ? cx + rx : cx - rx - width, top: cy - height, width, height };
    return { picture: isAtRight ? 'arrowLeft' : 'arrowRight', isMirrored: false, box };
  }
  const width = height * 0.85;
  const isMirrored = step === QuickTourSteps.NOTIFICATIONS;
  const left = isMirrored ? cx - rx / 2 - width : cx + rx / 2;
  return { picture: 'arrow', isMirrored, box: { left, top: cy + ry, width, height } };
};
