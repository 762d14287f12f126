import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

const MINUTE = 60_000;

const watchReturns = (onChange: () => void) => {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
};

/** The time to the minute, read again when the member comes back: by then it may be another day. */
export const useMinute = () =>
  useSyncExternalStore(watchReturns, () => Math.floor(Date.now() / MINUTE) * MINUTE);
