export type Activity = {
  id: string;
  profileId: string;
  /** The award attempt that it counts towards. */
  activityGoalId?: string;
  activityTypeId: string;
  activityTypeTitle: string;
  activityTypeDescription: string;
  activityTypeCategories: number;
  duration: string;
  status: 0 | 1;
  plannedDate: string;
  plannedDateUTC: string;
  isNewActivity: boolean;
  activitySource: number;
  activityMetadata: Record<string, unknown>;
  isSystem: boolean;
  isReadOnly: boolean;
  createdDateUTC: string;
};
