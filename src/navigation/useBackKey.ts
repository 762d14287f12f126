import { useEffect, useEffectEvent } from 'react';
import { useIsInView } from './appearance';
import { onBack } from './back';

/** The back key for what lies over a screen without being a modal. For the screen itself: `useOnLeave`. */
export const useBackKey = (isActive: boolean, onPress: () => void): void => {
  // What lies open may stay so beneath another screen, whose key it then is.
  const isHeard = useIsInView() && isActive;
  const handleBack = useEffectEvent(onPress);
  useEffect(() => {
    if (!isHeard) return;
    const subscription = onBack(() => {
      handleBack();
      return true;
    });
    return () => subscription.remove();
  }, [isHeard]);
};
