import { type AppTrackingStatus, appTrackingStatus } from './trackingStatus';

/** Browsers have no such permission: the member's consent alone decides. */
export const getTrackingStatus = async (): Promise<AppTrackingStatus> => appTrackingStatus.UNAVAILABLE;
export const requestTrackingPermission = getTrackingStatus;
