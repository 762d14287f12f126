import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/types';
import { useIsOverdue } from './useIsOverdue';

/** Whether a request is under way that is still worth waiting for: one that is never answered stays so for good. */
export const useIsAwaited = (isLoadingSelector: (state: RootState) => boolean): boolean => {
  const isLoading = useAppSelector(isLoadingSelector);
  const isOverdue = useIsOverdue(isLoading);
  return isLoading && !isOverdue;
};
