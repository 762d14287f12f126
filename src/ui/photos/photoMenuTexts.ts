/*
 * Gives the photo menu its words, read from the catalogue afresh at each call. Both choices get
 * the same line-break answer, so their titles are broken alike.
 */
import { getMessage } from '@/messages/catalogue';
import { shouldAddLineBreak } from '@/platform/photos/imagePicker';
import type { PhotoMenuTexts } from '@/platform/photos/photoSource';

/** What `selectImage` asks with. */
export const photoMenuTexts = (): PhotoMenuTexts => {
  const breaking = { ADD_LINE_BREAK: shouldAddLineBreak() };
  return {
    title: getMessage('attachPhoto.photoOptions'),
    takePhotoButtonTitle: getMessage('attachPhoto.takePhoto', breaking),
    chooseFromLibraryButtonTitle: getMessage('attachPhoto.chooseFromLibrary', breaking),
    cancel: getMessage('attachPhoto.cancel'),
  };
};
