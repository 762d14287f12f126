import { useEffect, useState } from 'react';
import { PATIENCE } from '@/platform/patience';

/** True once a wait has gone on for so long that its answer may never come. From then on it may shut no way out. */
export const useIsOverdue = (isWaiting: boolean): boolean => {
  const [isOverdue, setIsOverdue] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setIsOverdue(true), PATIENCE);
    return () => {
      clearTimeout(timer);
      setIsOverdue(false);
    };
  }, [isWaiting]);
  return isWaiting && isOverdue;
};
