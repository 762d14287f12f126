/*
 * Runs the week programme's actions against the app's real store and a simulated club service,
 * whose recorded requests show what was asked and how often. Most cases start from `inWeek`, which
 * leaves the week already in the store. The tables then cover the edges of the programme: week 0,
 * the weeks after the twelfth, and a start that is refused.
 */
import { collectEvents } from '@tests/analytics';
import { club, openAppAs } from '@tests/harness';
import { pageLoadComplete } from '@/analytics/tracking';
import { changeInitialUserState } from '@/auth/account/accountActions';
import { userAccountSelector } from '@/auth/account/accountSelectors';
import { read } from '@/common/interactions/interactionActions';
import { RelatedEntityKind } from '@/common/interactions/interactionKinds';
import { createAction } from '@/store/actions';
import { LOCATION_CHANGE } from '@/store/slices/routeHistory';
import { getCurrentWeek, getCurrentWeekProgram, getWeekMetaData, startNewWeek } from './weekProgramActions';

/**
 * The service has to know the week before `getCurrentWeek` is dispatched, since that call copies
 * it into the store. It also accounts for one `GET /weeks/current`.
 */
async function inWeek(index: number) {
  const { store, memberId } = await openAppAs('online');
  club.state.community.programWeeks[memberId] = { index, startedDateUTC: new Date().toISOString() };
  await store.dispatch(getCurrentWeek());
  return store;
}

// Week 14 is cut down to 12, the last week with a programme. The single request is the one made by
// `inWeek`.
test.each([
  [5, 5],
  [14, 12],
])('in week %i the programme is that of week %i, without asking for the week again', async (index, id) => {
  const store = await inWeek(index);
  expect(await store.dispatch(getCurrentWeekProgram())).toMatchObject({ data: { id } });
  expect(club.requests('GET /weeks/current')).toHaveLength(1);
});

// Week 13 may still start another, and the week is then read anew as 14. In week 14 the action
// returns before any request, yet still resolves. A 500 rejects before the reads are removed.
test.each([
  ['week 13 is followed by another', 13, 204, 14, 1],
  ['week 14 is not', 14, 204, 14, 0],
  ['a refused start changes nothing', 3, 500, 3, 0],
])('%s', async (_case, index, status, after, removals) => {
  const store = await inWeek(index);
  // Without something marked as read there would be nothing to delete, and the count of removals
  // would prove nothing.
  await store.dispatch(read('2001', RelatedEntityKind.RECIPE));
  if (status !== 204) club.answer('POST /weeks/start', { status });
  const isDone = await store.dispatch(startNewWeek()).then(
    () => true,
    () => false,
  );
  expect([
    isDone,
    store.getState().twelveWeekProgram.weekNumber,
    club.requests('DELETE /reads/').length,
  ]).toEqual([status === 204, after, removals]);
});

// The value set beforehand, `other: 2`, must survive next to the new one. Only a start from week 0
// adds a route.
test.each([
  [0, ['/']],
  [3, []],
])('a start in week %i is noted on the account, and leads to %j', async (index, paths) => {
  const store = await inWeek(index);
  store.dispatch(changeInitialUserState('other', 2, undefined));
  await store.dispatch(startNewWeek());
  const state = store.getState();
  expect(userAccountSelector(state)?.initialUserState).toEqual({ other: 2, programWeeksStarted: 1 });
  expect(state.routeHistory.map(({ pathname }) => pathname)).toEqual(paths);
});

// Both conditions are needed for a visit to count: the path `/` and a loaded page. With `times` at
// 0 the expected list is empty, so the event must be absent.
test.each([
  ['/', true, 1],
  ['/', false, 0],
  ['/home', true, 0],
])(
  'at %s, with the page loaded: %s, a week’s programme is counted %i times',
  async (pathname, isLoaded, times) => {
    const store = await inWeek(5);
    const events = await collectEvents();
    store.dispatch(createAction(LOCATION_CHANGE, { pathname, search: '' }));
    if (isLoaded) store.dispatch(pageLoadComplete(null));
    await store.dispatch(getCurrentWeekProgram());
    const visit = expect.objectContaining({ category: 'homepage', visitsToWeekContent: 5, weekNumber: 5 });
    expect((await events()).filter(([name]) => name === 'pageEvent')).toEqual(
      Array(times).fill(['pageEvent', visit]),
    );
  },
);

// The first two calls run together and must share a request. The third comes after they have
// finished, so it has to be answered from what was kept.
test('the list of weeks is fetched once', async () => {
  const { store } = await openAppAs('online');
  await Promise.all([store.dispatch(getWeekMetaData()), store.dispatch(getWeekMetaData())]);
  await store.dispatch(getWeekMetaData());
  expect(club.requests('GET /12-week-program')).toHaveLength(1);
});
