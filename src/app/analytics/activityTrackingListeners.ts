/*
 * Sends an analytics event with the title of the activity type once POST_ACTIVITY has resolved;
 * the title comes from the answer, and a refused activity sends nothing.
 */
import { POST_ACTIVITY } from '@/activity/activities/appActivityActions';
import { dataLayerCustomEvent } from '@/analytics/dataLayer';
import { Category, DataLayerKeys } from '@/analytics/dataLayerConstants';
import type { ListenerModule } from '@/analytics/listenerModule';

export const activityTrackingListeners: ListenerModule = (addListener) => {
  addListener(
    { actionType: POST_ACTIVITY, phase: 'resolved', failure: 'Error tracking adding an activity' },
    ({ payload }, getState) => {
      dataLayerCustomEvent(
        { category: Category.ACTIVITY, [DataLayerKeys.ACTIVITY]: payload.data.activityTypeTitle },
        getState(),
        DataLayerKeys.ADD_ACTIVITY,
      );
    },
  );
};
