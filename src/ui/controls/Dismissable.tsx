import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { Dimensions, PanResponder, type StyleProp, type ViewStyle } from 'react-native';
import { Slide, type SlideHandle } from '@/platform/display/Slide';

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
  const slide = useRef<SlideHandle>(null);
  const isLeaving = useRef(false);
  useEffect(() => slide.current?.moveTo(0, TIME), []);

  const dismiss = () => {
    if (isLeaving.current) return;
    isLeaving.current = true;
    slide.current?.moveTo(-Dimensions.get('window').height / 3, TIME, onDismiss);
  };
  useImperativeHandle(ref, () => ({ dismiss }));

  const drag = PanResponder.create({
    onMoveShouldSetPanResponder: (_event, { dy }) => dy < -DRAG_START,
    onPanResponderMove: (_event, { dy }) => slide.current?.jumpTo(Math.min(0, dy)),
    onPanResponderRelease: (_event, { dy, vy }) => {
      if (dy < -FAR_ENOUGH || vy < -FAST_ENOUGH) dismiss();
      else slide.current?.moveTo(0, TIME);
    },
    onPanResponderTerminate: () => slide.current?.moveTo(0, TIME),
  });

  return (
    <Slide ref={slide} from={-ENTRY_HEIGHT} {...drag.panHandlers} style={containerStyle}>
      {children}
    </Slide>
  );
};
