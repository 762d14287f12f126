import { useAppSelector } from '@/store/hooks';
import { LoadFailure } from '@/ui/loading/LoadFailure';
import { useIsOverdue } from '@/ui/loading/useIsOverdue';
import { isBeingCheckedSelector } from './stepSelectors';

/** Nobody goes on without the verdict on their weight, so one that doesn't come can be asked for again. */
export const OverdueCheck = ({ onRetry }: { onRetry: () => void }) => {
  const isBeingChecked = useAppSelector(isBeingCheckedSelector);
  const isOverdue = useIsOverdue(
    isBeingChecked,
    useAppSelector(({ weighIn }) => weighIn.awaitedCheck),
  );
  return isOverdue && <LoadFailure onRetry={onRetry} />;
};
