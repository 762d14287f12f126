import { useCallback, useState } from 'react';

/** A picture's way from a spinner to being seen. The handlers never change: a browser would load it anew. */
export const useFadeIn = () => {
  const [isLoading, setIsLoading] = useState(false);
  const [isShown, setIsShown] = useState(false);
  const onLoadStart = useCallback(() => setIsLoading(true), []);
  const onLoadEnd = useCallback(() => {
    setIsLoading(false);
    setIsShown(true);
  }, []);
  return { isLoading, fadeIn: { fade: { isShown, delay: 50, duration: 250 }, onLoadStart, onLoadEnd } };
};
