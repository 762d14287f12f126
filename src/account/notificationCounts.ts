import { type Handled, handleActionsAsync } from '@/store/handleActionsAsync';

export const GET_NOTIFICATIONS = 'notificationActions/GET_NOTIFICATIONS';
export const UPDATE_NOTIFICATION_COUNT = 'notificationActions/UPDATE_NOTIFICATION_COUNT';

export type NotificationCounts = { totalRead: number; totalUnread: number };

declare module '@/store/rootState' {
  interface RootState {
    notifications: NotificationCounts;
  }
}

const pick = ({ totalRead, totalUnread }: NotificationCounts) => ({ totalRead, totalUnread });

export const notificationsReducer = handleActionsAsync<NotificationCounts>(
  {
    [GET_NOTIFICATIONS]: {
      resolved: (_state, { payload }: Handled<{ data: NotificationCounts }>) => pick(payload.data),
    },
    [UPDATE_NOTIFICATION_COUNT]: (_state, { payload }: Handled<NotificationCounts>) => pick(payload),
  },
  { totalRead: 0, totalUnread: 0 },
);
