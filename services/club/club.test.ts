import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { test } from 'node:test';
import { weekNumber, weighInSituation } from '../community/weighIns/weeks';
import { seedState } from '../state';
import { openClub } from '../testClub';
import { signInList, signIns } from './signIns';

test('the README lists everybody who can sign in', () => {
  const readme = readFileSync(join(__dirname, '../../README.md'), 'utf8');
  assert.ok(readme.includes(`\`\`\`\n${signInList()}\n\`\`\``), `The list should read:\n${signInList()}`);
});

test('no two members share an id, a name or an address', () => {
  const accounts = Object.values(seedState(new Date()).account.accounts);
  assert.equal(new Set(signIns.map(({ id }) => id)).size, signIns.length);
  assert.equal(
    new Set(accounts.flatMap(({ userName, email }) => [userName, email])).size,
    accounts.length * 2,
  );
});

test('members stand where they should in their week, whichever day the club is seeded on', () => {
  for (let day = 1; day <= 7; day++) {
    const now = new Date(Date.UTC(2031, 2, day, 0, 5));
    const { profiles } = seedState(now).community;
    for (const { id, email, weeks = 0, thisWeek, lapsedDays } of signIns) {
      const profile = profiles[id];
      if (!profile?.currentJourney || lapsedDays) continue;
      assert.deepEqual(
        [weekNumber(profile, now), weighInSituation(profile, now)?.isCurrentWeighInFinished],
        thisWeek ? [weeks, thisWeek === 'finished'] : [weeks + 1, null],
        `${email} on ${now.toISOString()}`,
      );
      assert.ok(profile.weighIns.every(({ weighingDateUTC }) => new Date(weighingDateUTC) <= now));
    }
  }
});

for (const [email, id, status] of [
  ['group.member@example.org', '10001', 204],
  ['first.weigh.in@example.org', '10010', 404],
] as const) {
  test(`asked whether any activity was done, the service answers ${status} to ${email}`, async () => {
    const member = await openClub().signIn(email);
    assert.equal((await member.send('HEAD', `/activity/v1/activities?profileId=${id}`)).status, status);
  });
}
