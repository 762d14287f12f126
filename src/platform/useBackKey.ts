import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** The back key for what lies over a screen without being a modal. */
export const useBackKey = (isActive: boolean, onBack: () => void): void => {
  const handleBack = useEffectEvent(onBack);
  useEffect(() => {
    if (!isActive) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      handleBack();
      return true;
    });
    return () => subscription.remove();
  }, [isActive]);
};
