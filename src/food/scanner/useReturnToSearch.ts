import { screenIds } from '../../config/screenIds';
import { useLocaleAndNavigation } from '../../platform/navigation/localeAndNavigation';
import { useIsInView } from '../../platform/navigation/Navigation';
import { useBackKey } from '../../platform/useBackKey';

/** The way back from a scan's outcome leads past the scanner, with the phone's back key, too. */
export const useReturnToSearch = (): (() => void) => {
  const { popTo } = useLocaleAndNavigation();
  const returnToSearch = () => popTo(screenIds.FOOD_SEARCH);
  // While another screen lies on top, the key is that one's.
  useBackKey(useIsInView(), returnToSearch);
  return returnToSearch;
};
