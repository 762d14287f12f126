import { club, openAppAs, settle } from '@tests/harness';
import { createRestarter, restartJourney } from '@/auth/account/accountApiActions';
import { getProfile } from '@/auth/profile/profileActions';
import { userProfileSelector } from '@/auth/profile/profileSelectors';
import { UnitSystem } from '@/config/unitSystem';
import { dayjs } from '@/platform/dates';
import { getCurrentWeighIn } from '@/weighin/weighInActions';
import { formatHeight, formatWeight, heightInSentence } from './measureTexts';
import { earliestStartDay, startWeightProblem, targetWeightProblem } from './restartRules';

const { IMPERIAL, METRIC } = UnitSystem;
const kinds = {
  group: { isGroupMember: true, isOnlineMember: false },
  online: { isGroupMember: false, isOnlineMember: true },
};

test.each([
  ['group', { dateOfBirth: '1990-05-15T00:00:00Z' }, '2006-05-15'],
  ['group', { dateOfBirth: '1980-05-15T00:00:00Z' }, '2000-01-03'],
  ['group', {}, '2000-01-03'],
  ['online', { startedDateUTC: '2021-03-10T12:00:00' }, '2021-03-10'],
  ['online', {}, dayjs().format('YYYY-MM-DD')],
] as const)('a member (%s) with %j starts on %s at the earliest', (kind, dates, day) => {
  expect(earliestStartDay(kinds[kind], dates, Date.now())).toEqual(dayjs(day).toDate());
});

test.each([
  ['group', 51, 'hasLowBMI'],
  ['group', 52, undefined],
  ['online', 58, 'hasLowBMI'],
  ['online', 59, undefined],
  ['online', 19.05, 'tooLow'],
  ['online', 317.515, undefined],
  ['online', 317.6, 'tooHigh'],
] as const)('at 160 cm, a start (%s) of %d kg: %s', (kind, startWeight, problem) => {
  expect(startWeightProblem({ startWeight, currentHeight: 160 }, kinds[kind])?.split('.').pop()).toBe(
    problem,
  );
});

test.each([
  [19, 'tooLow'],
  [50, 'bmiDangerous'],
  [54, 'bmiTooLow'],
  [55, undefined],
  [null, undefined],
])('at 165 cm, a target of %s kg: %s', (targetWeight, problem) => {
  expect(targetWeightProblem({ targetWeight, currentHeight: 165 })?.split('.').pop()).toBe(problem);
});

test.each([
  [170, IMPERIAL, '5 ft 6½ in', '5ft 6½in'],
  [153.67, IMPERIAL, '5 ft 0½ in', '5ft ½in'],
  // These two round up into the next foot and metre.
  [182.8, IMPERIAL, '6 ft 0 in', '6ft 0in'],
  [199.6, METRIC, '2m 0cm', '2m 0cm'],
])('%d cm reads right in unit %d', (height, unit, inReview, inSentence) => {
  expect([formatHeight(height, unit).text, heightInSentence(height, unit, false).text]).toEqual([
    inReview,
    inSentence,
  ]);
});

test.each([
  [80, '12 st 8.5 lbs'],
  [63.5, '10 st 0 lbs'],
])('%d kg are %s', (weight, text) => expect(formatWeight(weight, IMPERIAL).text).toBe(text));

describe('the restart', () => {
  const RESTART = 'POST /community/v2/journeys';
  const journey = { startDateUTC: '2024-03-04', currentHeight: 165, startWeight: 80, targetWeight: null };
  const open = async () => {
    const { store } = await openAppAs('week.half.done@example.org');
    await Promise.all([store.dispatch(getProfile(true)), store.dispatch(getCurrentWeighIn())]);
    return store;
  };

  test.each([
    ['an answer that is lost on its way back', 'lost', true],
    ['an answer that a server on the way replaces', { status: 504, isTaken: true }, true],
    ['a request that never arrives', 'offline', false],
    ['an answer without a journey', { status: 200, body: {} }, false],
    ['another status', { status: 201, body: { id: 1 } }, false],
  ] as const)('ends as things really stand after %s', async (_case, answer, hasWorked) => {
    const store = await open();
    club.answerOnce(RESTART, answer);
    const outcome = await store.dispatch(restartJourney(journey)).then(
      () => true,
      () => false,
    );
    await settle();
    expect([outcome, store.getState().weighIn.savedWeighIn === null]).toEqual([hasWorked, hasWorked]);
  });

  test('is not made twice when nobody could see at first that it had worked', async () => {
    const store = await open();
    const restart = () => store.dispatch(restartJourney(journey, undefined, restartOnce));
    const restartOnce = createRestarter();
    club.answerOnce(RESTART, 'lost');
    club.answer('GET /community/v4/profiles', 'offline');
    await expect(restart()).rejects.toThrow('Network Error');
    await expect(restart()).rejects.toThrow('Network Error');
    club.heal();
    await restart();
    expect(club.calls(RESTART)).toHaveLength(1);
    expect(userProfileSelector(store.getState())?.currentJourney?.startWeight).toBe(80);
  });

  test('leaves nothing of the old journey while the profile can’t be fetched', async () => {
    const store = await open();
    club.answer('GET /community/v4/profiles', { status: 500 });
    await store.dispatch(restartJourney(journey));
    await settle();
    expect(userProfileSelector(store.getState())).toMatchObject({
      currentJourney: { startWeight: 80, currentWeight: 80, targetWeight: null },
      weighIns: [],
      weighInSituation: undefined,
    });
  });
});
