import { useEffect } from 'react';
import { registerForPushNotifications } from '@/auth/device/deviceRegistration';
import { screenIds } from '@/config/screenIds';
import { shownComponentId } from '@/navigation/layer';
import { type GoToPage, useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { goToPage } from '@/navigation/moves';
import { reportAs } from '@/platform/reporting/reportAs';
import { useAppStore } from '@/store/hooks';
import { useLatest } from '@/ui/loading/useAttempt';
import { useLoad } from '@/ui/loading/useLoad';
import type { WeighInFacts } from '@/weighin/weighInStatus';
import { getNotifications, markNotificationsRead } from './notificationActions';
import {
  initialNotificationOpenedListener,
  type NotificationHandlers,
  notificationOpenedListener,
} from './PushNotificationHelper';

/** On home's own stack, a page would lie unseen in another tab or beneath a modal. */
const goToPageInView = ((...move: Parameters<GoToPage>) => {
  goToPage(shownComponentId() ?? screenIds.HOME, ...move).catch(reportAs('Error opening a notification'));
}) as GoToPage;

/** Unseen, on the home screen: registers for push messages, opens the tapped ones and fills the bell's count. */
export const NotificationListenerContainer = ({ weighInData }: { weighInData: WeighInFacts }) => {
  const store = useAppStore();
  const { showModal, isTabPage } = useLocaleAndNavigation();
  const latestWeighInData = useLatest(weighInData);
  useLoad(() => getNotifications(), []);
  useEffect(() => void store.dispatch(registerForPushNotifications()), [store]);

  useEffect(() => {
    const handlers: NotificationHandlers = {
      getNotifications: (...page) => store.dispatch(getNotifications(...page)),
      markNotificationsRead: (id) => void store.dispatch(markNotificationsRead(id)),
      getWeighInData: () => ({
        ...latestWeighInData.current,
        savedWeighIn: store.getState().weighIn.savedWeighIn,
      }),
      isTabPage,
      showModal,
      goToPage: goToPageInView,
      // Home lies in no modal.
      dismissModal: () => {},
    };
    const listeners = [notificationOpenedListener(handlers), initialNotificationOpenedListener(handlers)];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [store, latestWeighInData, showModal, isTabPage]);
  return null;
};
