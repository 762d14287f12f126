import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated, Dimensions, PanResponder, type StyleProp, type ViewStyle } from 'react-native';
import { animate } from '@/platform/display/animate';

export type DismissableHandle = { dismiss: () => void };

const DRAG_START = 6;
const FAR_ENOUGH = 30;
const FAST_ENOUGH = 0.5;
const TIME = 200;
const ENTRY_HEIGHT = 120;

/** Holds what slides in at the top edge and can be pushed out over it; `onDismiss` runs once, when it is gone. */
export const Dismissable = ({
  ref,
  onDismiss,
  containerStyle,
  children,
}: {
  ref?: Ref<DismissableHandle>;
  onDismiss: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}) => {
  const [offset] = useState(() => new Animated.Value(-ENTRY_HEIGHT));
  const isLeaving = useRef(false);
  useEffect(() => {
    animate(offset, 0, TIME);
    // Else it would report that it has left after another has taken its place.
    return () => offset.stopAnimation();
  }, [offset]);

  const dismiss = () => {
    if (isLeaving.current) return;
    isLeaving.current = true;
    animate(offset, -Dimensions.get('window').height / 3, TIME, onDismiss);
  };
  useImperativeHandle(ref, () => ({ dismiss }));

  const drag = PanResponder.create({
    onMoveShouldSetPanResponder: (_event, { dy }) => dy < -DRAG_START,
    onPanResponderMove: (_event, { dy }) => offset.setValue(Math.min(0, dy)),
    onPanResponderRelease: (_event, { dy, vy }) => {
      if (dy < -FAR_ENOUGH || vy < -FAST_ENOUGH) dismiss();
      else animate(offset, 0, TIME);
    },
    onPanResponderTerminate: () => animate(offset, 0, TIME),
  });

  return (
    <Animated.View {...drag.panHandlers} style={[containerStyle, { transform: [{ translateY: offset }] }]}>
      {children}
    </Animated.View>
  );
};
