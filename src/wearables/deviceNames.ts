/** As the activity service keeps them, and as imported workouts name their source. */
export const WearableDeviceNames = {
  FITBIT: 'Fitbit',
  GOOGLE_FIT: 'Google Fit',
  APPLE_HEALTH: 'Apple Health',
} as const;
export type WearableDeviceName = (typeof WearableDeviceNames)[keyof typeof WearableDeviceNames];
