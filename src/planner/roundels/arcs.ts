/** Angles are in degrees, 0 at three o'clock, growing clockwise. */
export const TWELVE_O_CLOCK = -90;

export const clamp = (value: number, min: number, max: number): number => {
  'worklet';
  return Math.max(min, Math.min(max, value));
};

export const pointAt = (centre: number, radius: number, angle: number): { x: number; y: number } => {
  'worklet';
  const radians = (angle * Math.PI) / 180;
  return { x: centre + radius * Math.cos(radians), y: centre + radius * Math.sin(radians) };
};

/** By how much a rounded cap reaches beyond the end of its arc. */
export const getArcInsetDegrees = (strokeWidth: number, radius: number): number =>
  strokeWidth > 0 && radius > 0 ? (strokeWidth / (2 * radius)) * (180 / Math.PI) : 0;

/** One circular arc as path data; empty when there is nothing to draw. */
export const createArcPath = (centre: number, radius: number, start: number, sweep: number): string => {
  'worklet';
  if (!(radius > 0) || !(sweep > 0)) return '';
  const from = pointAt(centre, radius, start);
  // In two halves, as an arc can't end where it begins.
  const half = pointAt(centre, radius, start + sweep / 2);
  const to = pointAt(centre, radius, start + sweep);
  const arc = `A${radius} ${radius} 0 0 1`;
  return `M${from.x} ${from.y}${arc} ${half.x} ${half.y}${arc} ${to.x} ${to.y}`;
};

export type Arc = { start: number; sweep: number };

/** Equal arcs around the circle with a gap after each, their rounded caps included. */
export const createSegmentArcPaths = (count: number, gapDeg: number, insetDeg: number): Arc[] => {
  const sweep = (360 - gapDeg * count) / count;
  return Array.from({ length: count }, (_, index) => ({
    start: TWELVE_O_CLOCK + index * (sweep + gapDeg) + insetDeg,
    sweep: Math.max(0, sweep - 2 * insetDeg),
  }));
};
