import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { Animated, type ViewProps } from 'react-native';
import { animate } from './animate';

export type SlideHandle = {
  jumpTo: (y: number) => void;
  /** `onEnd` is left out when another move takes over, or the view goes. */
  moveTo: (y: number, duration: number, onEnd?: () => void) => void;
};

export type SlideProps = ViewProps & { ref: Ref<SlideHandle>; from: number };

/** A view that is moved up and down. */
export const Slide = ({ ref, from, style, ...props }: SlideProps) => {
  const [offset] = useState(() => new Animated.Value(from));
  useEffect(() => () => offset.stopAnimation(), [offset]);
  useImperativeHandle(ref, () => ({
    jumpTo: (y) => offset.setValue(y),
    moveTo: (y, duration, onEnd) => animate(offset, y, duration, onEnd),
  }));
  return <Animated.View {...props} style={[style, { transform: [{ translateY: offset }] }]} />;
};
