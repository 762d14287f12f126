import { useRef, useState } from 'react';
import type { MessageKey } from '@/messages/catalogue';
import { useAppDispatch } from '@/store/hooks';
import { tellFailure } from '../banner/bannerActions';
import { useIsShown } from '../dialogs/useIsShown';
import { type AttemptOptions, useAttempt, useLatest, type Work } from './useAttempt';
import { useIsOverdue } from './useIsOverdue';

export type WriteOptions<Result> = AttemptOptions<Result> & {
  /** These two run only while the component is shown, so that no late answer moves another screen. */
  onDone?: (result: Result) => void;
  onFailed?: (error: unknown) => void;
  /**
   * The banner's text, where the general one won't do. `shownByScreen`: the banner comes only when the member
   * has left. `toldByThunk`: it comes only for a rejection. Outside the tabs there are no banners.
   */
  failure?: MessageKey | 'shownByScreen' | 'toldByThunk';
};

type Progress<Args> = {
  status: 'idle' | 'pending' | 'done' | 'failed';
  /** What the pending write was started with. */
  pendingWith?: Args;
  error?: unknown;
};

export type Write<Args extends unknown[] = []> = Progress<Args> & {
  /** Does nothing while a write is pending. Always the same function. */
  run: (...args: Args) => void;
  isPending: boolean;
  /** Pending, and still to be waited for: only this may shut a way out, as a pending write may never end. */
  mustWait: boolean;
};

/**
 * The one way to write: once at a time, and a failure is told.
 *
 *     const save = useWrite((name: string) => renameMeal(id, name), { onDone: () => goBack() });
 *     <ActionButton isRunning={save.isPending} onPress={() => save.run(name)} … />
 */
export const useWrite = <Args extends unknown[], Result>(
  write: (...args: Args) => Work<Result>,
  options: WriteOptions<Result> = {},
): Write<Args> => {
  const dispatch = useAppDispatch();
  const attempt = useAttempt('Error saving');
  const isShown = useIsShown();
  const latest = useLatest({ write, options });
  const [progress, setProgress] = useState<Progress<Args>>({ status: 'idle' });
  // A second tap may come before the next drawing.
  const isPending = useRef(false);

  const [run] = useState(() => {
    const tell = (error: unknown) => {
      const { failure } = latest.current.options;
      if (failure === 'shownByScreen') {
        if (!isShown()) dispatch(tellFailure());
      } else if (failure === 'toldByThunk') {
        if (error !== undefined) dispatch(tellFailure());
      } else dispatch(tellFailure(failure));
    };

    const perform = async (args: Args) => {
      isPending.current = true;
      setProgress({ status: 'pending', pendingWith: args });
      const outcome = await attempt(() => latest.current.write(...args), latest.current.options);
      isPending.current = false;
      if (!outcome) return setProgress({ status: 'idle' });

      const { onDone, onFailed } = latest.current.options;
      if (outcome.isDone) {
        setProgress({ status: 'done' });
        if (isShown()) onDone?.(outcome.result);
      } else {
        setProgress({ status: 'failed', error: outcome.error });
        tell(outcome.error);
        if (isShown()) onFailed?.(outcome.error);
      }
    };

    return (...args: Args) => {
      if (!isPending.current) void perform(args);
    };
  });

  const isWaiting = progress.status === 'pending';
  const isOverdue = useIsOverdue(isWaiting);
  return { ...progress, run, isPending: isWaiting, mustWait: isWaiting && !isOverdue };
};
