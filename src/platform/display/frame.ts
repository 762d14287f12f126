export type FrameLook = { backdrop: string; shadow: string };

/** Only a browser window can be the wrong shape for the app. */
export const showInFrame = (_look: FrameLook): void => undefined;
