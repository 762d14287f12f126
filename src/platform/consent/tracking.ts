import {
  getTrackingPermissionsAsync,
  isAvailable,
  type PermissionResponse,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
import { AppState } from 'react-native';
import { type AppTrackingStatus, appTrackingStatus } from './trackingStatus';

const statusOf = ({ status }: PermissionResponse): AppTrackingStatus => {
  if (!isAvailable()) return appTrackingStatus.UNAVAILABLE;
  if (status === 'granted') return appTrackingStatus.AUTHORIZED;
  return status === 'denied' ? appTrackingStatus.DENIED : appTrackingStatus.NOT_DETERMINED;
};

export const getTrackingStatus = async (): Promise<AppTrackingStatus> =>
  statusOf(await getTrackingPermissionsAsync());

const untilActive = () =>
  new Promise<void>((resolve) => {
    if (AppState.currentState === 'active') return resolve();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });

/** Shows the system's question and gives the answer. An iPhone leaves it out while the app is still opening. */
export const requestTrackingPermission = async (): Promise<AppTrackingStatus> => {
  await untilActive();
  return statusOf(await requestTrackingPermissionsAsync());
};
