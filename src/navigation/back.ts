import { BackHandler } from 'react-native';
import type { Subscription } from './types';

/** Asks `listener` first when the member presses "back"; true means it has dealt with it. */
export const onBack = (listener: () => boolean): Subscription =>
  BackHandler.addEventListener('hardwareBackPress', listener);

/** Only the browser has a history of its own. */
export const followBrowserHistory = (): (() => void) => () => undefined;
