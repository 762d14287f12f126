import { ActionSheetIOS } from 'react-native';
import type { choosePhotoSource as Choose } from './photoSource';

export type { PhotoMenuTexts, PhotoSource } from './photoSource';

const sources = ['camera', 'library'] as const;

export const choosePhotoSource: typeof Choose = (texts) =>
  new Promise((resolve) => {
    ActionSheetIOS.showActionSheetWithOptions(
      {
        title: texts.title,
        options: [texts.takePhotoButtonTitle, texts.chooseFromLibraryButtonTitle, texts.cancel],
        cancelButtonIndex: 2,
      },
      (index) => resolve(sources[index]),
    );
  });
