/*
 * Tests the gates that decide what a member meets at start-up: the smart prompt, the daily e-mail
 * reminder and the first lesson. The first two run on a fake clock that `onDay` moves, the last on
 * a stored marker and the club's answer.
 */
import { club, openApp, openAppAs } from '@tests/harness';
import type { WeighInRecord } from '@/auth/profile/records';
import { storage } from '@/platform/storage/storage';
import { shouldShowConfirmEmailModalToday } from './confirmEmailDates';
import { findLearningRoute } from './learningRoute';
import { updateSmartPromptTriggers } from './smartPromptTriggers';

/**
 * Day 0 begins at nine in the morning, so 1.5 is nine in the evening a day later, and 1.7 is
 * already past the following midnight.
 */
const onDay = (day: number) => jest.setSystemTime(new Date(2026, 0, 1, 9).getTime() + day * 86_400_000);

describe('by the calendar', () => {
  beforeEach(() => void jest.useFakeTimers());
  afterEach(() => void jest.useRealTimers());

  // Each row gives the mood, the days of the visits and the days on which the prompt is due. In
  // the second row 30, 30 and 30.5 fall within one day. On 38 the last three visits span seven
  // days, which is too long, and on 40 they span two. By 50 both reasons are spent.
  test.each([
    ['never in the first three weeks', 0, [1, 1, 1, 20.9], []],
    [
      'three visits in a day, then in a week, and no more',
      2,
      [30, 30, 30.5, 31, 38, 39, 40, 50, 50, 50],
      [30.5, 40],
    ],
    ['not for visits a week apart', 2, [30, 33, 37], []],
    ['once for a good mood', 1, [21, 40], [21]],
    ['not for a week without a mood', null, [21], []],
  ])('the smart prompt: %s', async (_, emotion, visits, expected) => {
    onDay(0);
    // Read on day 0, before the first visit, because the three weeks are counted from the install
    // date.
    await openApp().helper.getInstallDate();
    const asked = [];
    for (const day of visits) {
      onDay(day);
      if (await updateSmartPromptTriggers({ id: 1, weighIns: [{ emotion } as WeighInRecord] }))
        asked.push(day);
    }
    expect(asked).toEqual(expected);
  });

  test('each member is reminded of their e-mail once a day, and not while the clock is set back', async () => {
    // The rows share one storage, so their order matters. The second member has a date of their
    // own, day 0 lies before the stored day, and 1.7 is a new calendar day.
    const visits = [
      [1, '10017', true],
      [1.5, '10017', false],
      [1.5, '10003', true],
      [0, '10017', false],
      [1.7, '10017', true],
    ] as const;
    for (const [day, member, isShown] of visits) {
      onDay(day);
      // The day is compared too, so that a failure shows which visit it was.
      expect([day, await shouldShowConfirmEmailModalToday(member)]).toEqual([day, isShown]);
    }
  });
});

const forced = 'forced.lesson@example.org';
/**
 * Builds the marker as stored text; `more` adds fields or overrides the defaults.
 */
const marker = (more = {}) =>
  JSON.stringify({ isRejoining: true, memberLapsedLessThan4Weeks: true, ...more });
const on = { status: 200, body: { data: true } };
const rejoining = { to: 'rejoining', memberLapsedLessThan4Weeks: true };

// Columns: member, stored marker, the club's reply, expected route. The switch is tested with a
// forced member, since without a lesson to show it isn't asked.
test.each([
  ['an ordinary member', 'online', null, on, undefined],
  ['a forced member', forced, null, on, { to: 'essentials' }],
  ['rejoining comes before being forced', forced, marker(), on, rejoining],
  ['the member’s own marker', 'online', marker({ memberId: '10002' }), on, rejoining],
  ['another member’s marker', 'online', marker({ memberId: '10001' }), on, undefined],
  ['a marker that says no', 'online', marker({ isRejoining: false }), on, undefined],
  ['a broken marker', 'online', '{', on, undefined],
  ['the switch is off', forced, marker(), { status: 200, body: { data: false } }, undefined],
  ['the switch fails', forced, null, { status: 500 }, undefined],
] as const)('the first lesson: %s', async (_, member, stored, reply, route) => {
  const { store } = await openAppAs(member);
  if (stored) await storage.set('rejoiningMember', stored);
  club.answer('GET /force-new-members', reply);
  expect(await store.dispatch(findLearningRoute())).toEqual(route);
});
