import { useCallback, useState } from 'react';
import { Animated } from 'react-native';
import { useNativeDriver } from '@/platform/display/animate';

/** A picture's way from a spinner to being seen. The handlers never change: a browser would load it anew. */
export const useFadeIn = () => {
  const [opacity] = useState(() => new Animated.Value(0));
  const [isLoading, setIsLoading] = useState(false);
  const onLoadStart = useCallback(() => setIsLoading(true), []);
  const onLoadEnd = useCallback(() => {
    setIsLoading(false);
    Animated.timing(opacity, { toValue: 1, delay: 50, duration: 250, useNativeDriver }).start();
  }, [opacity]);
  return { opacity, isLoading, loadEvents: { onLoadStart, onLoadEnd } };
};
