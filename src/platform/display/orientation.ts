import * as ScreenOrientation from 'expo-screen-orientation';
import { debugLog } from '../reporting/debugLog';
import { isiOS } from '../system/platformFlags';

const log = debugLog('Orientation');

let lastAsked: ScreenOrientation.OrientationLock | undefined;

const lock = (orientation: ScreenOrientation.OrientationLock) => {
  // Asked again while it turns, an iPhone may stand still for good.
  if (isiOS && orientation === lastAsked) return;
  lastAsked = orientation;
  ScreenOrientation.lockAsync(orientation).catch((error) => log('Unable to lock the orientation', error));
};

/** On Android a screen's own layout option says how it turns, see the navigation layer. */
export const lockToPortrait = (): void => lock(ScreenOrientation.OrientationLock.PORTRAIT_UP);
export const lockToLandscape = (): void => lock(ScreenOrientation.OrientationLock.LANDSCAPE);
/** Lets the member turn an iPhone as far as what is shown allows; our own screens stand in portrait. */
export const unlockOrientation = (): void => lock(ScreenOrientation.OrientationLock.DEFAULT);
