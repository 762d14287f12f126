import { useEffect, useState } from 'react';
import { PATIENCE } from '@/platform/patience';

/**
 * True once a wait has gone on for so long that its answer may never come. From then on it may shut no way out.
 * A further attempt has a time of its own.
 */
export const useIsOverdue = (isWaiting: boolean, attempt: string | number = 0): boolean => {
  const [isOverdue, setIsOverdue] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the attempt begins the wait anew
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setIsOverdue(true), PATIENCE);
    return () => {
      clearTimeout(timer);
      setIsOverdue(false);
    };
  }, [isWaiting, attempt]);
  return isWaiting && isOverdue;
};
