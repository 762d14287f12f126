/** A browser has no photo library. */
export const savePhoto = async (_uri: string): Promise<void> => {};
