import { useAppearance } from '@/navigation/appearance';
import { useIsOverdue } from './useIsOverdue';
import type { Load } from './useLoad';

/** For a tab's list. The tab stays open, so coming back to it is what asks anew for an answer that never came. */
export const useNewVisits = ({ status, retry }: Pick<Load, 'status' | 'retry'>) => {
  const isOverdue = useIsOverdue(status === 'loading');
  useAppearance(() => isOverdue && retry());
};
