/*
 * Tests how awards are started, won and refused, and how a restart affects the entry award.
 * Activities are put straight into the store with keepActivity, which judges nothing by itself, so
 * announceChange has to follow before a result is read.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { idOf } from '../../club/members';
import { profileOf } from '../../community/profiles/lookUp';
import { openClub } from '../../testClub';
import { daysBefore } from '../../time';
import { announceChange, keepActivity } from '../activities/keep';
import type { Activity } from '../activities/records';

const GOALS = '/activity/v1/activity-goals';
const dayAgo = (days: number) => daysBefore(new Date(), days).slice(0, 10);

// Bronze needs 45 minutes in each of four weeks, with at most 15 counted for a day. Rosa's first
// three weeks are full, and the last two days give 15 each, so today must bring the missing 15.
// With 14 the week ends at 44. An hour yesterday adds nothing to a full day, and four days ago
// lies in the third week.
for (const [what, activity, isWon] of [
  ['the last quarter of an hour', { duration: 'PT15M' }, true],
  ['a minute less', { duration: 'PT14M' }, false],
  ['a plan', { duration: 'PT15M', status: 0 }, false],
  ['more on a day that is full', { duration: 'PT1H', plannedDate: dayAgo(1) }, false],
  ['more in another week', { duration: 'PT1H', plannedDate: dayAgo(4) }, false],
] satisfies [string, Partial<Activity>, boolean][]) {
  test(`${what} ${isWon ? 'wins' : 'does not win'} bronze`, async () => {
    const { store, signIn } = openClub();
    const memberId = idOf('RosaIsReady');
    const { send } = await signIn('award.ready@example.org');
    const { body } = await send('POST', GOALS, { activityGoalType: 2, startDateUTC: dayAgo(23) });
    // The case is spread last, so that it can replace today's date or the done status.
    keepActivity(store, memberId, { plannedDate: dayAgo(0), status: 1, ...activity });
    announceChange(store, memberId);
    assert.equal((await send('GET', `${GOALS}/${body.data.id}`)).body.data.status, isWon ? 1 : 0);
    // judgeGoal sets the goal's status and grants the award in separate steps, so both are
    // checked.
    assert.equal(
      profileOf(store, memberId).awards.some(({ type }) => type.id === 11),
      isWon,
    );
  });
}

// A goal under way can only be replaced by a request that names it, which neither no id nor 7001
// does. The 30th of February lies far ahead, so only the check that the day exists can refuse it.
// Ninety days is beyond the 56 allowed.
for (const [what, fields, status] of [
  ['a second award', {}, 409],
  ['a restart of somebody else’s', { restartGoalId: '7001' }, 409],
  ['platinum', { activityGoalType: 5 }, 400],
  ['a day that there isn’t', { startDateUTC: '2999-02-30' }, 400],
  ['a day long gone', { startDateUTC: dayAgo(90) }, 400],
] as const) {
  test(`${what} is refused`, async () => {
    const { send } = await openClub().signIn('award.behind@example.org');
    const answer = await send('POST', GOALS, { activityGoalType: 2, startDateUTC: dayAgo(0), ...fields });
    assert.equal(answer.status, status);
  });
}

test('after a restart only a new habit earns the entry award again', async () => {
  const { store, signIn } = openClub();
  const memberId = idOf('RosaIsReady');
  const { send } = await signIn('award.ready@example.org');
  const isHeldAfterLogging = (isNewActivity: boolean) => {
    keepActivity(store, memberId, { plannedDate: dayAgo(0), status: 1, isNewActivity });
    announceChange(store, memberId);
    return profileOf(store, memberId).awards.some(({ type }) => type.id === 23);
  };
  assert.equal(isHeldAfterLogging(true), true);
  const journey = { startDateUTC: dayAgo(0), currentHeight: 165, startWeight: 80 };
  assert.equal((await send('POST', '/community/v2/journeys', journey)).status, 200);
  // The habit logged before the restart is still in the store. If its mark as new were not
  // cleared, this second announcement would grant the award again.
  assert.equal(isHeldAfterLogging(false), false);
  assert.equal(isHeldAfterLogging(true), true);
});
