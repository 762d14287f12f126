import { club, openAppAs } from '@tests/harness';
import { getUserEvents } from '@/auth/profile/profileActions';
import { today } from '@/common/diary/dates';
import { getPlannerDayFood, getPlannerDayFoodStats } from '@/common/diary/plannedDayActions';
import { getPlannerDayActivity } from '@/common/diary/plannerActivityActions';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import type { AppThunk } from '@/store/types';
import { checkAnswer } from './checkAnswer';
import { kindOf } from './GatewayError';
import * as s from './schema';

const activity = { id: '1', plannedDate: today(), status: 0, duration: 'PT30M' };
const activities = { data: [activity, { ...activity, id: '2', status: null }] };

test.each<[string, unknown, AppThunk<Promise<unknown>>]>([
  ['/activities', activities, getPlannerDayActivity(today(), true)],
  ['/days/date/', 'Service unavailable', getPlannerDayFood(today())],
  ['/days/date/', undefined, getPlannerDayFood(today())],
  ['/totalbydate/', {}, getPlannerDayFoodStats(today())],
  ['/events/17', null, getUserEvents(17)],
])('%s answered with %j is a failed request, and nothing is stored', async (call, body, request) => {
  const { store, actions } = await openAppAs('group');
  const { entities } = store.getState();
  club.answer(call, { body });
  await expect(store.dispatch(request).catch(() => undefined)).resolves.toBeUndefined();
  expect(actions.filter(({ error }) => error).map(({ payload }) => kindOf(payload))).toEqual(['malformed']);
  expect(store.getState().entities).toBe(entities);
});

test.each([
  ['offline', 'noNetwork'],
  [{ status: 403 }, 'refused'],
  [{ status: 503 }, 'serverFault'],
] as const)('a request answered with %j fails as %s', async (reply, kind) => {
  const { store } = await openAppAs('group');
  club.answer('/events/17', reply);
  await expect(store.dispatch(getUserEvents(17)).catch(kindOf)).resolves.toBe(kind);
});

describe('a feed', () => {
  const posts = s.feed(s.record({ likes: s.number }, { title: s.text }));
  const read = (body: unknown) =>
    checkAnswer(posts, body, { name: 'GET_POSTS', method: 'get', url: '/7/posts' });

  test('keeps unknown fields, reads null as absent, and reports an odd row without its content', () => {
    const rows = read([{ likes: 'Ann weighs 80' }, { likes: 2, title: null, isNew: true }]);
    expect(rows).toEqual([{ likes: 2, isNew: true }]);
    const reports = jest
      .mocked(captureErrorReport)
      .mock.calls.map(([{ errorObject }]) => String(errorObject));
    expect(reports).toEqual(['Error: Rows left out of the answer to GET_POSTS: likes is not number']);
  });

  test('of which no row can be read is not taken for an empty one', () => {
    expect(() => read([{}, {}])).toThrow(expect.objectContaining({ kind: 'malformed' }));
  });
});
