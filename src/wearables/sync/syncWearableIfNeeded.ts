import { dayjs, instantOf } from '@/platform/dates';
import { debugLog } from '@/platform/reporting/debugLog';
import { messageOf } from '@/platform/reporting/messageOf';
import type { AppThunk } from '@/store/types';
import { loadManager } from '../loadManager';
import { deleteWearableDevice } from '../wearableDeviceActions';
import { syncActivities } from './syncActivities';

const log = debugLog('syncWearableIfNeeded');

/** Syncs once in a clock hour, and forgets a tracker that this phone can't read. Never rejects. */
export const syncWearableIfNeeded = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const device = getState().wearables.connectedDevice;
  if (!device?.deviceName) return;
  try {
    const manager = await dispatch(loadManager(device.deviceName));
    if (!manager) return;
    const isDue =
      device.lastSyncedDateUTC && dayjs(instantOf(device.lastSyncedDateUTC)).isBefore(dayjs(), 'hour');
    if (!(await manager.hasActiveConnection())) await dispatch(deleteWearableDevice());
    else if (isDue) await dispatch(syncActivities());
  } catch (error) {
    // Nobody asked for it, and the next return to the app tries again.
    log(messageOf(error));
  }
};
