import { Animated, Platform } from 'react-native';

/** Browsers have no animation thread. */
export const useNativeDriver = Platform.OS !== 'web';

/** Moves a value that only drives opacity or transforms; `onEnd` is left out when another move takes over. */
export const animate = (value: Animated.Value, toValue: number, duration: number, onEnd?: () => void): void =>
  Animated.timing(value, { toValue, duration, useNativeDriver }).start(
    ({ finished }) => finished && onEnd?.(),
  );
