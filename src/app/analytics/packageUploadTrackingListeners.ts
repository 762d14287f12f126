/*
 * Sends one PACKAGE_UPLOAD_COMPLETE event when the action that completes a package upload
 * resolves, so a refused upload is not counted; beyond the shared state, only the category goes
 * with it.
 */
import { dataLayerCustomEvent } from '@/analytics/dataLayer';
import { Category, DataLayerKeys } from '@/analytics/dataLayerConstants';
import type { ListenerModule } from '@/analytics/listenerModule';
import { COMPLETE_PACKAGE_UPLOAD } from '@/food/uploader/packageUploaderActions';

export const packageUploadTrackingListeners: ListenerModule = (addListener) => {
  addListener(
    {
      actionType: COMPLETE_PACKAGE_UPLOAD,
      phase: 'resolved',
      failure: 'Error tracking successful package upload',
    },
    (_action, getState) => {
      const category = Category.PACKAGE_UPLOAD;
      dataLayerCustomEvent({ category }, getState(), DataLayerKeys.PACKAGE_UPLOAD_COMPLETE);
    },
  );
};
