/** Phones have the fonts built in and need no loading. */
export const loadFonts = (): Promise<void> => Promise.resolve();
