import { useContext, useEffect, useEffectEvent } from 'react';
import { RouteKeyContext } from './appearance';
import { container } from './layer';
import { leafOf } from './state';

type WayOut = { routeKey: string; take: () => void };

let waysOut: readonly WayOut[] = [];
const listeners = new Set<() => void>();

const setWaysOut = (next: readonly WayOut[]) => {
  waysOut = next;
  for (const listener of [...listeners]) listener();
};

export const watchWaysOut = (listener: () => void): (() => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** What a screen wants done instead of being closed; without a key, the screen in view. */
export const wayOutOf = (routeKey = keyInView()): (() => void) | undefined =>
  waysOut.findLast((way) => way.routeKey === routeKey)?.take;

function keyInView() {
  const root = container.getRootState();
  return root && leafOf(root).key;
}

/**
 * Says what happens when the member leaves this screen: by its header's arrow or cross, Android's back key,
 * iOS's swipe or the browser's back button. `onLeave` runs instead of the closing, so it closes the screen
 * itself or stays, as a wizard does. Of several on one screen, the one that began last counts; `undefined`
 * says nothing. A header's `onLeftButtonPress` comes here by itself.
 */
export const useOnLeave = (onLeave: (() => void) | undefined): void => {
  const routeKey = useContext(RouteKeyContext);
  const isActive = onLeave !== undefined;
  const leave = useEffectEvent(() => onLeave?.());
  useEffect(() => {
    if (!isActive) return;
    const own = { routeKey, take: () => leave() };
    setWaysOut([...waysOut, own]);
    return () => setWaysOut(waysOut.filter((way) => way !== own));
  }, [routeKey, isActive]);
};

/** For a control that leaves the screen: takes the screen's own way out, or else does `close`. */
export const useWayOut = (close: () => void): (() => void) => {
  const routeKey = useContext(RouteKeyContext);
  return () => (wayOutOf(routeKey) ?? close)();
};
