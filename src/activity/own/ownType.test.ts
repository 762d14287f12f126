import { club, openAppAs, type Reply, settle } from '@tests/harness';
import { DefaultLimitQuery } from '../search/searchConstants';
import { activityListsSelector } from '../search/searchSelectors';
import { getActivityTypes } from '../types/activityTypeActions';
import { createCustomActivity, createTypeSaver } from './customActivityForm';

const skipping = {
  activityName: 'Skipping ',
  activityDescription: 'With a rope',
  muscleStrengthening: false,
};

test.each<[string, Reply, string]>([
  ['its answer is lost', 'lost', 'With a rope'],
  ['it is changed before the retry', 'lost', 'Without a rope'],
  ['it never arrived', 'offline', 'With a rope'],
])('one’s own kind of activity is created once when %s', async (_name, reply, activityDescription) => {
  const { store } = await openAppAs('group');
  const save = createTypeSaver();
  club.answerOnce('POST /activity-types', reply);
  club.answerOnce('GET /activity-types', 'offline');
  expect(await store.dispatch(createCustomActivity(skipping, save))).toBe(false);
  expect(await store.dispatch(createCustomActivity({ ...skipping, activityDescription }, save))).toBe(true);
  await settle();
  const created = club.state.activity.activityTypes.filter(({ title }) => title === 'Skipping');
  expect(created.map(({ description }) => description)).toEqual([activityDescription]);
  expect(store.getState().plannerNative.bannerInfo.localeId).toBe('plannerBanner.customActivityCreated');
});

test('one’s own kind of activity is listed, also when the list can’t be read again', async () => {
  const { store } = await openAppAs('group');
  await store.dispatch(getActivityTypes({ query: '' }, DefaultLimitQuery.ACTIVITY_TYPES));
  club.answer('GET /activity-types', { status: 500 });
  await store.dispatch(createCustomActivity(skipping, createTypeSaver()));
  await settle();
  const { customActivities } = activityListsSelector(store.getState());
  expect(customActivities.map(({ title }) => title)).toContain('Skipping');
});
