import { useEffect, useMemo, useRef, useState } from 'react';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { tellFailure } from '../banner/bannerActions';
import { useIsShown } from '../dialogs/useIsShown';
import { type AttemptOptions, useAttempt, useLatest, type Work } from './useAttempt';

type LoadStatus = 'loading' | 'loaded' | 'failed' | 'offline';

type LoadOptions<Data> = AttemptOptions<Data> & {
  /** While false, nothing is asked for and the status stays `loading`. */
  when?: boolean;
};

type Progress<Data> = {
  status: LoadStatus;
  /** What the load resolved with. Records that are stored are better read by a selector. */
  data?: Data;
  error?: unknown;
  isRefreshing?: boolean;
  /** Of the further page last asked for. */
  nextPage?: LoadStatus;
};

/** Its functions stay the same ones, and none of them rejects. */
export type Load<Data = unknown> = Progress<Data> & {
  /** Asks again for what didn't come: the further page, or else the whole. */
  retry: () => void;
  /** Reads anew while what is loaded stays on show; a failure is then told by banner. */
  refresh: () => void;
  /** Loads a further page of a list, one at a time; `failsIf` holds for it, too. */
  more: (loadPage: () => Work<unknown>) => void;
};

const waiting = { status: 'loading' } as const;

/**
 * The one way to load: at first and whenever `subject` (plain data, compared by value) changes. Only the last
 * load's outcome counts. Offline nothing is asked for; what is missing comes once the connection is back.
 *
 *     const load = useLoad((isRefresh) => getRecipe(id, isRefresh), [id]);
 *     <Loaded load={load}>…</Loaded>
 */
export const useLoad = <Data>(
  load: (isRefresh: boolean) => Work<Data>,
  subject: readonly unknown[],
  options: LoadOptions<Data> = {},
): Load<Data> => {
  const store = useAppStore();
  const attempt = useAttempt('Error loading');
  const isShown = useIsShown();
  const key = JSON.stringify([options.when ?? true, subject]);
  const [held, setHeld] = useState<{ key: string; progress: Progress<Data> }>({ key, progress: waiting });
  const latest = useLatest({ load, options, key });
  // What the functions below go by: they may be called again before the next drawing.
  const now = useRef<{ progress: Progress<Data>; turn: number; loadPage?: () => Work<unknown> }>({
    progress: waiting,
    turn: 0,
  });

  const [{ start, catchUp, ...controls }] = useState(() => {
    const isOffline = () => !store.getState().network.isConnected;
    const set = (progress: Progress<Data>) => {
      now.current.progress = progress;
      setHeld({ key: latest.current.key, progress });
    };

    const read = async (isRefresh: boolean, kept?: Progress<Data>) => {
      const turn = ++now.current.turn;
      const { load, options, key } = latest.current;
      if (!isShown() || options.when === false) return set(waiting);
      if (isOffline()) return set(kept ?? { status: 'offline' });

      set(kept ? { ...kept, isRefreshing: true } : waiting);
      const outcome = await attempt(() => load(isRefresh), options);
      if (!outcome || turn !== now.current.turn || key !== latest.current.key || !isShown()) return;
      if (outcome.isDone) return set({ status: 'loaded', data: outcome.result });
      if (kept) store.dispatch(tellFailure());
      set(kept ?? { status: isOffline() ? 'offline' : 'failed', error: outcome.error });
    };

    const readPage = async (loadPage: () => Work<unknown>) => {
      const { progress, turn } = now.current;
      if (progress.status !== 'loaded' || progress.isRefreshing || progress.nextPage === 'loading') return;
      now.current.loadPage = loadPage;
      if (isOffline()) return set({ ...progress, nextPage: 'offline' });

      set({ ...progress, nextPage: 'loading' });
      const outcome = await attempt(loadPage, latest.current.options as AttemptOptions<unknown>);
      if (!outcome || turn !== now.current.turn) return;
      set({ ...progress, nextPage: outcome.isDone ? 'loaded' : 'failed' });
    };

    const isMissing = (status?: LoadStatus) => status === 'failed' || status === 'offline';
    const retry = () => {
      const { progress, loadPage } = now.current;
      void (loadPage && isMissing(progress.nextPage) ? readPage(loadPage) : read(false));
    };

    return {
      start: () => void read(false),
      catchUp: () => {
        const { status, nextPage } = now.current.progress;
        if (isMissing(status) || isMissing(nextPage)) retry();
      },
      retry,
      refresh: () => {
        const { status, data } = now.current.progress;
        void read(true, status === 'loaded' ? { status, data } : undefined);
      },
      more: (loadPage: () => Work<unknown>) => void readPage(loadPage),
    };
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the key stands for what is loaded
  useEffect(start, [key]);

  const isConnected = useAppSelector(({ network }) => network.isConnected);
  useEffect(() => {
    if (isConnected) catchUp();
  }, [isConnected, catchUp]);

  const progress = held.key === key ? held.progress : waiting;
  const { retry, refresh, more } = controls;
  return useMemo(() => ({ ...progress, retry, refresh, more }), [progress, retry, refresh, more]);
};
