import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';

/** The way back from a scan's outcome leads past the scanner. */
export const useReturnToSearch = (): (() => void) => {
  const { popTo } = useLocaleAndNavigation();
  return () => popTo(screenIds.FOOD_SEARCH);
};
