import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { dateFormats } from '@/config/dateFormats';
import { dayjs } from './dates';

const MINUTE = 60_000;

const watchReturns = (onChange: () => void) => {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
};

/** The time to the minute, read again when the member comes back: by then it may be another day. */
export const useMinute = (): number =>
  useSyncExternalStore(watchReturns, () => Math.floor(Date.now() / MINUTE) * MINUTE);

/** The date here as "YYYY-MM-DD", likewise. What goes by the day alone isn't drawn again within it. */
export const useToday = (): string =>
  useSyncExternalStore(watchReturns, () => dayjs().format(dateFormats.YYYYMMDD));
