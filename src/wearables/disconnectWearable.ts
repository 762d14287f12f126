import type { AppThunk } from '@/store/types';
import { loadManager } from './loadManager';
import { deleteWearableDevice } from './wearableDeviceActions';

/** The record goes only once the tracker has ended the app's access. */
export const disconnectWearable =
  (deviceName: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const manager = await dispatch(loadManager(deviceName));
    if (!manager) return;
    await manager.disconnect();
    await dispatch(deleteWearableDevice());
  };
