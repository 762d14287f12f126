import { club, openAppAs } from '@tests/harness';
import { read } from '@/common/interactions/interactionActions';
import { RelatedEntityKind } from '@/common/interactions/interactionKinds';
import { getCurrentWeek, getCurrentWeekProgram, getWeekMetaData, startNewWeek } from './weekProgramActions';

async function inWeek(index: number) {
  const { store, memberId } = await openAppAs('online');
  club.state.community.programWeeks[memberId] = { index, startedDateUTC: new Date().toISOString() };
  await store.dispatch(getCurrentWeek());
  return store;
}

test.each([
  [5, 5],
  [14, 12],
])('in week %i the programme is that of week %i, without asking for the week again', async (index, id) => {
  const store = await inWeek(index);
  expect(await store.dispatch(getCurrentWeekProgram())).toMatchObject({ data: { id } });
  expect(club.requests('GET /weeks/current')).toHaveLength(1);
});

test.each([
  ['week 13 is followed by another', 13, 204, 14, 1],
  ['week 14 is not', 14, 204, 14, 0],
  ['a refused start changes nothing', 3, 500, 3, 0],
])('%s', async (_case, index, status, after, removals) => {
  const store = await inWeek(index);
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

test('the list of weeks is fetched once', async () => {
  const { store } = await openAppAs('online');
  await Promise.all([store.dispatch(getWeekMetaData()), store.dispatch(getWeekMetaData())]);
  await store.dispatch(getWeekMetaData());
  expect(club.requests('GET /12-week-program')).toHaveLength(1);
});
