import { hideChat } from '@/platform/liveChat';
import { onPushOpened, type PushData, takeLaunchPush } from '@/platform/push/push';
import { debugLog } from '@/platform/reporting/debugLog';
import type { WeighInFacts } from '@/weighin/weighInStatus';
import { getNotificationContent } from './notificationContent';
import { type NotificationMoves, openNotification } from './openNotification';
import type { NotificationRecord } from './records';

const log = debugLog('PushNotificationHelper');

const CHECK_EVERY = 100;
/** Some members never get a weigh-in date. */
const LONGEST_WAIT = 5000;

export type NotificationHandlers = NotificationMoves & {
  getNotifications: (
    loadMore: boolean,
    limit: number,
    sinceId: string,
    untilId: string,
  ) => Promise<{ result: { data: NotificationRecord[] } }>;
  markNotificationsRead: (id: string) => void;
  /** As they are at the moment of the call. */
  getWeighInData: () => WeighInFacts;
};

/** Never rejects. */
async function handleNotification({ notificationId: id }: PushData, handlers: NotificationHandlers) {
  // The live chat's messages have none.
  if (!id) return;
  const notificationId = String(id);
  const { getNotifications, markNotificationsRead, getWeighInData, ...moves } = handlers;
  markNotificationsRead(notificationId);
  try {
    const [record] = (await getNotifications(false, 1, notificationId, notificationId)).result.data;
    const content = record && getNotificationContent({ ...record, ...getWeighInData() });
    if (!content?.page) return;
    // It would lie over what is opened.
    hideChat();
    openNotification({ ...moves, notificationId }, content);
  } catch (error) {
    log('Unable to open a notification', error);
  }
}

export const notificationOpenedListener = (handlers: NotificationHandlers) =>
  onPushOpened((data) => void handleNotification(data, handlers));

/** Opens the message whose tap launched the app, once the profile can tell where a weigh-in's leads. */
export function initialNotificationOpenedListener(handlers: NotificationHandlers) {
  let isRemoved = false;
  const attemptInitialNotificationShow = (data: PushData, waited: number) =>
    setTimeout(() => {
      if (isRemoved) return;
      if (handlers.getWeighInData().weighInDate || waited >= LONGEST_WAIT)
        void handleNotification(data, handlers);
      else attemptInitialNotificationShow(data, waited + CHECK_EVERY);
    }, CHECK_EVERY);

  void takeLaunchPush().then((data) => data && attemptInitialNotificationShow(data, CHECK_EVERY));
  return {
    remove: () => {
      isRemoved = true;
    },
  };
}
