/** A browser window has the shape that its owner gives it. */
export const lockToPortrait = (): void => undefined;
export const lockToLandscape = (): void => undefined;
