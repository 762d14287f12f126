import type { ViewProps } from 'react-native';
import { isSecondTap } from './secondTap';

/** What makes the app's root take the second touch of a double tap for itself, also one on an open modal. */
export const guardAgainstSecondTaps = (): ViewProps => ({
  onStartShouldSetResponderCapture: ({ nativeEvent: { pageX, pageY, timestamp } }) =>
    isSecondTap({ x: pageX, y: pageY, time: timestamp }),
});
