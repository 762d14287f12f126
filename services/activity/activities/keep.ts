import { grantAward } from '../../community/awards/grant';
import type { Store } from '../../state';
import type { ActivityType } from '../types/records';
import { type Activity, activitySources } from './records';

const entryAward = 23;

export const activitiesOf = (store: Store, memberId: string) =>
  store.state.activity.activities.filter(({ profileId }) => profileId === memberId);

/** A count of steps is no activity that the member has done. */
export const isDone = ({ status, activitySource }: Activity) =>
  status === 1 && activitySource !== activitySources.steps;

/** What an activity tells of its type. */
export const fieldsOfType = (type: ActivityType) => ({
  activityTypeId: type.id,
  activityTypeTitle: type.title,
  activityTypeDescription: type.description,
  activityTypeCategories: type.categories,
  isSystem: type.isSystem,
});

/** Adds to a member's activities. `announceChange` follows, once for all that a request has changed. */
export function keepActivity(
  store: Store,
  profileId: string,
  fields: Partial<Activity> & Pick<Activity, 'plannedDate' | 'status'>,
) {
  const state = store.state.activity;
  state.lastActivityId += 1;
  const activity: Activity = {
    id: String(state.lastActivityId),
    profileId,
    ...fieldsOfType({ id: '0', title: '', description: '', categories: 0, isSystem: true }),
    plannedDateUTC: `${fields.plannedDate}T00:00:00Z`,
    isNewActivity: false,
    activitySource: activitySources.standard,
    activityMetadata: {},
    isReadOnly: false,
    createdDateUTC: store.now().toISOString(),
    ...fields,
  };
  state.activities.push(activity);
  return activity;
}

/** Gives the entry award where it is due, and lets the goals count anew. */
export function announceChange(store: Store, memberId: string) {
  const hasNewHabit = activitiesOf(store, memberId).some((each) => each.isNewActivity && isDone(each));
  if (hasNewHabit) grantAward(store, memberId, entryAward);
  store.happenings.emit('activitiesChanged', { memberId });
}

/** A restart takes the entry award back, and what had earned it must not earn it again. */
export function forgetNewHabits(store: Store, memberId: string) {
  for (const activity of activitiesOf(store, memberId).filter(isDone)) activity.isNewActivity = false;
}
