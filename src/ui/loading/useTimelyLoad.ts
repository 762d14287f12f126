import { useState } from 'react';
import { useIsOverdue } from './useIsOverdue';
import type { Load } from './useLoad';

/** For what nobody can go on without: an overdue load counts as failed, so that it can be asked for again. */
export const useTimelyLoad = <Data>(load: Load<Data>): Load<Data> => {
  const [asked, setAsked] = useState(1);
  const isOverdue = useIsOverdue(load.status === 'loading', asked);
  if (!isOverdue) return load;
  const retry = () => {
    setAsked(asked + 1);
    load.retry();
  };
  return { ...load, status: 'failed', retry };
};
