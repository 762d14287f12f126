import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useIsShown } from '@/ui/dialogs/useIsShown';

/** Closes the screen, unless the member has left it already: another of its kind may be open by now. */
export const useLeave = (fromBarcode = false): (() => void) => {
  const { goBack, popTo } = useLocaleAndNavigation();
  const isShown = useIsShown();
  return () => {
    if (!isShown()) return;
    // Past the scanner and what it has found.
    if (fromBarcode) popTo(screenIds.FOOD_SEARCH);
    else goBack();
  };
};
