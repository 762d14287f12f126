import { userWeighInsCollectionId } from '@/store/collections/collectionIds';
import type { RootState } from '@/store/types';
import * as select from './profileSelectors';
import type { MemberProfile, WeighInRecord } from './records';

const journey = { id: 1, startWeight: 90, currentWeight: 70, startDateUTC: '2026-01-01' };

const stateWith = (profile?: MemberProfile, weighIns: Partial<WeighInRecord>[] = []) =>
  ({
    authentication: { userInfo: { sub: '7' } },
    entities: {
      profile: { 7: profile, 8: { currentJourney: { ...journey, startWeight: 60 } } },
      privacySettings: { 8: { 1: 1 } },
      weighIn: { ...weighIns },
    },
    collections: {
      [userWeighInsCollectionId({ userId: '7' })]: {
        refs: weighIns.map((_, id) => ({ type: 'weighIn', id })),
      },
    },
  }) as unknown as RootState;

test('an id chooses the member; what isn’t held is null, nothing or false', () => {
  const { userProfileSelector, getPrivacySelector, getJourneyStartWeightSelector, isAtTargetSelector } =
    select;
  const state = stateWith();
  const read = (whose?: select.Whose) =>
    [getPrivacySelector, getJourneyStartWeightSelector, isAtTargetSelector].map((each) => each(state, whose));
  expect(userProfileSelector(state)).toBeNull();
  expect(read()).toEqual([null, undefined, false]);
  expect(read({ id: 8 })).toEqual([{ 1: 1 }, 60, false]);
});

test.each([
  [70, undefined, false],
  [70, 0, false],
  [70, 69.9, false],
  [70, 70, true],
  [undefined, 70, false],
])('at %s kg, a target of %s is reached: %s', (currentWeight, targetWeight, isReached) => {
  const currentJourney = { ...journey, currentWeight, targetWeight };
  expect(select.isAtTargetSelector(stateWith({ currentJourney }))).toBe(isReached);
});

test.each([
  [90, [], true],
  [0, [{ id: 1 }], false],
  [undefined, [], false],
  [undefined, [{ id: 1 }], true],
])(
  'with a start weight of %s and the weigh-ins %j a journey has begun: %s',
  (startWeight, weighIns, hasBegun) => {
    const profile = { currentJourney: { ...journey, startWeight }, weighIns } as MemberProfile;
    expect(select.hasJourneyBegun(profile)).toBe(hasBegun);
  },
);

test.each([
  [undefined, false, false, false],
  [1, true, false, false],
  [2048, true, true, false],
  [32, false, false, true],
  ['2048', true, true, false],
  ['ExcludeRedMeat, Vegan', true, true, true],
])('the diet %s is vegetarian %s, vegan %s, without red meat %s', (diet, ...expected) => {
  const { isVegetarian, isVegan, isExcludingRedMeat } = select;
  expect([isVegetarian, isVegan, isExcludingRedMeat].map((is) => is(stateWith({ diet })))).toEqual(expected);
});

test.each([
  [[{ weight: null, skippingReason: 0 }, { weight: 80.2 }, { weight: 81 }], 80.2],
  [[{ weight: null, skippingReason: 2 }, { weight: 80.2 }], 90],
  [[], 90],
])('after the weigh-ins %j the previous weight is %s', (weighIns, weight) =>
  expect(select.previousWeightSelector(stateWith({ currentJourney: journey }, weighIns))).toBe(weight),
);
