import { screenIds } from '@/config/screenIds';
import { useIsInView } from '@/navigation/appearance';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useBackKey } from '@/navigation/useBackKey';

/** The way back from a scan's outcome leads past the scanner; with `takesBackKey` the phone's back key, too. */
export const useReturnToSearch = (takesBackKey = true): (() => void) => {
  const { popTo } = useLocaleAndNavigation();
  const returnToSearch = () => popTo(screenIds.FOOD_SEARCH);
  // While another screen lies on top, the key is that one's.
  useBackKey(useIsInView() && takesBackKey, returnToSearch);
  return returnToSearch;
};
