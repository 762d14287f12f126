/** A browser has no photo library, but it has downloads. */
export const savePhoto = async (uri: string): Promise<void> =>
  Object.assign(document.createElement('a'), { href: uri, download: 'halvora-photo.jpg' }).click();
