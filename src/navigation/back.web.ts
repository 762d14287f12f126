import { getBackStops, watchBackStops } from '@/platform/system/backStops';
import { container } from './layer';
import { watchWaysOut, wayOutOf } from './leaving';
import { type State, stepsBack } from './state';
import type { Subscription } from './types';

const listeners = new Set<() => boolean>();

export const onBack = (listener: () => boolean): Subscription => {
  listeners.add(listener);
  return { remove: () => void listeners.delete(listener) };
};

/** Does what the back key of a phone does. */
const goBack = () => {
  const stop = getBackStops().at(-1);
  if (stop) return stop.take();
  if ([...listeners].reverse().some((listener) => listener())) return;
  if (container.canGoBack()) container.goBack();
};

/** A screen with a way out of its own needs an entry even where nothing lies below it, as does an open dialog. */
const stepsOf = (root: State) => Math.max(stepsBack(root), wayOutOf() ? 1 : 0) + getBackStops().length;

const step = (): number => (history.state as { step?: number } | null)?.step ?? 0;

/**
 * The browser's history holds one entry for each step back in the app, so that its back button takes
 * that step instead of leaving the page. Entries that lie ahead lead nowhere.
 */
export const followBrowserHistory = (): (() => void) => {
  let travelling = false;

  const align = () => {
    const root = container.getRootState();
    if (travelling || !root) return;
    const wanted = stepsOf(root);
    for (let next = step() + 1; next <= wanted; next += 1) history.pushState({ step: next }, '');
    if (step() > wanted) {
      travelling = true;
      history.go(wanted - step());
    }
  };

  const onPopState = () => {
    const root = container.getRootState();
    if (!travelling && root && step() < stepsOf(root)) goBack();
    travelling = false;
    align();
  };

  window.addEventListener('popstate', onPopState);
  const stopListening = container.addListener('state', align);
  const stopWatching = [watchWaysOut(align), watchBackStops(align)];
  return () => {
    for (const stop of stopWatching) stop();
    window.removeEventListener('popstate', onPopState);
    stopListening();
  };
};
