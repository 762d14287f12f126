import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import type { ModerationProps } from './moderatedItem';
import { takesItsScreen } from './moderationSteps';

/** After a block: closes the modal in which a notification had opened the blocked post or member. */
export const useLeaveNotification = (item: ModerationProps) => {
  const { dismissModal } = useLocaleAndNavigation();
  return () => {
    if (item.notificationData && takesItsScreen(item)) dismissModal();
  };
};
