import { instantOf } from '@/platform/dates';
import { WearableDeviceNames } from '../deviceNames';

type Metadata = Record<string, unknown>;

/** Where each tracker has its number for the kind of workout. */
const kindFields: Record<string, string> = {
  [WearableDeviceNames.APPLE_HEALTH]: 'activityId',
  [WearableDeviceNames.FITBIT]: 'activityTypeId',
  [WearableDeviceNames.GOOGLE_FIT]: 'activityType',
};

const kindOf = (workout: Metadata) => Number(workout[kindFields[String(workout.source)] ?? ''] ?? Number.NaN);
const startOf = (workout: Metadata) => Math.floor(instantOf(String(workout.startDateTime)) / 1000);

/** From the same tracker, of the same kind, and begun in the same second. */
export const isSameWorkout = (a: Metadata, b: Metadata) =>
  a.source === b.source && kindOf(a) === kindOf(b) && startOf(a) === startOf(b);
