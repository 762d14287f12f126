import { club, openAppAs, settle } from '@tests/harness';
import { getCurrentJourneySelector, userProfileSelector } from '@/auth/profile/profileSelectors';
import { initializeForm } from '@/forms/state/formState';
import { blockingBMIErrorSelector, isNextStepDisabledSelector } from './stepSelectors';
import * as actions from './weighInActions';
import { WEIGH_IN_ENTER_WEIGHT_PAGE } from './weighInPages';

const open = async (member: Parameters<typeof openAppAs>[0]) => {
  const { store } = await openAppAs(member);
  const journey = () => getCurrentJourneySelector(store.getState());
  await store.dispatch(actions.getCurrentWeighIn());
  return { ...store, journey, weight: journey()?.currentWeight ?? 0, slice: () => store.getState().weighIn };
};

test.each([
  [new Date(2023, 2, 15), new Date(2023, 4, 10), 13, '2023-03-01T00:00:00', '2023-05-31T23:59:59'],
  [new Date(2023, 1, 2), new Date(2023, 1, 20), 3, '2023-02-01T00:00:00', '2023-02-28T23:59:59'],
])('the history from %s to %s spans %d weeks', (start, now, limit, from, until) => {
  expect(actions.historyWindow(start.toISOString(), now)).toEqual({
    limit,
    startDate: expect.stringContaining(from),
    endDate: expect.stringContaining(until),
  });
});

test('only the check of the last picked weight holds the member up, and only its verdict counts', async () => {
  const { dispatch, getState, weight } = await open('online');
  const isHeldUp = () =>
    isNextStepDisabledSelector(getState(), { activeStepIndex: WEIGH_IN_ENTER_WEIGHT_PAGE });
  dispatch(initializeForm('enterWeight', { currentWeight: weight }));
  const arrive = club.delayOnce('GET /weigh-ins/weight');
  const slip = dispatch(actions.validateWeight(weight + 30));
  expect(isHeldUp()).toBe(true);
  await dispatch(actions.validateWeight(weight));
  expect(isHeldUp()).toBe(false);
  await arrive();
  await slip;
  expect(blockingBMIErrorSelector(getState())).toBeUndefined();
  await dispatch(actions.validateWeight(weight + 30));
  expect(blockingBMIErrorSelector(getState())).toMatch(/typing error/);
});

test.each([
  ['POST /mood', actions.saveMood(0)],
  ['POST /commitment', actions.saveCommitment(1)],
  ['POST /share', actions.finishWeighIn()],
  ['GET /weigh-ins/current', actions.getCurrentWeighIn(true)],
] as const)('a failed %s leaves the weigh-in as it was', async (call, thunk) => {
  const { dispatch, getState, slice } = await open('week.half.done@example.org');
  const before = slice().savedWeighIn;
  club.answerOnce(call, { status: 500 });
  await Promise.allSettled([dispatch<Promise<unknown>>(thunk)]);
  expect(before).toMatchObject({ emotion: null });
  expect(slice().savedWeighIn).toBe(before);
  expect(userProfileSelector(getState())?.weighInSituation?.isCurrentWeighInFinished).toBe(false);
});

test('a late answer undoes neither this week’s weight nor the choice of the weigh-in to amend', async () => {
  const { dispatch, getState, slice, weight } = await open('online');
  const [first, second] = userProfileSelector(getState())?.weighIns?.filter((each) => each.weight) ?? [];
  const choose = ({ id = '' }: { id?: string | number } = {}) => dispatch(actions.getUserWeighInById(id));
  const arrivals = ['GET /weigh-ins/current', `GET /weigh-ins/${first?.id}`].map(club.delayOnce);
  const early = [dispatch(actions.getCurrentWeighIn(true)), choose(first)];
  await settle();
  await choose(second);
  await dispatch(actions.saveWeightValue(weight - 1, false, 1, false));
  for (const arrive of arrivals) arrive();
  await Promise.all(early);
  expect([slice().savedWeighIn?.weight, slice().weighInById?.id]).toEqual([weight - 1, second?.id]);
});

test('an amended weight is stored by its save only, which tells whether it was taken', async () => {
  const { dispatch, getState, journey, weight } = await open('online');
  await dispatch(actions.getUserWeighInById(userProfileSelector(getState())?.weighIns?.[0]?.id ?? ''));
  const send = async (currentWeight: number, isCheck: boolean) => {
    dispatch(initializeForm('editWeight', { currentWeight }));
    return [await dispatch(actions.updateWeight(isCheck)), journey()?.currentWeight];
  };
  expect(await send(weight - 1, true)).toEqual([true, weight]);
  expect(await send(weight + 30, false)).toEqual([false, weight]);
  club.answer('GET /community/v4/profiles/', { status: 500 });
  expect(await send(weight - 1, false)).toEqual([true, weight - 1]);
});

test('this week’s weight that is amended is the current one, though the profile can’t be read', async () => {
  const { dispatch, journey, slice, weight } = await open('online');
  club.answer('GET /community/v4/profiles/', { status: 500 });
  await dispatch(actions.saveWeightValue(weight - 1, false, 1, false));
  await dispatch(actions.getUserWeighInById(slice().savedWeighIn?.id ?? ''));
  dispatch(initializeForm('editWeight', { currentWeight: weight - 2 }));
  await dispatch(actions.updateWeight());
  expect(journey()?.currentWeight).toBe(weight - 2);
});

test('a missed week is forgotten once it is added', async () => {
  const { dispatch, getState, slice } = await open('online');
  const weighIns = () => userProfileSelector(getState())?.weighIns ?? [];
  const missed = weighIns().findIndex(({ weight }) => weight === null);
  const [date = '', currentWeight] = [weighIns()[missed]?.weighingDateUTC, weighIns()[missed - 1]?.weight];
  dispatch(actions.setWeighInToAddAction({ weighingDateUTC: date, startOfUserWeekUtc: date }));
  dispatch(initializeForm('addMissingWeight', { currentWeight }));
  await dispatch(actions.addMissingWeight());
  expect([weighIns()[missed]?.weight, slice().weighInToAdd]).toEqual([currentWeight, undefined]);
});

test.each([
  ['online', 200],
  ['online', 500],
  ['first.weigh.in@example.org', 200],
  ['first.weigh.in@example.org', 500],
] as const)(
  '%s can amend the start and the target, also when the profile is then answered %i',
  async (member, status) => {
    const { dispatch, journey, weight } = await open(member);
    if (status !== 200) club.answer('GET /community/v4/profiles/', { status });
    await dispatch(actions.amendStartWeight(120));
    await dispatch(actions.amendTargetWeight(85));
    await expect(dispatch(actions.amendTargetWeight(30))).rejects.toThrow();
    const currentWeight = member === 'online' ? weight : 120;
    expect(journey()).toMatchObject({ startWeight: 120, targetWeight: 85, currentWeight });
  },
);

test('a commitment that was warned of is taken when it is added after all', async () => {
  const { dispatch, getState } = await open('week.half.done@example.org');
  await expect(dispatch(actions.saveCommitment(3))).rejects.toThrow();
  await dispatch(actions.addCommitment(3));
  expect(userProfileSelector(getState())?.weighInSituation?.isCurrentWeighInFinished).toBe(true);
});

test.each([
  ['', 1],
  ['slimmerOfThisMonth', 2],
  ['slimmerOfLastMonth', 3],
])('slimmer of the month %j is sent as %d', async (slimmerOfTheMonth, code) => {
  const { dispatch, slice, weight } = await open('group');
  dispatch(initializeForm('enterWeight', { currentWeight: weight, slimmerOfTheMonth }));
  await dispatch(actions.saveWeight());
  expect(club.requests('POST /weigh-ins/weight')[0]?.body).toMatchObject({
    slimmerOfTheMonth: code,
    slimmerOfTheWeek: false,
  });
  expect(slice().savedWeighIn?.awards).toHaveLength(code === 1 ? 0 : 1);
});

test('the feedback is read once for a result, and anew for another', async () => {
  const { dispatch, slice, weight } = await open('online');
  const headings = [];
  for (const change of [-0.5, -0.5, 1]) {
    await dispatch(actions.saveWeightValue(weight + change, false, 1, false));
    await dispatch(actions.getWeighInResponse());
    headings.push(slice().personalFeedback?.heading);
  }
  expect(headings).toEqual(['Well done', 'Well done', 'A fresh week']);
  expect(club.requests('GET /weigh-in-responses')).toHaveLength(2);
});
