import { createSelector } from 'reselect';
import type { RootState } from '@/store/types';
import { WearableDeviceNames } from './deviceNames';

export const wearableFlags = [
  ['wearable-applehealth', WearableDeviceNames.APPLE_HEALTH],
  ['wearable-fitbit', WearableDeviceNames.FITBIT],
  ['wearable-googlefit', WearableDeviceNames.GOOGLE_FIT],
] as const;

export const determineAllowedWearables = createSelector([(state: RootState) => state.betaFeature], (flags) =>
  wearableFlags.filter(([flag]) => flags[flag]).map(([, deviceName]) => deviceName),
);

export const hasWearablesBetaAccess = (state: RootState) => determineAllowedWearables(state).length > 0;

export const connectedDeviceSelector = ({ wearables }: RootState) => wearables.connectedDevice;
export const connectedDeviceNameSelector = ({ wearables }: RootState) =>
  wearables.connectedDevice?.deviceName;
