import { gatewayIds } from '@/gateway/gatewayIds';
import { apiPost } from '@/gateway/requests';

export const START_PACKAGE_UPLOAD = 'packageUploaderActions/START_PACKAGE_UPLOAD';
export const UPLOAD_PACKAGE_IMAGE = 'packageUploaderActions/UPLOAD_PACKAGE_IMAGE';
export const COMPLETE_PACKAGE_UPLOAD = 'packageUploaderActions/COMPLETE_PACKAGE_UPLOAD';

const { GATEWAY_FOOD_AUTH } = gatewayIds;

/** One upload is a start, its images and an end, held together by an id that is new for each attempt. */
export const startPackageUpload = (
  correlationId: string,
  barcodeNumber: string | undefined,
  comment: string,
) =>
  apiPost(START_PACKAGE_UPLOAD, GATEWAY_FOOD_AUTH, '/packageupload/start', {
    correlationId,
    barcodeNumber,
    comment,
  });

/** The image comes as a data URL. */
export const uploadPackageImage = (correlationId: string, imageData: string) =>
  apiPost(UPLOAD_PACKAGE_IMAGE, GATEWAY_FOOD_AUTH, '/packageupload/image', { correlationId, imageData });

export const completePackageUpload = (correlationId: string) =>
  apiPost(COMPLETE_PACKAGE_UPLOAD, GATEWAY_FOOD_AUTH, '/packageupload/complete', { correlationId });
