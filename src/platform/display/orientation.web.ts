import { turnFrame } from './frame.web';

/** An upright window has no frame and keeps the shape that its owner gives it. */
export const lockToPortrait = (): void => turnFrame(false);
export const lockToLandscape = (): void => turnFrame(true);
