import { NEVER_ACTIVE } from '@tests/activities';
import { club, openAppAs, settle } from '@tests/harness';
import { today } from '@/common/diary/dates';
import { favourite, unfavourite } from '@/common/interactions/interactionActions';
import { recordsOf } from '@/store/entities/entitiesReducer';
import { addActivity } from '../activities/appActivityActions';
import { createActivity } from '../activities/plannerManageActivityActions';
import {
  deleteCustomActivity,
  getActivityTypes,
  getFavouriteActivityTypes,
  getRecentActivities,
  updateCustomActivityType,
} from './activityTypeActions';

const entry = { duration: 'PT10M', activityComplete: 0, date: today() };

const open = async () => {
  const { store } = await openAppAs(NEVER_ACTIVE);
  const titles = (kind: 'plannerActivityType' | 'searchPlannerActivityType' | 'recentPlannerActivity') =>
    recordsOf(store.getState().entities[kind]).map(({ title }) => title);
  return { store, dispatch: store.dispatch, titles };
};

test('types come page by page, and a search leaves them alone', async () => {
  const { dispatch, titles } = await open();
  await dispatch(getActivityTypes({ query: '' }, 2));
  await dispatch(getActivityTypes({ query: '' }, 2, true));
  await dispatch(getActivityTypes({ query: 'run' }));
  expect(titles('plannerActivityType').sort()).toEqual([
    'Aerobics',
    'Aqua aerobics',
    'Badminton',
    'Basketball',
  ]);
  expect(titles('searchPlannerActivityType')).toEqual(['Running']);
});

test('a favourite stays one when the list of all types comes later', async () => {
  const { store, dispatch } = await open();
  expect([await dispatch(getFavouriteActivityTypes()), club.calls('/activity-types')]).toEqual([null, []]);
  await dispatch(favourite('401', 5));
  expect(await dispatch(getFavouriteActivityTypes())).toMatchObject([{ title: 'Walking' }]);
  await dispatch(getActivityTypes({ query: '' }, 100));
  const types = recordsOf(store.getState().entities.plannerActivityType);
  expect(types.filter((type) => type.favourite)).toMatchObject([{ title: 'Walking' }]);
});

test.each(['GET /favourites', 'GET /activity-types'])(
  'a favourite that is taken back while %s is under way is none',
  async (call) => {
    const { store, dispatch } = await open();
    await dispatch(favourite('401', 5));
    const arrive = club.delayOnce(call);
    const reading = dispatch(getFavouriteActivityTypes());
    await settle();
    await dispatch(unfavourite('401', 5));
    arrive();
    await reading;
    expect(store.getState().entities.plannerActivityType?.['401']?.favourite).toBe(false);
  },
);

test('two videos of one kind of exercise are two recent activities', async () => {
  const { dispatch, titles } = await open();
  for (const [id, title] of ['Salsa', 'Samba'].entries()) {
    await dispatch(addActivity({ ...entry, activityTypeId: 2, isVideo: true, id, title }));
  }
  await dispatch(getRecentActivities());
  expect(titles('recentPlannerActivity')).toEqual(['Salsa', 'Samba']);
});

test('an own type changes and vanishes in every list, but only when the club agrees', async () => {
  const { dispatch, titles } = await open();
  const values = { activityName: 'Skipping', activityDescription: 'With a rope', muscleStrengthening: false };
  await dispatch(createActivity(values));
  const id = club.state.activity.activityTypes.at(-1)?.id ?? '';
  await dispatch(addActivity({ ...entry, activityTypeId: id }));
  await dispatch(getActivityTypes({ query: 'skip' }));
  await dispatch(getRecentActivities());
  const shown = () => [...titles('searchPlannerActivityType'), ...titles('recentPlannerActivity')];
  const rename = updateCustomActivityType({ ...values, activityName: 'Rope' }, id);

  club.answer('/activity-types', { status: 500 });
  expect([await dispatch(rename), await dispatch(deleteCustomActivity(id))]).toEqual([false, false]);
  expect(shown()).toEqual(['Skipping', 'Skipping']);

  club.heal();
  await dispatch(rename);
  expect(shown()).toEqual(['Rope', 'Rope']);
  await dispatch(deleteCustomActivity(id));
  await dispatch(getRecentActivities(true));
  expect([...shown(), ...titles('plannerActivityType')]).toEqual([]);
});
