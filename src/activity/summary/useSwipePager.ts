import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';
import { animate, useNativeDriver } from '@/platform/display/animate';

export const SWIPE_THRESHOLD = 40;
export const SWIPE_DAMPING = 0.5;
export const DURATION_SNAP = 1000;
export const DURATION_PAGINATE = 200;
export const DURATION_EXTERNAL = 300;

const clampW = (week: number, min: number, max: number) => Math.max(min, Math.min(max, week));

/**
 * A strip of weeks that is dragged one at a time. It also follows `initialWeek`; `onChange` is told only of
 * drags, once the page has turned. `gesture` is for a `SidewaysDrag`.
 */
export const useSwipePager = (
  pageCount: number,
  screenWidth: number,
  initialWeek: number,
  onChange: (goNext: boolean) => void,
) => {
  const placeOf = (week: number) => -(week - 1) * screenWidth;
  const [week, setWeek] = useState(initialWeek);
  const [isAnimating, setIsAnimating] = useState(false);
  const [{ offset, travel, grip, animatedStyle }] = useState(() => {
    const offset = new Animated.Value(placeOf(initialWeek));
    const travel = new Animated.Value(0);
    // How much of the finger's way the strip follows: none while a page turns.
    const grip = new Animated.Value(SWIPE_DAMPING);
    const translateX = Animated.add(offset, Animated.multiply(travel, grip));
    return { offset, travel, grip, animatedStyle: { transform: [{ translateX }] } };
  });

  const jumpTo = useEffectEvent((wanted: number) => {
    const target = clampW(wanted, 1, pageCount);
    setWeek(target);
    animate(offset, placeOf(target), DURATION_EXTERNAL);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another width moves every page's place
  useEffect(() => jumpTo(initialWeek), [initialWeek, screenWidth]);

  const turnTo = (target: number) => {
    setWeek(target);
    setIsAnimating(true);
    grip.setValue(0);
    Animated.timing(offset, { toValue: placeOf(target), duration: DURATION_PAGINATE, useNativeDriver }).start(
      () => {
        onChange(target > week);
        grip.setValue(SWIPE_DAMPING);
        setIsAnimating(false);
      },
    );
  };

  const onStart = () => {
    if (!isAnimating) offset.setValue(placeOf(week));
  };
  const onEnd = (distance: number) => {
    travel.setValue(0);
    if (isAnimating) return;
    offset.setValue(placeOf(week) + distance * SWIPE_DAMPING);
    const step = Math.abs(distance) > SWIPE_THRESHOLD ? -Math.sign(distance) : 0;
    const target = clampW(week + step, 1, pageCount);
    if (target === week) animate(offset, placeOf(week), DURATION_SNAP);
    else turnTo(target);
  };

  return { week, animatedStyle, gesture: { travel, onStart, onEnd } };
};
