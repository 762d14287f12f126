import * as s from '@/gateway/schema';

export const wearableDeviceSchema = s.record(
  { id: s.id, deviceName: s.text },
  { profileId: s.id, lastSyncedDateUTC: s.text, wearablesActiveSinceDateUTC: s.text },
);
export type WearableDevice = s.Infer<typeof wearableDeviceSchema>;

/** A workout as a tracker has it; its metadata holds the tracker's own record whole. */
export type ImportedWorkout = {
  plannedDate: string;
  duration: string;
  activitySource: 2;
  activityMetadata: { source: string; activityName: string; startDateTime: string } & Record<string, unknown>;
  isNewActivity?: boolean;
};

export type ImportedSteps = {
  plannedDate: string;
  activitySource: 3;
  activityMetadata: { steps: number | undefined };
};

export type ImportedActivity = ImportedWorkout | ImportedSteps;
