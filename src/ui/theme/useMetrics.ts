import { useSyncExternalStore } from 'react';
import { Dimensions, Platform } from 'react-native';
import { type Metrics, measure, metrics, uprightWindow } from './metrics';

/** Android lets no window get so narrow, except a video's picture in picture. */
const NARROWEST = 200;

let latest = metrics;

const readMetrics = (): Metrics => {
  const { width, height } = uprightWindow();
  // A browser's window is lower while the keyboard is up, and its frame lies on its side for the chart.
  const isSame =
    Platform.OS === 'web'
      ? [width, height].includes(latest.screenWidth)
      : width === latest.screenWidth && height === latest.screenHeight;
  if (!isSame && width >= NARROWEST) latest = measure({ width, height });
  return latest;
};

const follow = (onChange: () => void) => {
  const subscription = Dimensions.addEventListener('change', onChange);
  return () => subscription.remove();
};

/** As `metrics`, but they follow the window: a phone is unfolded, a tablet's screen is shared by two apps. */
export const useMetrics = (): Metrics => useSyncExternalStore(follow, readMetrics, readMetrics);
