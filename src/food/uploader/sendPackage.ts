import { randomUUID } from '@/platform/uuid';
import type { AppThunk } from '@/store/types';
import { tellFailure, tellSuccess } from '@/ui/banner/bannerActions';
import { dataUrl, type PackageUploadValues, photoSlots } from './packagePhotos';
import { completePackageUpload, startPackageUpload, uploadPackageImage } from './packageUploaderActions';

/** Resolves with whether everything has arrived; the banner tells the member. */
export const sendPackage =
  (values: PackageUploadValues, barcodeNumber?: string): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    try {
      const correlationId = randomUUID();
      await dispatch(startPackageUpload(correlationId, barcodeNumber, values.comment));
      const photos = photoSlots.flatMap(({ field }) => values[field] ?? []);
      await Promise.all(photos.map((photo) => dispatch(uploadPackageImage(correlationId, dataUrl(photo)))));
      await dispatch(completePackageUpload(correlationId));
    } catch {
      dispatch(tellFailure('plannerBanner.packageUploadProblem'));
      return false;
    }
    dispatch(tellSuccess('packageUploader.bannerPackageUploaded'));
    return true;
  };
