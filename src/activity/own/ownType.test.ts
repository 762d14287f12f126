/*
 * Runs the creation of an own type against the test club and looks at what the club and the store
 * hold afterwards. The first test repeats a failed try with the same saver and expects a single
 * type. The second gives each type a saver of its own and expects both in the list, even if
 * reading it fails or falls short.
 */
import { club, openAppAs, type Reply, settle } from '@tests/harness';
import { DefaultLimitQuery } from '../search/searchConstants';
import { activityListsSelector } from '../search/searchSelectors';
import { getActivityTypes } from '../types/activityTypeActions';
import { createCustomActivity, createTypeSaver } from './customActivityForm';

/**
 * The space after the name matters: the club stores "Skipping", so a search for the earlier try
 * has to compare trimmed texts.
 */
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
  // The lookup fails once as well, so the first try can't find out what became of its own request
  // and has to resolve with false.
  club.answerOnce('GET /activity-types', 'offline');
  expect(await store.dispatch(createCustomActivity(skipping, save))).toBe(false);
  expect(await store.dispatch(createCustomActivity({ ...skipping, activityDescription }, save))).toBe(true);
  await settle();
  const created = club.state.activity.activityTypes.filter(({ title }) => title === 'Skipping');
  // Comparing the whole array checks two things at once: there is exactly one type, and it has the
  // description of the last try.
  expect(created.map(({ description }) => description)).toEqual([activityDescription]);
  expect(store.getState().plannerNative.bannerInfo.localeId).toBe('plannerBanner.customActivityCreated');
});

test.each([
  ['the list can’t be read again', () => club.answer('GET /activity-types', { status: 500 })],
  [
    'they stand on a later page',
    () => {
      const { activityTypes } = club.state.activity;
      const [type] = activityTypes;
      // A hundred copies are more than the list reads at once, which leaves the new types beyond
      // what is read.
      for (let id = 0; type && id < 100; id += 1)
        activityTypes.push({ ...type, id: `a${id}`, title: 'Aikido' });
    },
  ],
])('one’s own kinds of activity are listed, also when %s', async (_case, arrange) => {
  const { store } = await openAppAs('group');
  await store.dispatch(getActivityTypes({ query: '' }, DefaultLimitQuery.ACTIVITY_TYPES));
  arrange();
  // Two in a row, because the reading after the second must not lose the first.
  for (const activityName of ['Skipping', 'Stilts']) {
    await store.dispatch(createCustomActivity({ ...skipping, activityName }, createTypeSaver()));
    await settle();
  }
  const { customActivities } = activityListsSelector(store.getState());
  expect(customActivities.map(({ title }) => title).sort()).toEqual(['Skipping', 'Stilts']);
});
