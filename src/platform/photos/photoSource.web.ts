import type { choosePhotoSource as Choose } from './photoSource';

export type { PhotoMenuTexts, PhotoSource } from './photoSource';

/** The browser's own file dialog offers whatever there is. */
export const choosePhotoSource: typeof Choose = async () => 'library';
