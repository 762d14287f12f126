import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';
import { useNativeDriver } from '@/platform/display/animate';

type CardSnapOptions = {
  count: number;
  /** From one card to the next. */
  step: number;
  initialIndex?: number;
  /** A drag turns a card when it goes further than this, or ends faster (points a second). */
  farEnough?: number;
  fastEnough?: number;
  /** Told every snap as it begins, also one to the same card. */
  onSnap?: (index: number) => void;
};

/**
 * A row of cards that is dragged one card at a time. Card i is in place when `scrollX` is -i steps.
 *
 *     const { scrollX, drag } = useCardSnap({ count, step });
 *     <SidewaysDrag {...drag}><Animated.View style={{ transform: [{ translateX: scrollX }] }}>…
 */
export const useCardSnap = ({
  count,
  step,
  initialIndex = 0,
  farEnough = step / 4,
  fastEnough = 800,
  onSnap,
}: CardSnapOptions) => {
  const [currentIndex, setCurrentIndex] = useState(initialIndex);
  const [{ offset, travel, scrollX }] = useState(() => {
    const values = { offset: new Animated.Value(-initialIndex * step), travel: new Animated.Value(0) };
    return { ...values, scrollX: Animated.add<number>(values.offset, values.travel) };
  });

  const snapTo = (wanted: number) => {
    const index = Math.max(0, Math.min(count - 1, wanted));
    Animated.spring(offset, { toValue: -index * step, damping: 35, stiffness: 200, useNativeDriver }).start();
    setCurrentIndex(index);
    onSnap?.(index);
  };

  const rest = useEffectEvent((width: number) => offset.setValue(-currentIndex * width));
  // The step may follow the window.
  useEffect(() => rest(step), [step]);

  const onStart = () => offset.setValue(-currentIndex * step);
  const onEnd = (distance: number, speed: number) => {
    offset.setValue(-currentIndex * step + distance);
    travel.setValue(0);
    const isTurned = Math.abs(distance) > farEnough || Math.abs(speed) > fastEnough;
    const direction = distance > 0 || speed > fastEnough ? -1 : 1;
    snapTo(isTurned ? currentIndex + direction : currentIndex);
  };

  return { scrollX, currentIndex, snapTo, drag: { travel, onStart, onEnd } };
};
