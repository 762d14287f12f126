import { useEffect, useRef, useState } from 'react';
import { PanResponder, type PanResponderGestureState, StyleSheet, View, type ViewStyle } from 'react-native';
import { DRAG_START, SCROLL_START } from './dragThresholds';
import type { SidewaysDragProps } from './SidewaysDrag';

const REST_MS = 100;

/** Browsers have no animation thread to hand a drag to, so they are spared the gesture library. */
export const SidewaysDrag = ({ travel, onStart, onEnd, style, children }: SidewaysDragProps) => {
  const [isDragging, setIsDragging] = useState(false);
  const latest = useRef({ onStart, onEnd });
  useEffect(() => {
    latest.current = { onStart, onEnd };
  });

  // One responder for good: a new one would lose the drag that is under way.
  const [responder] = useState(() => {
    let movedAt = 0;
    const end = (_event: unknown, { dx, vx }: PanResponderGestureState) => {
      setIsDragging(false);
      // A pointer at rest sends nothing, so the speed is still that of its last move.
      latest.current.onEnd(dx, performance.now() - movedAt > REST_MS ? 0 : vx * 1000);
    };
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx, dy }) =>
        Math.abs(dx) > DRAG_START && Math.abs(dy) < Math.max(SCROLL_START, Math.abs(dx) / 2),
      onPanResponderGrant: () => {
        setIsDragging(true);
        latest.current.onStart();
      },
      onPanResponderMove: (_event, { dx }) => {
        movedAt = performance.now();
        travel.setValue(dx);
      },
      onPanResponderRelease: end,
      onPanResponderTerminate: end,
      onPanResponderTerminationRequest: () => false,
    });
  });

  return (
    <View {...responder.panHandlers} style={[styles.area, style]}>
      {children}
      {/* Else the end of a drag with the mouse is a click on what was dragged. */}
      {isDragging && <View style={StyleSheet.absoluteFill} />}
    </View>
  );
};

// Unclipped, a wide row would let the browser scroll the whole page sideways.
const styles = StyleSheet.create({
  area: { touchAction: 'pan-y', userSelect: 'none', overflowX: 'clip' } as ViewStyle,
});
