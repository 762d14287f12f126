import type { ActivityType, PlannedActivity } from '@/common/diary/records';

/** A type, a recent activity, a video, or a video's bookmark. */
export type SearchItem = ActivityType &
  Pick<
    PlannedActivity,
    'activityTypeTitle' | 'activityTypeCategories' | 'activitySource' | 'activityMetadata'
  > & {
    _type?: string;
  };

/** A video's id and a type's may be the same number. */
export const identityOf = ({ id, activityMetadata }: SearchItem) =>
  activityMetadata?.id ? `video ${activityMetadata.id}` : `type ${id}`;

export const isOwnType = ({ isSystem }: ActivityType) => isSystem === false;
