import { AccessibilityInfo } from 'react-native';
import { debugLog } from '../reporting/debugLog';

const log = debugLog('screenReaderStatus');

/** Tells whether a screen reader is on, now and whenever that changes. Gives the end of the watch. */
export const screenReaderStatus = (callback: (isOn: boolean) => void): (() => void) => {
  const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', callback);
  AccessibilityInfo.isScreenReaderEnabled().then(callback, (error) => log('Unknown', error));
  return () => subscription.remove();
};
