import { useRef } from 'react';

const PRESS_LIMIT = 600;

/** Runs the first press and drops those that follow within the limit. */
export const usePressLimit = <Args extends unknown[]>(onPress: (...args: Args) => void) => {
  const lastPress = useRef(Number.NEGATIVE_INFINITY);
  return (...args: Args): void => {
    const now = performance.now();
    if (now - lastPress.current < PRESS_LIMIT) return;
    lastPress.current = now;
    onPress(...args);
  };
};
