import { type ReactNode, useMemo } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { PanGestureHandler, State } from 'react-native-gesture-handler';
import { DRAG_START, SCROLL_START } from './dragThresholds';

export type SidewaysDragProps = {
  /** Follows the finger: how far right of its start it is. */
  travel: Animated.Value;
  onStart: () => void;
  /** The speed is in points a second. */
  onEnd: (distance: number, speed: number) => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A drag that runs on the animation thread, and leaves upright ones to the page's scrolling. */
export const SidewaysDrag = ({ travel, onStart, onEnd, style, children }: SidewaysDragProps) => {
  const follow = useMemo(
    () => Animated.event([{ nativeEvent: { translationX: travel } }], { useNativeDriver: true }),
    [travel],
  );
  return (
    <PanGestureHandler
      maxPointers={1}
      activeOffsetX={[-DRAG_START, DRAG_START]}
      failOffsetY={[-SCROLL_START, SCROLL_START]}
      onGestureEvent={follow}
      onHandlerStateChange={({ nativeEvent: { state, oldState, translationX, velocityX } }) => {
        if (state === State.ACTIVE) onStart();
        else if (oldState === State.ACTIVE) onEnd(translationX, velocityX);
      }}
    >
      <Animated.View style={style}>{children}</Animated.View>
    </PanGestureHandler>
  );
};
