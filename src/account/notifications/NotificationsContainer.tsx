import { useEffect } from 'react';
import { getAccount } from '@/auth/account/accountActions';
import { getProfile } from '@/auth/profile/profileActions';
import { getAwards } from '@/common/awards/awardActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { useLoad } from '@/ui/loading/useLoad';
import { useWrite } from '@/ui/loading/useWrite';
import { Notifications } from './Notifications';
import {
  getNotifications,
  markAllNotificationsRead,
  markNotificationsRead,
  notificationModalOpened,
  removeBlockedMemberNotifications,
} from './notificationActions';
import {
  createNotificationAwardFullSelector,
  showLoadMoreSelector,
  weighInFactsSelector,
} from './notificationSelectors';

const loadFirstPage = (): AppThunk<Promise<void>> => async (dispatch) => {
  await dispatch(getNotifications());
  // The list is shown meanwhile: only the rows of weight awards need these.
  void dispatch(getAwards()).then(() => dispatch(removeBlockedMemberNotifications()));
};

export const NotificationsContainer = () => {
  const dispatch = useAppDispatch();
  const notifications = useAppSelector(createNotificationAwardFullSelector);
  const totalUnread = useAppSelector((state) => state.notifications.totalUnread);
  const showLoadMore = useAppSelector(showLoadMoreSelector);
  const weighInData = useAppSelector(weighInFactsSelector);

  const load = useLoad(loadFirstPage, []);
  useLoad(() => getAccount(), []);
  useLoad(() => getProfile(true), []);
  useEffect(() => void dispatch(notificationModalOpened()), [dispatch]);
  const markAll = useWrite(markAllNotificationsRead, { failure: 'shownByScreen' });

  return (
    <Notifications
      load={load}
      notifications={notifications}
      totalUnread={totalUnread}
      showLoadMore={showLoadMore}
      weighInData={weighInData}
      loadMore={() => load.more(() => getNotifications(true))}
      markAsRead={(id) => void dispatch(markNotificationsRead(id))}
      markAll={markAll}
    />
  );
};
