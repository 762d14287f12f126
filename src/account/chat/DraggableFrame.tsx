import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  Animated,
  PanResponder,
  type PanResponderGestureState,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { animate, useNativeDriver } from '@/platform/display/animate';
import { useLatest } from '@/ui/loading/useAttempt';
import { type ChatBubblePosition, FRAME } from './chatPosition';

const DRAG_THRESHOLD = 5;
const FADE_IN = 300;

type DraggableFrameProps = {
  /** It springs to a new one; after a drop, even to an equal one. */
  position: ChatBubblePosition;
  onDrop: (position: ChatBubblePosition) => void;
  children: ReactNode;
};

/** Follows a finger, and leaves taps to the controls in it. */
export const DraggableFrame = ({ position, onDrop, children }: DraggableFrameProps) => {
  const [opacity] = useState(() => new Animated.Value(0));
  const [place] = useState(() => new Animated.ValueXY(position));
  const [isDragging, setIsDragging] = useState(false);
  const latest = useLatest({ position, onDrop });
  /** How far the finger had come when the drag began; the responder counts from there. */
  const lead = useRef({ dx: 0, dy: 0 });

  useEffect(() => animate(opacity, 1, FADE_IN), [opacity]);
  const { x, y } = position;
  useEffect(() => {
    if (isDragging) return;
    Animated.spring(place, { toValue: { x, y }, friction: 5, tension: 40, useNativeDriver }).start();
  }, [place, x, y, isDragging]);

  const [responder] = useState(() => {
    const under = ({ dx, dy }: PanResponderGestureState) => ({
      x: latest.current.position.x + lead.current.dx + dx,
      y: latest.current.position.y + lead.current.dy + dy,
    });
    const drop = (_event: unknown, gesture: PanResponderGestureState) => {
      latest.current.onDrop(under(gesture));
      lead.current = { dx: 0, dy: 0 };
      setIsDragging(false);
    };
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponderCapture: (_event, { dx, dy }) => {
        const isDrag = Math.max(Math.abs(dx), Math.abs(dy)) > DRAG_THRESHOLD;
        if (isDrag) lead.current = { dx, dy };
        return isDrag;
      },
      onPanResponderGrant: () => setIsDragging(true),
      onPanResponderMove: (_event, gesture) => place.setValue(under(gesture)),
      onPanResponderRelease: drop,
      onPanResponderTerminate: drop,
      onPanResponderTerminationRequest: () => false,
    });
  });

  return (
    <Animated.View
      {...responder.panHandlers}
      style={[styles.frame, { opacity, transform: place.getTranslateTransform() }]}
    >
      {children}
      {/* Else the end of a drag with the mouse is a click on what was dragged. */}
      {isDragging && <View style={styles.cover} />}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: FRAME,
    height: FRAME,
    touchAction: 'none',
    userSelect: 'none',
  } as ViewStyle,
  cover: { position: 'absolute', inset: -FRAME / 2, elevation: 6 },
});
