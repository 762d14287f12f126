import { hasFlag } from '@/auth/account/accountState';
import { type ActivityMetadata, type PlannedActivity, STRENGTHENING } from '@/common/diary/records';
import { debugLog } from '@/platform/reporting/debugLog';

export const log = debugLog('appActivityActions');

/** The fields of a video that its activity keeps a copy of. */
export type VideoCopy = Pick<
  ActivityMetadata,
  | 'id'
  | 'title'
  | 'description'
  | 'longDescription'
  | 'equipmentRequired'
  | 'activityType'
  | 'movessaLevel'
  | 'segmentDuration'
  | 'media'
>;

export type ActivityToAdd = VideoCopy & {
  activityTypeId?: string | number;
  duration: string;
  activityComplete: number;
  date: string;
  newActivity?: boolean;
  isVideo?: boolean;
  videoId?: string | number;
};

/** A second gold has the type of platinum. */
export type GoalCheck = { completed: boolean; activityGoalType?: number };

export const isStrengthening = (item: { categories?: number; activityTypeCategories?: number }) =>
  hasFlag(item.categories, STRENGTHENING) || hasFlag(item.activityTypeCategories, STRENGTHENING);

export const isFromWearable = ({ activityMetadata }: PlannedActivity) =>
  activityMetadata?.metadataType === 'wearable';

/** A video's title, else the type's. */
export const activityNameOf = ({
  activityMetadata,
  activityTypeTitle,
}: Pick<PlannedActivity, 'activityMetadata' | 'activityTypeTitle'>) =>
  activityMetadata?.title || activityTypeTitle || '';

/** Marks the first of an import's workouts as the one that earns the entry award. */
export const addIsNewActivity = <Entry extends object>(
  entries: Entry[] | null | undefined,
  hasEntryAward: boolean | null | undefined,
): (Entry & { isNewActivity?: boolean })[] => {
  if (!entries?.length || hasEntryAward) return entries ?? [];
  return entries.map((entry, index) => (index === 0 ? { ...entry, isNewActivity: true } : entry));
};
