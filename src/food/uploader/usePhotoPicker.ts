import { useState } from 'react';
import type { PlainMessageKey } from '@/messages/catalogue';
import {
  detectMimeTypeFromBase64,
  MAX_BYTES_FOR_IMAGE_UPLOAD,
  selectImage,
} from '@/platform/photos/imagePicker';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { photoMenuTexts } from '@/ui/photos/photoMenuTexts';
import type { PackagePhoto } from './packagePhotos';

/** Lets the member pick a photo that can be sent; `refusal` says why one couldn't be taken. */
export const usePhotoPicker = () => {
  const [refusal, setRefusal] = useState<PlainMessageKey>();

  const pickPhoto = async (): Promise<PackagePhoto | undefined> => {
    try {
      const image = await selectImage(photoMenuTexts());
      if (!image) return undefined;
      const type = detectMimeTypeFromBase64(image.base64);
      if (type && image.size <= MAX_BYTES_FOR_IMAGE_UPLOAD) return { data: image.base64, type };
      setRefusal(
        type ? 'packageUploader.sizeAlertDescription' : 'packageUploader.unsupportedFileAlertDescription',
      );
    } catch (errorObject) {
      captureErrorReport({ errorMessage: 'Error with AttachPhoto', errorObject });
      setRefusal('general.forms.generalErrorMessage');
    }
    return undefined;
  };

  return { pickPhoto, refusal, closeRefusal: () => setRefusal(undefined) };
};
