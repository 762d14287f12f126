import type { ActivityType, PlannedActivity } from '@/common/diary/records';
import type { VideoCopy } from '../activities/records';

/** A type, a recent activity or a video that is to be added, or a planned activity that is to be changed. */
export type PickerItem = Partial<PlannedActivity> & Partial<ActivityType> & VideoCopy;

export const isPlanned = (item: PickerItem): item is PickerItem & PlannedActivity =>
  item.plannedDate !== undefined;

export const videoCopyOf = (item: PickerItem): VideoCopy => ({
  id: item.id,
  title: item.title,
  description: item.description,
  longDescription: item.longDescription,
  equipmentRequired: item.equipmentRequired,
  activityType: item.activityType,
  movessaLevel: item.movessaLevel,
  segmentDuration: item.segmentDuration,
  media: item.media,
});
