import { planActivity } from '@tests/activities';
import { planDay } from '@tests/diary';
import { club, credentialsOf, openAppAs, settle } from '@tests/harness';
import { deleteActivity } from '@/activity/activities/appActivityActions';
import { onDay, removeItems } from '@/common/diary/dayChanges';
import { updateFood } from '@/common/diary/foodActions';
import { getPlannerDayFood } from '@/common/diary/plannedDayActions';
import { updateActiveDate } from '@/common/diary/plannerActions';
import { copyDay } from '@/planner/copy/copyDay';
import { dedupeAsyncThunk } from '@/store/dedupeAsyncThunk';
import type { AppThunk } from '@/store/types';
import { logoutUser } from './sessionActions';

const date = '2024-06-03';

const open = async () => {
  const app = await openAppAs('group');
  const food = planDay(app.memberId, date, ['Apple']).food[0]?.id ?? '';
  app.store.dispatch(updateActiveDate(date));
  await app.store.dispatch(getPlannerDayFood(date));
  return { ...app, food, activity: planActivity(app) };
};
const readTwoDays = dedupeAsyncThunk(() => async (dispatch) => {
  for (const each of [date, '2024-06-04']) await dispatch(getPlannerDayFood(each));
});
type Opened = Awaited<ReturnType<typeof open>>;

test.each<[string, string, number | undefined, (app: Opened) => AppThunk<Promise<unknown>>]>([
  [
    'an updated food’s name',
    'GET /days/',
    undefined,
    ({ food }) => onDay(date, updateFood(food, 1, 2, 'Tea')),
  ],
  [
    'a removed activity’s name',
    'GET /activities',
    undefined,
    ({ activity }) => deleteActivity(activity, date),
  ],
  ['a removal’s failure', 'DELETE', 500, ({ food }) => removeItems({ foods: [food], recipes: [] }, date)],
  ['a copy’s failure', 'GET /days/', 500, () => copyDay(date, '2024-06-04', [])],
  ['the rest of a shared fetch', 'GET /days/', undefined, () => readTwoDays()],
])(
  '%s is not shown to the next member, nor goes a request in their name',
  async (_name, call, status, begin) => {
    const app = await open();
    let arrive = () => {};
    const held = new Promise<void>((resolve) => {
      arrive = resolve;
    });
    club.answerOnce(call, () => held.then(() => (status ? { status } : undefined)));
    const work = app.store.dispatch(begin(app)).catch(() => undefined);
    await settle();

    await app.store.dispatch(logoutUser());
    await app.helper.login(credentialsOf('online'));
    await settle();
    club.forgetRequests();
    app.actions.length = 0;
    arrive();
    await work;
    await settle();
    expect([app.actions.map(({ type }) => type), club.calls()]).toEqual([[], []]);
  },
);
