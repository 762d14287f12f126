import type { NotificationType } from '@/account/notifications/notificationTypes';
import type { NotificationRecord } from '@/account/notifications/records';

/** A notification before it has its place in a member's list. */
export type Notice = Omit<NotificationRecord, 'id' | '_type' | 'isRead' | 'createdDateUTC'> & {
  _type: NotificationType;
  memberId: string;
  /** The member whose doing it tells of. */
  actorId?: string;
};

export type KeptNotification = Notice & Pick<NotificationRecord, 'id' | 'isRead' | 'createdDateUTC'>;
