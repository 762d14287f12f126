import { arrangeWin, goalOf, NEVER_ACTIVE, planActivity } from '@tests/activities';
import { club, holdTime, openAppAs, phone, type Reply, settle } from '@tests/harness';
import { today } from '@/common/diary/dates';
import { formatTimeDuration } from '@/common/diary/durations';
import { getPlannerDayActivity } from '@/common/diary/plannerActivityActions';
import type { PlannedActivity } from '@/common/diary/records';
import { setEntity } from '@/store/entities/entityActions';
import { checkActivitiesInProgress } from '../goals/plannerActivityAwardsActions';
import {
  addActivity,
  checkAnyExistingCompletedActivities,
  checkGoalStatus,
  deleteActivity,
  getActivitiesForActivityGoal,
  updateActivity,
} from './appActivityActions';
import { addIsNewActivity } from './records';

const walk = {
  activityTypeId: 401,
  videoId: 401,
  title: 'Walking',
  duration: 'PT30M',
  activityComplete: 1,
  date: today(),
};

const open = async (member: Parameters<typeof openAppAs>[0] = NEVER_ACTIVE) => {
  const app = await openAppAs(member);
  const flags = () => app.store.getState().plannerNative;
  const stored = () => Object.values(app.store.getState().entities.plannerActivity ?? {});
  return { ...app, dispatch: app.store.dispatch, flags, stored };
};

test.each([
  ['PT1H30M', { hours: '1', minutes: '30' }],
  ['PT2H', { hours: '2' }],
  ['PT45M12S', { minutes: '45' }],
  ['PT125M', { hours: '2', minutes: '5' }],
  ['PT5410.5S', { hours: '1', minutes: '30' }],
  ['', {}],
])('the parts of "%s"', (duration, parts) => expect(formatTimeDuration(duration)).toStrictEqual(parts));

test.each([
  [undefined, false, []],
  [[{}, {}], true, [{}, {}]],
  [[{}, {}], null, [{ isNewActivity: true }, {}]],
])('of the workouts %j, with the entry award %s', (entries, hasAward, marked) =>
  expect(addIsNewActivity(entries, hasAward)).toEqual(marked),
);

test('a first completed activity is marked as new, earns the entry award, and is on its day unread', async () => {
  const { dispatch, flags, stored, memberId } = await open();
  await dispatch(checkAnyExistingCompletedActivities());
  expect(flags().hasAnySavedCompletedActivities).toBe(false);

  club.answer('GET /activities', { status: 500 });
  expect(await dispatch(addActivity({ ...walk, newActivity: false }))).toEqual({ completed: false });
  await settle();
  expect(club.requests('POST /activities')[0]?.body).toEqual({
    activityTypeId: '401',
    videoId: 401,
    duration: 'PT30M',
    status: 1,
    plannedDate: today(),
    profileId: memberId,
    isNewActivity: true,
    activitySource: 'StandardActivity',
    activityMetadata: {},
  });
  expect(club.calls('/activity-goals')).toEqual([]);
  expect(stored()).toMatchObject([{ activityTypeTitle: 'Walking' }]);
  expect(flags()).toMatchObject({
    hasAnySavedCompletedActivities: true,
    bannerInfo: { itemName: 'Walking' },
  });
  expect(club.state.community.profiles[memberId]?.awards.map(({ type }) => type.id)).toContain(23);
});

test('an activity that was added is no failure where the answer writes its status and source in words', async () => {
  const { dispatch, stored } = await open();
  const inWords = { status: 'Achieved', activitySource: 'ActivityVideo' };
  const data = { id: 'new', plannedDate: today(), duration: 'PT30M', ...inWords };
  club.answer('POST /activities', { status: 201, body: { data } });
  club.answer('GET /activities', { status: 500 });
  await dispatch(addActivity({ ...walk, isVideo: true }));
  expect(stored()).toMatchObject([{ id: 'new', status: 1, activitySource: 1 }]);
});

test.each<[Reply | undefined, boolean | null]>([
  [undefined, true],
  [{ status: 500 }, null],
])('whether an active member has done anything, answered by %j', async (reply, flag) => {
  const { dispatch, flags } = await open('group');
  club.answer('HEAD /activities', () => reply);
  await dispatch(checkAnyExistingCompletedActivities());
  expect(flags().hasAnySavedCompletedActivities).toBe(flag);
});

test.each<[string, Reply, string, number]>([
  ['a lost answer is no reason to log it again', 'lost', 'fulfilled', 2],
  ['yesterday’s entry of the same is not taken for it', 'offline', 'rejected', 1],
  ['only 201 is a success', { status: 200, body: {} }, 'rejected', 1],
])('adding: %s', async (_name, reply, status, count) => {
  const app = await open();
  const same = planActivity(app, { createdDateUTC: '2020-01-01T00:00:00Z' });
  app.dispatch(setEntity('plannerActivity', same.id, null));
  club.answer('POST /activities', reply);
  expect(await Promise.allSettled([app.dispatch(addActivity(walk))])).toMatchObject([{ status }]);
  expect([app.stored().length, app.flags().bannerInfo.showBanner]).toEqual([count, count === 2]);
});

test('an add that fails late leaves its tick to the one that was added since', async () => {
  const app = await open();
  const answer = club.holdOnce('POST /activities');
  const first = app.dispatch(addActivity({ ...walk, activityComplete: 0 }));
  await settle();
  await app.dispatch(addActivity(walk));
  answer('offline');
  await expect(first).rejects.toThrow();
  expect(app.stored()).toMatchObject([{ status: 1 }]);
});

test('a goal check that fails undoes neither an add nor a change; a refused change leaves all as it was', async () => {
  const app = await open();
  const { id } = planActivity(app, { isNewActivity: true });
  arrangeWin(app);
  club.answer('GET /activity-goals/g', { status: 500 });
  club.answerOnce('PATCH /activities', { status: 500 });
  const change = updateActivity(id, 'PT5M', 1, 'Walking');

  expect(await app.dispatch(change)).toBeUndefined();
  expect(app.stored()).toMatchObject([{ duration: 'PT30M', status: 0 }]);
  expect(phone.reports()).toEqual([expect.stringMatching(/^Failed to update activity, /)]);

  expect(await app.dispatch(change)).toEqual({ completed: false });
  expect(app.stored()).toMatchObject([{ duration: 'PT5M', status: 1, isNewActivity: true }]);
  expect(app.flags().hasAnyCompletedActivityAwards).toBeUndefined();
  expect(await app.dispatch(addActivity(walk))).toEqual({ completed: false });
});

test('a goal check without an answer holds nothing up, and an award that it tells late is still flagged', async () => {
  const app = await open();
  const { id } = planActivity(app);
  arrangeWin(app);
  const pass = holdTime();
  const answer = club.holdOnce('GET /activity-goals/g');
  const change = app.dispatch(updateActivity(id, 'PT5M', 1, 'Walking'));
  await settle();
  pass(10_000);
  expect(await change).toEqual({ completed: false });
  expect(app.flags().hasAnyCompletedActivityAwards).toBeUndefined();

  answer({ status: 200, body: { data: goalOf('g', 1) } });
  await settle();
  expect(app.flags().hasAnyCompletedActivityAwards).toBe('MovessaAward');
});

test.each([
  [4, 0, 4],
  [4, 1, 5],
  [4, 2, 4],
  [3, 1, 3],
])('a goal of type %i, won after %i golds, is told as %i, and once', async (type, golds, told) => {
  const app = await open();
  for (let gold = 0; gold < golds; gold += 1) {
    app.dispatch(setEntity('plannerActivityGoal', gold, goalOf(String(gold), 1, 4)));
  }
  arrangeWin(app, type);
  const overlapping = await Promise.all([app.dispatch(checkGoalStatus()), app.dispatch(checkGoalStatus())]);
  expect([...overlapping, await app.dispatch(checkGoalStatus())]).toEqual([
    { completed: true, activityGoalType: told },
    { completed: false },
    { completed: false },
  ]);
  expect(app.store.getState().planner.latestCompletedAward).toBe('g');
});

test('a late list of goals undoes no win, so that it is told once', async () => {
  const app = await open();
  arrangeWin(app);
  const answer = club.holdOnce('GET /activity-goals?');
  const reading = app.dispatch(checkActivitiesInProgress());
  await settle();
  expect(await app.dispatch(checkGoalStatus())).toMatchObject({ completed: true });
  answer({ status: 200, body: { data: [goalOf('g', 0)] } });
  await reading;
  expect(await app.dispatch(checkGoalStatus())).toEqual({ completed: false });
  expect(app.flags().hasAnyCompletedActivityAwards).toBeUndefined();
});

test('a day keeps no activity that another phone has removed, and a late answer undoes nothing done here', async () => {
  const app = await open();
  const [kept, ticked, removed, elsewhere] = [1, 2, 3, 4].map(() => planActivity(app));
  const outcome = () => app.stored().map((activity) => activity && [activity.id, activity.status]);
  const arrive = club.delayOnce('GET /activities');
  const reading = app.dispatch(getPlannerDayActivity(today(), true));
  await settle();

  const { activities } = club.state.activity;
  activities.splice(
    activities.findIndex(({ id }) => id === elsewhere?.id),
    1,
  );
  await app.dispatch(updateActivity(ticked?.id ?? '', 'PT30M', 1, 'Walking'));
  club.answerOnce('GET /activities', { status: 500 });
  await app.dispatch(deleteActivity(removed as PlannedActivity, today()));
  const others = [
    [kept?.id, 0],
    [ticked?.id, 1],
  ];
  arrive();
  await reading;
  expect(outcome()).toEqual([...others, [elsewhere?.id, 0]]);

  await app.dispatch(getPlannerDayActivity(today(), true));
  expect(outcome()).toEqual(others);
});

test('a video is kept with its copy, and removed by its title even if the first answer is lost', async () => {
  const { dispatch, flags, stored, memberId } = await open();
  await dispatch(addActivity({ ...walk, activityTypeId: 2, isVideo: true, id: 77, title: 'Salsa basics' }));
  await settle();
  const [video] = stored();
  if (!video) throw new Error('The video is not on its day');
  expect(video).toMatchObject({ activitySource: 1, activityMetadata: { id: 77, accountId: memberId } });

  club.answerOnce('DELETE /activities', 'lost');
  const remove = deleteActivity({ ...video, activityTypeTitle: 'Dance' }, today());
  expect([await dispatch(remove), stored().length]).toEqual([false, 1]);
  expect([await dispatch(remove), stored().length]).toEqual([true, 0]);
  expect(flags().bannerInfo).toMatchObject({
    localeId: 'plannerBanner.itemRemoved',
    itemName: 'Salsa basics',
  });
});

test('all activities of a goal come, a hundred at a time', async () => {
  const app = await open();
  for (let count = 0; count < 250; count += 1) planActivity(app, { activityGoalId: 'g' });
  expect(await app.dispatch(getActivitiesForActivityGoal('g'))).toBe(true);
  expect(club.requests('GET /activities').map(({ query }) => query.offset)).toEqual(['0', '100', '200']);
});
