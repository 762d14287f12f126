import { club, openAppAs, type Reply } from '@tests/harness';
import { createActivity } from '@/activity/activities/plannerManageActivityActions';
import { readProfileProgress } from '@/auth/account/accountActions';
import { getUserEvents } from '@/auth/profile/profileActions';
import { today } from '@/common/diary/dates';
import { getPlannerDayFood, getPlannerDayFoodStats } from '@/common/diary/plannedDayActions';
import { getPlannerDayActivity } from '@/common/diary/plannerActivityActions';
import { updateGoalAchieved } from '@/common/goals/goalActions';
import { getRecipes } from '@/common/search/recipeSearchActions';
import { editCommunityComment } from '@/community/api/commentActions';
import { editCommunityPost, getPostDetail } from '@/community/api/postActions';
import { getProgressForModule } from '@/learning/lesson/stepsToSuccessActions';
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

const skipping = { activityName: 'Skipping', activityDescription: 'With a rope', muscleStrengthening: true };
const post = { id: 5 };
const edit = { previousPost: post, title: 'Tea', text: 'Or coffee' };
const photo = { content: 'https://example.org/tea.png' };

test.each<[string, Reply, AppThunk<Promise<unknown>>, unknown]>([
  ['GET /incompleteprofiles/', { body: { data: null } }, readProfileProgress(), null],
  [
    'GET /progress/12',
    { body: { data: null } },
    getProgressForModule(12),
    { moduleId: 12, chapters: [], isComplete: false },
  ],
  [
    'GET /planned-recipes/recent',
    { body: { data: [{ recipeId: 7 }] } },
    getRecipes({ filters: 'recent' }),
    true,
  ],
  [
    'GET /posts/5',
    { body: { data: { ...post, media: { content: null } } } },
    getPostDetail(5),
    { fromCache: false, entity: post },
  ],
  [
    'POST /activity-types',
    { status: 201, body: { data: { title: 'Skipping' } } },
    createActivity(skipping),
    { data: { title: 'Skipping' } },
  ],
  ['PATCH /posts/5', { status: 200, body: { data: { media: photo } } }, editCommunityPost(edit), undefined],
  ['PATCH /goals/7', { status: 200, body: { data: {} } }, updateGoalAchieved(7), undefined],
  ['PATCH /comments/6', { status: 200, body: { data: {} } }, editCommunityComment(6, null, 'Hm'), undefined],
])('%s may answer with no more than %j', async (call, reply, request, result) => {
  const { store } = await openAppAs('group');
  club.answer(call, reply);
  await expect(store.dispatch(request)).resolves.toEqual(result);
  expect(captureErrorReport).not.toHaveBeenCalled();
});

const request = { name: 'GET_POSTS', method: 'get', url: '/7/posts' };
const reports = () =>
  jest.mocked(captureErrorReport).mock.calls.map(([{ errorObject }]) => String(errorObject));

describe('a record', () => {
  const schema = s.record(
    { id: s.id, note: s.orElse(s.text, 'none') },
    { name: s.text, unit: s.oneOf(0, 1), weight: s.vital(s.number), meals: s.list(s.text) },
  );

  test.each<[string, object, object, string[]]>([
    [
      'takes an odd field as absent',
      { name: { first: 'Ann' }, note: ['80 kg'] },
      { note: 'none' },
      ['name', 'note'],
    ],
    ['does without the fields that count', { weight: null, meals: null }, { note: 'none' }, []],
    [
      'reads a value that is written otherwise',
      { note: 7, name: 8.5, unit: '1', weight: '80.50', meals: [3] },
      { note: '7', name: '8.5', unit: 1, weight: 80.5, meals: ['3'] },
      [],
    ],
  ])('%s', (_case, fields, expected, missed) => {
    expect(checkAnswer(schema, { id: '1', ...fields }, request)).toEqual({ id: '1', ...expected });
    const parts = missed.map((field) => `${field} is not string`);
    expect(reports()).toEqual(
      parts.length ? [`Error: Fields left out of the answer to GET_POSTS: ${parts.join('; ')}`] : [],
    );
  });

  test.each([{ weight: '80 kg' }, { meals: 'none' }, { meals: [{}] }])(
    'is unreadable with %j, on which something rests',
    (fields) => {
      expect(() => checkAnswer(schema, { id: '1', ...fields }, request)).toThrow(
        expect.objectContaining({ kind: 'malformed' }),
      );
    },
  );
});

describe('a feed', () => {
  const posts = s.feed(s.record({ likes: s.number }, { title: s.text }));
  const read = (body: unknown) => checkAnswer(posts, body, request);

  test('keeps unknown fields, reads null as absent, and reports an odd row without its content', () => {
    const rows = read([{ likes: 'Ann weighs 80' }, { likes: 2, title: null, isNew: true }]);
    expect(rows).toEqual([{ likes: 2, isNew: true }]);
    expect(reports()).toEqual(['Error: Rows left out of the answer to GET_POSTS: likes is not number']);
  });

  test('of which no row can be read is not taken for an empty one', () => {
    expect(() => read([{}, {}])).toThrow(expect.objectContaining({ kind: 'malformed' }));
  });
});
