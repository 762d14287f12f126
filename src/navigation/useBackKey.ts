import { useEffect, useEffectEvent } from 'react';
import { onBack } from './back';

/** The back key for what lies over a screen without being a modal. For the screen itself: `useOnLeave`. */
export const useBackKey = (isActive: boolean, onPress: () => void): void => {
  const handleBack = useEffectEvent(onPress);
  useEffect(() => {
    if (!isActive) return;
    const subscription = onBack(() => {
      handleBack();
      return true;
    });
    return () => subscription.remove();
  }, [isActive]);
};
