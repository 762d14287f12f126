import { act, fireEvent } from '@testing-library/react-native';
import { parse } from 'valibot';
import { today } from '@/common/diary/dates';
import { type PlannedActivity, plannedActivitySchema } from '@/common/diary/records';
import { setEntity } from '@/store/entities/entityActions';
import type { Activity } from '../services/activity/activities/records';
import { club, settle, type TestApp } from './harness';

export const NEVER_ACTIVE = 'first.weigh.in@example.org';

export const walking = {
  id: '401',
  title: 'Walking',
  description: 'Any walk',
  categories: 0,
  isSystem: true,
};

/** Half an hour's walk planned for today, held by the club and read by the app. */
export const planActivity = (
  { store, memberId }: TestApp & { memberId: string },
  fields: Partial<Activity> = {},
): PlannedActivity => {
  const { activities } = club.state.activity;
  const activity = {
    ...activities[0],
    id: `a${activities.length}`,
    profileId: memberId,
    plannedDate: today(),
    status: 0,
    ...fields,
  } as Activity;
  activities.push(activity);
  const read = parse(plannedActivitySchema, activity);
  store.dispatch(setEntity('plannerActivity', read.id, read));
  return read;
};

export const goalOf = (id: string, status: number, activityGoalType = 2) => ({
  id,
  status,
  activityGoalType,
  startDateUTC: '2020-01-01T00:00:00Z',
  endDateUTC: '2099-01-01T00:00:00Z',
  goalDetails: { name: 'Bronze award', measures: { minimumSessionTime: 10 } },
});

/** The app holds the goal as under way; the club will call it achieved. */
export const arrangeWin = ({ store }: TestApp, activityGoalType = 2) => {
  store.dispatch(setEntity('plannerActivityGoal', 'g', goalOf('g', 0, activityGoalType)));
  club.answer('GET /activity-goals/g', { status: 200, body: { data: goalOf('g', 1, activityGoalType) } });
};

/** A tick box tells of a press only after a timer. */
export const pressAndSettle = async (element: Parameters<typeof fireEvent.press>[0]) => {
  fireEvent.press(element);
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  await settle();
};
