import { View } from 'react-native';
import type { TouchMarginProps } from './TouchMargin';

/** Browsers know no `hitSlop`: an empty child that reaches beyond the control takes the touches. */
export const TouchMargin = ({ hitSlop }: TouchMarginProps) => {
  if (!hitSlop) return null;
  const {
    top = 0,
    left = 0,
    bottom = 0,
    right = 0,
  } = typeof hitSlop === 'number'
    ? { top: hitSlop, left: hitSlop, bottom: hitSlop, right: hitSlop }
    : hitSlop;
  return <View style={{ position: 'absolute', top: -top, left: -left, bottom: -bottom, right: -right }} />;
};
