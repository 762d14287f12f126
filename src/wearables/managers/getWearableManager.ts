import { WearableDeviceNames } from '../deviceNames';
import { AppleWearable } from './AppleWearable';
import { FitbitWearable } from './FitbitWearable';
import { GoogleFitConnection } from './GoogleFitConnection';
import type { WearableManager } from './wearableManager';

const managers = new Map<string, WearableManager>([
  [WearableDeviceNames.APPLE_HEALTH, AppleWearable],
  [WearableDeviceNames.FITBIT, FitbitWearable],
  [WearableDeviceNames.GOOGLE_FIT, GoogleFitConnection],
]);

export const getWearableManager = (deviceName?: string): WearableManager | null =>
  managers.get(deviceName || WearableDeviceNames.FITBIT) ?? null;
