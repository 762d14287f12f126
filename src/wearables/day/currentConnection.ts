import { dayjs } from '@/platform/dates';
import type { RootState } from '@/store/types';
import type { WearableDevice } from '../records';

/** From the day on which the tracker was connected up to today. */
export const isDuringCurrentConnection = (date: string, device: WearableDevice | null): boolean =>
  device !== null &&
  !dayjs(date).isBefore(dayjs(device.wearablesActiveSinceDateUTC), 'day') &&
  !dayjs(date).isAfter(dayjs(), 'day');

export const isActiveDayTrackedSelector = ({ planner, wearables }: RootState) =>
  !!planner.activePlannedDay &&
  isDuringCurrentConnection(planner.activePlannedDay, wearables.connectedDevice);
