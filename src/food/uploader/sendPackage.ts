import { type BannerInfo, showBanner } from '../../planner/plannerNativeSlice';
import { randomUUID } from '../../platform/uuid';
import type { AppThunk } from '../../store/types';
import { iconNames } from '../../ui/icons/iconNames';
import { colors } from '../../ui/theme/colors';
import { dataUrl, type PackageUploadValues, photoSlots } from './packagePhotos';
import { completePackageUpload, startPackageUpload, uploadPackageImage } from './packageUploaderActions';

const thanks: BannerInfo = {
  showBanner: true,
  localeId: 'packageUploader.bannerPackageUploaded',
  itemName: '',
};
const problem: BannerInfo = {
  showBanner: true,
  localeId: 'plannerBanner.packageUploadProblem',
  itemName: '',
  color: colors.brandRed,
  icon: iconNames.CROSS,
};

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
      dispatch(showBanner(problem));
      return false;
    }
    dispatch(showBanner(thanks));
    return true;
  };
