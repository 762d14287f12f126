import { useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/**
 * In a browser a covered screen has no size. A virtual list that is filled anew meanwhile takes its rows for
 * flat, and never draws one again; under this `key` it starts afresh once it is back in view.
 */
export const useFreshStart = (isLoading: boolean) => {
  const [key, setKey] = useState(0);
  const seen = useRef({ wasShown: false, isCovered: false, isSpoilt: false });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a load that begins or ends changes the rows
  useEffect(() => {
    if (seen.current.isCovered) seen.current.isSpoilt = true;
  }, [isLoading]);

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { wasShown, isSpoilt } = seen.current;
    if (nativeEvent.layout.height === 0) {
      seen.current.isCovered = wasShown;
      return;
    }
    if (isSpoilt) setKey((last) => last + 1);
    seen.current = { wasShown: true, isCovered: false, isSpoilt: false };
  };
  return { key, onLayout };
};
