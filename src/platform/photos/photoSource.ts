import { systemAlert } from '../system/systemAlert';

export type PhotoMenuTexts = Record<
  'title' | 'takePhotoButtonTitle' | 'chooseFromLibraryButtonTitle' | 'cancel',
  string
>;
export type PhotoSource = 'camera' | 'library';

/** Asks where the photo is to come from; undefined when the member wants none after all. */
export const choosePhotoSource = (texts: PhotoMenuTexts): Promise<PhotoSource | undefined> =>
  new Promise((resolve) => {
    systemAlert({
      title: texts.title,
      buttons: [
        { text: texts.cancel, style: 'cancel', onPress: () => resolve(undefined) },
        { text: texts.chooseFromLibraryButtonTitle, onPress: () => resolve('library') },
        { text: texts.takePhotoButtonTitle, onPress: () => resolve('camera') },
      ],
    });
  });
