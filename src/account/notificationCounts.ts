import * as v from 'valibot';
import { handleActionsAsync } from '@/store/handleActionsAsync';
import { savedAs } from '@/store/savedSlices';

export const GET_NOTIFICATIONS = 'notificationActions/GET_NOTIFICATIONS';
export const UPDATE_NOTIFICATION_COUNT = 'notificationActions/UPDATE_NOTIFICATION_COUNT';
export const NOTIFICATION_MODAL_OPENED = 'notificationActions/NOTIFICATION_MODAL_OPENED';

const stateShape = v.object({ totalRead: v.number(), totalUnread: v.number() });
type NotificationCounts = v.InferOutput<typeof stateShape>;
export const savedNotifications = savedAs(1, stateShape);

declare module '@/store/actions' {
  interface Payloads {
    [GET_NOTIFICATIONS]: Promise<{ totals: NotificationCounts }>;
    [UPDATE_NOTIFICATION_COUNT]: NotificationCounts;
    [NOTIFICATION_MODAL_OPENED]: undefined;
  }
}

declare module '@/store/rootState' {
  interface RootState {
    notifications: NotificationCounts;
  }
}

const pick = ({ totalRead, totalUnread }: NotificationCounts) => ({ totalRead, totalUnread });

export const notificationsReducer = handleActionsAsync<NotificationCounts>(
  {
    [GET_NOTIFICATIONS]: {
      resolved: (_state, { payload }) => pick(payload.totals),
    },
    [UPDATE_NOTIFICATION_COUNT]: (_state, { payload }) => pick(payload),
  },
  { totalRead: 0, totalUnread: 0 },
);
