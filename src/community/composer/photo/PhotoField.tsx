import type { ImageInput } from '@/common/tiles/posts/imageInputRestFormatter';
import { detectMimeTypeFromBase64 } from '@/platform/photos/imagePicker';
import { AttachPhoto } from '@/ui/photos/AttachPhoto';
import { ImageCollection } from '@/ui/photos/ImageCollection';

type PhotoFieldProps = { images: ImageInput[]; onChange: (images: ImageInput[]) => void };

/** The one photo of a post or comment. What it shows is what will be sent. */
export const PhotoField = ({ images, onChange }: PhotoFieldProps) => (
  <>
    {images.length > 0 && <ImageCollection postImageValue={images} removeImageAtIndex={() => onChange([])} />}
    <AttachPhoto
      showAsModal
      changePhoto={images.length > 0}
      onPhotoAttached={({ data, base64 = data }) =>
        onChange([{ data: base64, type: detectMimeTypeFromBase64(base64) }])
      }
    />
  </>
);
