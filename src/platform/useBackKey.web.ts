import { useEffect, useEffectEvent } from 'react';

/** A modal on top handles Escape at the document, so that it never comes here. */
export const useBackKey = (isActive: boolean, onBack: () => void): void => {
  const handleKey = useEffectEvent((event: KeyboardEvent) => {
    if (event.key === 'Escape') onBack();
  });
  useEffect(() => {
    if (!isActive) return;
    window.addEventListener('keyup', handleKey);
    return () => window.removeEventListener('keyup', handleKey);
  }, [isActive]);
};
