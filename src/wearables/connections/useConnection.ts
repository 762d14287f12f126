import { useState } from 'react';
import { reportAs } from '@/platform/reporting/reportAs';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useHasMemberGone } from '@/store/member';
import { useWrite } from '@/ui/loading/useWrite';
import type { WearableDeviceName } from '../deviceNames';
import { disconnectWearable } from '../disconnectWearable';
import { loadManager } from '../loadManager';
import { syncActivities } from '../sync/syncActivities';
import { createWearableDevice } from '../wearableDeviceActions';
import { connectedDeviceNameSelector } from '../wearableSelectors';

/** The member said no, or closed the tracker's page: there is nothing to tell them. */
const isOwnChoice = (error: unknown) =>
  error instanceof Error && 'code' in error && (error.code === 'cancelled' || error.code === 'access_denied');

export type Connection = ReturnType<typeof useConnection>;

/** How the member stands with one tracker, and the two ways to change that. */
export const useConnection = (deviceName: WearableDeviceName, onFailure?: (error: unknown) => void) => {
  const dispatch = useAppDispatch();
  const hasMemberGone = useHasMemberGone();
  const isConnected = useAppSelector(connectedDeviceNameSelector) === deviceName;
  const [justConnected, setJustConnected] = useState(false);

  const signInAndRegister = async () => {
    const manager = await dispatch(loadManager(deviceName));
    await manager?.connect();
    if (hasMemberGone()) return;
    setJustConnected(true);
    await dispatch(createWearableDevice(deviceName));
    dispatch(syncActivities()).catch(reportAs('Error removing a refused tracker'));
  };

  const connect = useWrite(() =>
    signInAndRegister().catch((error) => {
      onFailure?.(error);
      return isOwnChoice(error);
    }),
  );
  const disconnect = useWrite(() => disconnectWearable(deviceName));

  const connectedView = justConnected ? 'registered' : 'disconnect';
  return { view: isConnected ? connectedView : 'prePermission', connect, disconnect } as const;
};
