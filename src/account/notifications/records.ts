import * as s from '@/gateway/schema';

const textId = s.map(s.id, String);

export const notificationSchema = s.record(
  { id: textId, _type: s.text, isRead: s.flag, createdDateUTC: s.text },
  {
    /** The service's own wording, which wins over ours. */
    message: s.text,
    /** Of a group's meeting; without an offset it is local time. */
    startTimeUTC: s.text,
    commentAuthorUser: s.record({}, { userName: s.text }),
    /** `containerId` is the club group that holds the post. */
    subject: s.record({ id: s.id }, { kind: s.number, containerId: s.id, title: s.text }),
    award: s.record({ id: s.id }, { kind: s.number, type: s.record({ id: s.number }) }),
    commentId: textId,
    parentCommentId: textId,
  },
);
export type NotificationRecord = s.Infer<typeof notificationSchema>;

declare module '@/store/entities/entityTypes' {
  interface Entities {
    notification: NotificationRecord;
  }
}
