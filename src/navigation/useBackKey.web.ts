import { useEffect, useEffectEvent } from 'react';
import { addBackStop } from '@/platform/system/backStops';
import { useIsInView } from './appearance';

/** The browser's back button and Escape. A modal on top handles Escape at the document: it never comes here. */
export const useBackKey = (isActive: boolean, onPress: () => void): void => {
  const isHeard = useIsInView() && isActive;
  const handleBack = useEffectEvent(onPress);
  useEffect(() => {
    if (!isHeard) return;
    const handleKey = (event: KeyboardEvent) => {
      if (event.key === 'Escape') handleBack();
    };
    window.addEventListener('keyup', handleKey);
    const removeStop = addBackStop(() => handleBack());
    return () => {
      window.removeEventListener('keyup', handleKey);
      removeStop();
    };
  }, [isHeard]);
};
