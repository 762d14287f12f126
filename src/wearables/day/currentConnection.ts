import { dayjs, instantOf } from '@/platform/dates';
import type { RootState } from '@/store/types';
import type { WearableDevice } from '../records';

/** From the day on which the tracker was connected up to today. */
export const isDuringCurrentConnection = (
  date: string,
  device: WearableDevice | null,
  today: string,
): boolean => {
  if (!device) return false;
  const { wearablesActiveSinceDateUTC: since } = device;
  return !dayjs(date).isBefore(since && instantOf(since), 'day') && date <= today;
};

export const isActiveDayTrackedSelector = ({ planner, wearables }: RootState, today: string) =>
  !!planner.activePlannedDay &&
  isDuringCurrentConnection(planner.activePlannedDay, wearables.connectedDevice, today);
