import { getCurrentJourneySelector } from '@/auth/profile/profileSelectors';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useAppSelector } from '@/store/hooks';

/** Opens the wizard; the caller has asked for the password. */
export const useRestartJourney = (isOnlineMember: boolean) => {
  const { goToPage } = useLocaleAndNavigation();
  const hasJourney = useAppSelector((state) => Boolean(getCurrentJourneySelector(state)));
  return () => goToPage(screenIds.RESTART_JOURNEY, { passProps: { hasJourney, isOnlineMember } });
};
