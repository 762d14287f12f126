export type Size = { width: number; height: number };

const PHONE: Size = { width: 390, height: 844 };
const MARGIN = 24;
/** A lower window has no height to spare for a margin. */
const ROOMY_HEIGHT = 700;

const isWide = ({ width, height }: Size) => width > height;

/**
 * The part of a browser window that the app takes. The theme's lengths come from the width at the start, so
 * a frame keeps that width however the window is dragged or turned later.
 */
export const frameFor = (window: Size, atStart: Size, isTurned: boolean): Size => {
  if (!isWide(window) && !isWide(atStart)) return window;
  const upright = isWide(atStart) ? PHONE : atStart;
  const wanted = isTurned ? { width: upright.height, height: upright.width } : upright;
  const hasMargin = window.height >= ROOMY_HEIGHT && window.width > wanted.width;
  return {
    width: Math.min(wanted.width, window.width),
    height: Math.min(wanted.height, window.height - (hasMargin ? 2 * MARGIN : 0)),
  };
};
