/*
 * Runs the weigh-in routes against a test club through its HTTP interface, and checks the week
 * boundaries by calling `weekStart` directly. `signedIn` opens a new club for each test that uses
 * it and signs in one member, so moving the clock in one doesn't disturb the other.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openClub } from '../../testClub';
import { dayMs } from '../../time';
import { pound } from './records';
import { weekStart } from './weeks';

async function signedIn(name: string) {
  const club = openClub();
  const member = await club.signIn(`${name}@example.org`);
  return {
    club,
    profile: async () => (await member.send('GET', '/community/v4/profiles/me')).body.data,
    weigh: (body: object, id = 'me') =>
      member.send('POST', `/community/v2/profiles/${id}/weigh-ins/weight`, body),
  };
}

test('a weight begins this week’s weigh-in and earns its award once, however often it is sent', async () => {
  const { club, profile, weigh } = await signedIn('first.weigh.in');
  const told: number[] = [];
  club.store.happenings.on('awarded', ({ awardTypeId }) => told.push(awardTypeId));
  // Seven pounds are 3.17514659 kg, hence the loss of 3.1751 below. The next award stands at
  // 6.3503, which is fourteen pounds.
  const weight = (await profile()).currentJourney.startWeight - 7 * pound;
  await weigh({ weight });
  const { status, body } = await weigh({ weight });
  // The second answer still carries one award and the listener was told once, so the repeat
  // changed the existing weigh-in and added none.
  assert.deepEqual([status, body.data.weightLoss, body.data.awards.length, told], [200, 3.1751, 1, [255]]);
  const { weighIns, weighInSituation: situation } = await profile();
  assert.deepEqual(
    [
      weighIns.length,
      situation.isCurrentWeighInFinished,
      situation.nextPossibleAward.weightLossAward.weightLoss,
    ],
    [1, false, 6.3503],
  );
  // The id of another member in the path is turned away before the weight is looked at.
  assert.equal((await weigh({ weight }, '10001')).status, 403);
});

test('a finished week is locked; a missed one is filled in by its date and leaves this week due', async () => {
  const { club, profile, weigh } = await signedIn('week.finished');
  const before = await profile();
  const weight = before.currentJourney.currentWeight - 1;
  assert.equal((await weigh({ weight })).status, 400);
  // This week is already finished, so the next weigh-in day lies a week ahead; filling it in is
  // refused for as long as it is in the future.
  const missed = before.weighInSituation.dateOfNextWeighInDay;
  assert.equal((await weigh({ weight, weighingDateUTC: missed })).status, 400);

  // Two weeks on, that date belongs to last week, which now counts as missed.
  await club.send('POST', '/control/clock', { days: 14 });
  // Seven days before the start gives week number 0, just outside the journey.
  const beforeJourney = new Date(Date.parse(before.currentJourney.startDateUTC) - 7 * dayMs).toISOString();
  for (const weighingDateUTC of [beforeJourney, 'soon'])
    assert.equal((await weigh({ weight, weighingDateUTC })).status, 400);
  assert.equal((await weigh({ weight, weighingDateUTC: missed })).status, 204);
  const { weighIns, weighInSituation } = await profile();
  // The missed week gets its number and its loss of 1, while null shows that the current week has
  // no weigh-in yet.
  assert.deepEqual(
    [weighIns[0].weekNumber, weighIns[0].weightLoss, weighInSituation.isCurrentWeighInFinished],
    [before.weighInWeek + 1, 1, null],
  );
});

test('a week runs from the member’s own midnight to the next, also when the clocks change in it', () => {
  for (const [timeZoneId, moment, from, until] of [
    ['Europe/London', '2026-03-30T22:59Z', '2026-03-24T00:00Z', '2026-03-30T23:00Z'],
    ['Europe/London', '2026-10-19T23:00Z', '2026-10-19T23:00Z', '2026-10-27T00:00Z'],
    ['America/New_York', '2026-03-10T03:59Z', '2026-03-03T05:00Z', '2026-03-10T04:00Z'],
    ['Pacific/Auckland', '2026-03-30T11:00Z', '2026-03-30T11:00Z', '2026-04-06T12:00Z'],
  ] as const) {
    // Weigh-in day 2 is a Tuesday. In the first row the London week in March loses an hour and
    // lasts 167 hours; in the second, the October week lasts 169.
    const bounds = [0, 1].map((weeksOn) => weekStart({ weighInDay: 2, timeZoneId }, moment, weeksOn));
    assert.deepEqual(bounds, [from, until].map(Date.parse), `${timeZoneId} ${moment}`);
  }
});
