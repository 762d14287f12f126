import { useEffect } from 'react';
import { registerForPushNotifications } from '@/auth/device/deviceRegistration';
import { screenIds } from '@/config/screenIds';
import { type GoToPage, useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { switchToTab } from '@/navigation/moves';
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
} from './pushListeners';

const HOME_TAB = 0;

/** Unseen, on the home screen: registers for push messages, opens the tapped ones and fills the bell's count. */
export const NotificationListenerContainer = ({ weighInData }: { weighInData: WeighInFacts }) => {
  const store = useAppStore();
  const { goToPage, showModal, isTabPage } = useLocaleAndNavigation();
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
      // The page comes onto home's stack, where a member in another tab wouldn't see it.
      goToPage: ((...move: Parameters<GoToPage>) => {
        switchToTab(screenIds.HOME, HOME_TAB)
          .then(() => goToPage(...move))
          .catch(reportAs('Error opening a notification'));
      }) as GoToPage,
      // Home lies in no modal.
      dismissModal: () => {},
    };
    const listeners = [notificationOpenedListener(handlers), initialNotificationOpenedListener(handlers)];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [store, latestWeighInData, goToPage, showModal, isTabPage]);
  return null;
};
