import {
  getNotifications,
  removeBlockedMemberNotifications,
} from '@/account/notifications/notificationActions';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { reportAs } from '@/platform/reporting/reportAs';
import { useAppDispatch } from '@/store/hooks';
import type { ModerationProps } from './moderatedItem';
import { takesItsScreen } from './moderationSteps';

/** After a block: closes the modal in which a notification had opened the blocked post or member. */
export const useLeaveNotification = (item: ModerationProps) => {
  const { dismissModal } = useLocaleAndNavigation();
  const dispatch = useAppDispatch();
  return () => {
    if (!item.notificationData || !takesItsScreen(item)) return;
    dispatch(getNotifications())
      .then(() => dispatch(removeBlockedMemberNotifications()))
      .catch(reportAs('Error reloading notifications after a block'));
    dismissModal();
  };
};
