import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { SlideHandle, SlideProps } from './Slide';

/** By the browser's own animations: the offline banner is part of the first load, and `Animated` weighs 30 kB. */
export const Slide = ({ ref, from, style, ...props }: SlideProps) => {
  const view = useRef<View>(null);
  const running = useRef<Animation>(undefined);
  useEffect(() => () => running.current?.cancel(), []);

  const moveTo: SlideHandle['moveTo'] = (y, duration, onEnd) => {
    const element = view.current as unknown as HTMLElement;
    const transform = [getComputedStyle(element).transform, `translateY(${y}px)`];
    running.current?.cancel();
    running.current = element.animate({ transform }, { duration, easing: 'ease-in-out', fill: 'forwards' });
    running.current.onfinish = onEnd ?? null;
  };
  useImperativeHandle(ref, () => ({ moveTo, jumpTo: (y) => moveTo(y, 0) }));

  return <View ref={view} {...props} style={[style, { transform: [{ translateY: from }] }]} />;
};
