import { useRef } from 'react';
import { spendTouch } from '@/platform/controls/secondTap';

const PRESS_LIMIT = 600;

/** Runs the first press and drops those that follow within the limit; the handler gets no event. */
export const usePressLimit = (onPress: () => void): (() => void) => {
  const lastPress = useRef(Number.NEGATIVE_INFINITY);
  return () => {
    const now = performance.now();
    if (now - lastPress.current < PRESS_LIMIT) return;
    lastPress.current = now;
    spendTouch();
    onPress();
  };
};
