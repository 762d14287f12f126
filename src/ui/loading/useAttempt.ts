import { useLayoutEffect, useRef, useState } from 'react';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { useAppDispatch } from '@/store/hooks';
import { useHasMemberGone } from '@/store/member';
import type { AppThunk } from '@/store/types';

/** A thunk, which is then dispatched, or a promise. It has failed when it rejects or resolves with false. */
export type Work<Result> = AppThunk<Promise<Result>> | Promise<Result>;

export type AttemptOptions<Result> = {
  /** For a thunk that tells of its failure by another result than false. */
  failsIf?: (result: Result) => boolean;
  /** The name under which a rejection goes into the crash reports. */
  reportAs?: string;
};

type Outcome<Result> = { isDone: true; result: Result } | { isDone: false; error?: unknown };

/** What loading and writing share. An attempt never rejects, and has no outcome once the member has gone. */
export const useAttempt = (defaultReport: string) => {
  const dispatch = useAppDispatch();
  const hasMemberGone = useHasMemberGone();
  const [attempt] = useState(
    () =>
      async <Result>(
        start: () => Work<Result>,
        { failsIf = (result) => result === false, reportAs = defaultReport }: AttemptOptions<Result>,
      ): Promise<Outcome<Result> | undefined> => {
        if (hasMemberGone()) return undefined;
        try {
          const work = start();
          const result = await (typeof work === 'function' ? dispatch(work) : work);
          if (hasMemberGone()) return undefined;
          return failsIf(result) ? { isDone: false } : { isDone: true, result };
        } catch (error) {
          if (hasMemberGone()) return undefined;
          captureErrorReport({ errorMessage: reportAs, errorObject: error });
          return { isDone: false, error };
        }
      },
  );
  return attempt;
};

/** The value of the last drawing, for functions that stay the same. */
export const useLatest = <Value>(value: Value): { readonly current: Value } => {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
};
