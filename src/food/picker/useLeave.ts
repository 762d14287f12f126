import { useEffect, useRef } from 'react';
import { screenIds } from '../../config/screenIds';
import { useLocaleAndNavigation } from '../../platform/navigation/localeAndNavigation';

/** Closes the screen, unless the member has left it already: another of its kind may be open by now. */
export const useLeave = (fromBarcode = false): (() => void) => {
  const { goBack, popTo } = useLocaleAndNavigation();
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return () => {
    if (!isOpen.current) return;
    // Past the scanner and what it has found.
    if (fromBarcode) popTo(screenIds.FOOD_SEARCH);
    else goBack();
  };
};
