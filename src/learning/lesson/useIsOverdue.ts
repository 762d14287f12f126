import { useEffect, useState } from 'react';
import { PATIENCE } from './patience';

/** True once a wait has gone on for so long that its answer may never come. */
export const useIsOverdue = (isWaiting: boolean): boolean => {
  const [isOverdue, setIsOverdue] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setIsOverdue(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [isWaiting]);
  return isWaiting && isOverdue;
};
