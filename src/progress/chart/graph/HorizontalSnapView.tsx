import { type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { SidewaysDrag } from '@/platform/controls/SidewaysDrag';
import { useNativeDriver } from '@/platform/display/animate';
import { clamp } from './placement';

const SETTLE_MS = 350;
/** A flick goes as far as the finger would have gone in this time. */
const GLIDE_SECONDS = 0.2;
/** Beyond either end the content follows the finger only in part. */
const PULL = 1000;
const GIVE = 250;

type Props = {
  /** From 0 leftwards. */
  snapPoints: { x: number }[];
  /** The one to rest on. */
  index: number;
  /** How far a flick may carry. */
  reach: number;
  contentWidth: number;
  onDrag: () => void;
  /** Told as the finger lifts; the content glides to the `index` that it is then given. */
  onSnap: (index: number) => void;
  children: ReactNode;
};

/** Follows a sideways drag on the animation thread, and comes to rest on a snap point. */
export const HorizontalSnapView = ({
  snapPoints,
  index,
  reach,
  contentWidth,
  onDrag,
  onSnap,
  children,
}: Props) => {
  const restingX = snapPoints[index]?.x ?? 0;
  const endX = snapPoints.at(-1)?.x ?? 0;
  const [{ offset, travel }] = useState(() => ({
    offset: new Animated.Value(restingX),
    travel: new Animated.Value(0),
  }));
  const [isHeld, setIsHeld] = useState(false);
  const caughtAt = useRef(restingX);

  const translateX = useMemo(
    () =>
      Animated.add(offset, travel).interpolate({
        inputRange: [endX - PULL, endX, 0, PULL],
        outputRange: [endX - GIVE, endX, 0, GIVE],
      }),
    [offset, travel, endX],
  );

  useEffect(() => {
    if (isHeld) return;
    const easing = Easing.out(Easing.cubic);
    Animated.timing(offset, { toValue: restingX, duration: SETTLE_MS, easing, useNativeDriver }).start();
  }, [offset, restingX, isHeld]);

  const hold = () => {
    caughtAt.current = restingX;
    offset.stopAnimation((x) => {
      caughtAt.current = x;
    });
    setIsHeld(true);
    onDrag();
  };

  const release = (distance: number, speed: number) => {
    const x = caughtAt.current + distance;
    offset.setValue(x);
    travel.setValue(0);
    const aim = x + clamp(speed * GLIDE_SECONDS, -reach, reach);
    const gaps = snapPoints.map((point) => Math.abs(point.x - aim));
    setIsHeld(false);
    onSnap(gaps.indexOf(Math.min(...gaps)));
  };

  return (
    <SidewaysDrag travel={travel} onStart={hold} onEnd={release} style={styles.fill}>
      <Animated.View style={[styles.fill, { width: contentWidth, transform: [{ translateX }] }]}>
        {children}
      </Animated.View>
    </SidewaysDrag>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
