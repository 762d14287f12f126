import {
  getTrackingPermissionsAsync,
  isAvailable,
  type PermissionResponse,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
import { type AppTrackingStatus, appTrackingStatus } from './trackingStatus';

const statusOf = ({ status }: PermissionResponse): AppTrackingStatus => {
  if (!isAvailable()) return appTrackingStatus.UNAVAILABLE;
  if (status === 'granted') return appTrackingStatus.AUTHORIZED;
  return status === 'denied' ? appTrackingStatus.DENIED : appTrackingStatus.NOT_DETERMINED;
};

export const getTrackingStatus = async (): Promise<AppTrackingStatus> =>
  statusOf(await getTrackingPermissionsAsync());

/** Shows the system's question and gives the answer. */
export const requestTrackingPermission = async (): Promise<AppTrackingStatus> =>
  statusOf(await requestTrackingPermissionsAsync());
