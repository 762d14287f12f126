export type Activity = {
  id: string;
  profileId: string;
  /** The award attempt that it counts towards. */
  activityGoalId?: string;
  activityTypeId: string;
  activityTypeTitle: string;
  activityTypeDescription: string;
  activityTypeCategories: number;
  /** A count of steps has none. */
  duration?: string;
  status: 0 | 1;
  plannedDate: string;
  plannedDateUTC: string;
  isNewActivity: boolean;
  activitySource: number;
  videoId?: string;
  activityMetadata: Record<string, unknown>;
  isSystem: boolean;
  isReadOnly: boolean;
  createdDateUTC: string;
};

export const activitySources = { standard: 0, video: 1, workout: 2, steps: 3 } as const;

/** The minutes of a duration such as "PT1H30M"; 0 for any other text. */
export function minutesOf(duration = '') {
  const [, hours = 0, minutes = 0] = duration.match(/^PT(?:(\d+)H)?(?:(\d+)M)?(?:[\d.]+S)?$/) ?? [];
  return 60 * Number(hours) + Number(minutes);
}
