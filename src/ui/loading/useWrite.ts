import { useRef, useState } from 'react';
import type { MessageKey } from '@/messages/catalogue';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/hooks';
import {
  clearNonSerializable,
  makeNonSerializableSelector,
  registerNonSerializable,
} from '@/store/slices/nonSerializable';
import { tellFailure } from '../banner/bannerActions';
import { useIsShown } from '../dialogs/useIsShown';
import { type AttemptOptions, useAttempt, useLatest, type Work } from './useAttempt';
import { useIsOverdue } from './useIsOverdue';

export type WriteOptions<Result> = AttemptOptions<Result> & {
  /** What is written to, where that changes while the component stays: a write to one waits for none to another. */
  subject?: string | number;
  /**
   * Names what must not be done twice: a screen that is left and opened again waits for the earlier write, too.
   * The member is free to leave it.
   */
  lock?: string;
  /**
   * These two run only while the component is shown, and with the subject of the write, so that no late answer
   * moves another screen.
   */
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

const idle = { status: 'idle' } as const;

const LOCKS = 'writes';
const holderIn = makeNonSerializableSelector(LOCKS);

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
  const store = useAppStore();
  const attempt = useAttempt('Error saving');
  const isShown = useIsShown();
  const latest = useLatest({ write, options });
  const [progressOf, setProgressOf] = useState<Record<string, Progress<Args>>>({});
  // A second tap may come before the next drawing.
  const pending = useRef(new Set<string | number>());

  const [run] = useState(() => {
    const tell = (error: unknown, isSeen: boolean) => {
      const { failure } = latest.current.options;
      if (failure === 'shownByScreen') {
        if (!isSeen) dispatch(tellFailure());
      } else if (failure === 'toldByThunk') {
        if (error !== undefined) dispatch(tellFailure());
      } else dispatch(tellFailure(failure));
    };

    const holderOf = (lock = '') => holderIn(store.getState().nonSerializable, { key: lock });

    const perform = async (args: Args, subject: string | number) => {
      const setProgress = (progress: Progress<Args>) =>
        setProgressOf((before) => ({ ...before, [subject]: progress }));
      const isAtHand = () => isShown() && subject === (latest.current.options.subject ?? '');

      pending.current.add(subject);
      setProgress({ status: 'pending', pendingWith: args });
      const { lock } = latest.current.options;
      if (lock) dispatch(registerNonSerializable(lock, start, LOCKS));
      const outcome = await attempt(() => latest.current.write(...args), latest.current.options);
      pending.current.delete(subject);
      // After a sign-out it may be somebody else's.
      if (lock && holderOf(lock) === start) dispatch(clearNonSerializable(lock, LOCKS));
      if (!outcome) return setProgress({ status: 'idle' });

      const { onDone, onFailed } = latest.current.options;
      if (outcome.isDone) {
        setProgress({ status: 'done' });
        if (isAtHand()) onDone?.(outcome.result);
      } else {
        setProgress({ status: 'failed', error: outcome.error });
        tell(outcome.error, isAtHand());
        if (isAtHand()) onFailed?.(outcome.error);
      }
    };

    const start = (...args: Args) => {
      const { subject = '', lock } = latest.current.options;
      const holder = holderOf(lock) ?? start;
      if (holder === start && !pending.current.has(subject)) void perform(args, subject);
    };
    return start;
  });

  const progress = progressOf[options.subject ?? ''] ?? idle;
  const isWaiting = progress.status === 'pending';
  const isOverdue = useIsOverdue(isWaiting);
  const holder = useAppSelector(({ nonSerializable }) =>
    holderIn(nonSerializable, { key: options.lock ?? '' }),
  );
  const isLocked = holder !== undefined && holder !== run;
  return { ...progress, run, isPending: isWaiting || isLocked, mustWait: isWaiting && !isOverdue };
};
