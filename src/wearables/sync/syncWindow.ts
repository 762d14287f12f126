import { dayjs } from '@/platform/dates';
import { storage } from '@/platform/storage/storage';
import { getStoredValue, lastActivityKey, setStoredValue } from '../storedValues';

const initialTimeKey = (userId: string) => `${userId}-initialConnectionSyncTime`;

/** What the last-activity mark was before a reading whose workouts aren't known to have arrived. */
const earlierMarkKey = (userId: string) => `${userId}-lastActivityBeforeImport`;

/** The workouts last read may never have arrived: the next sync reads them again. */
export const takeBackReading = async (userId: string): Promise<void> => {
  const earlier = await getStoredValue(earlierMarkKey(userId));
  if (earlier === null) return;
  const { mark } = JSON.parse(earlier) as { mark: string | null };
  await (mark ? setStoredValue(lastActivityKey(userId), mark) : storage.remove(lastActivityKey(userId)));
};

/** The service has imported what was read. */
export const confirmReading = (userId: string) => storage.remove(earlierMarkKey(userId));

/** Whether the service may hold workouts that are read next: after an unconfirmed import, or a connection anew. */
export const mayReadAgain = async (userId: string, lastSyncedDateUTC: string | undefined): Promise<boolean> =>
  !lastSyncedDateUTC || (await getStoredValue(earlierMarkKey(userId))) !== null;

/** From when on the tracker is to be read. The reading counts only once it is confirmed. */
export const beginReading = async (
  userId: string,
  lastSyncedDateUTC: string | undefined,
): Promise<string> => {
  await takeBackReading(userId);
  const mark = await getStoredValue(lastActivityKey(userId));
  await setStoredValue(earlierMarkKey(userId), JSON.stringify({ mark }));

  const initialTime = await getStoredValue(initialTimeKey(userId));
  if (lastSyncedDateUTC && initialTime) return mark && dayjs(mark).isAfter(initialTime) ? mark : initialTime;

  const start = lastSyncedDateUTC ?? dayjs().startOf('day').toISOString();
  await setStoredValue(initialTimeKey(userId), start);
  return start;
};

/** A tracker may hand in its steps days later. */
const LATE_DAYS = 7;
/** Google Fit refuses a longer period, and Fitbit a request for each day of it. */
const MOST_DAYS = 84;

/** The last workout may be months ago, but steps have come with every sync. */
export const stepsSince = (since: string, lastSyncedDateUTC = since): string => {
  const bounds = [
    dayjs(since),
    dayjs(lastSyncedDateUTC).subtract(LATE_DAYS, 'day'),
    dayjs().subtract(MOST_DAYS, 'day'),
  ];
  return new Date(Math.max(...bounds.map(Number))).toISOString();
};
