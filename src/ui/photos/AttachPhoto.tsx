import { useState } from 'react';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { selectImage } from '@/platform/photos/imagePicker';
import { reportAs } from '@/platform/reporting/reportAs';
import { TextButton } from '../buttons/TextButton';
import { GeneralErrorMessages } from '../controls/GeneralErrorMessages';
import { photoMenuTexts } from './photoMenuTexts';

/** The picker gives the Base64 text as `data`; the photo screen gives it as `base64`, and its file as `data`. */
export type AttachedPhoto = { data: string; base64?: string; size?: number; isLoading?: boolean };

type AttachPhotoProps = {
  onPhotoAttached: (photo: AttachedPhoto) => void;
  /** Opens the photo screen instead of the phone's picker. */
  showAsModal?: boolean;
  /** Offers to replace the photo that is there. */
  changePhoto?: boolean;
  /** Called once the replacement has come, so that leaving the photo screen loses nothing. */
  removeImage?: () => void;
  /** There is no room for another photo; the one that is there can still be changed. */
  isDisabled?: boolean;
};

export const AttachPhoto = ({
  onPhotoAttached,
  showAsModal,
  changePhoto,
  removeImage,
  isDisabled,
}: AttachPhotoProps) => {
  const { getMessage, showModal } = useLocaleAndNavigation();
  const [hasFailed, setHasFailed] = useState(false);

  const attach = (photo: AttachedPhoto) => {
    if (changePhoto) removeImage?.();
    onPhotoAttached(photo);
  };
  const openPhotoScreen = () => showModal(screenIds.ADD_PHOTO, { passProps: { onPhotoAttached: attach } });
  const openPicker = () => {
    setHasFailed(false);
    selectImage(photoMenuTexts())
      .then((image) => image && attach({ data: image.base64, isLoading: false, size: image.size }))
      .catch((error) => {
        reportAs('Error with AttachPhoto')(error);
        setHasFailed(true);
      });
  };

  const form = changePhoto ? 'changePhoto' : 'addPhotos';
  return (
    <>
      <TextButton
        type="secondary"
        text={getMessage(`createPost.form.input.image.${form}`)}
        accessibilityLabel={getMessage(`attachPhoto.accessibility.${form}Label`)}
        disabled={isDisabled && !changePhoto}
        onPress={changePhoto || showAsModal ? openPhotoScreen : openPicker}
      />
      {hasFailed && <GeneralErrorMessages errorMessage={getMessage('general.forms.generalErrorMessage')} />}
    </>
  );
};
