/*
 * Signs members in to a club and sends requests to the community routes, checking both the status
 * and what a later read returns. Each test opens a club of its own and makes its changes there.
 * Where two members are needed, both sign in to the same club, so that one can read what the other
 * has changed.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openClub } from './testClub';

const group = 'group.member@example.org';

test('the profile-building answers are kept', async () => {
  const member = await openClub().signIn('new.member@example.org');
  const path = '/community/v1/incompleteprofiles/';
  assert.equal((await member.send('GET', `${path}10003`)).status, 404);
  assert.equal((await member.send('PUT', path, { id: '10003', step: 2 })).status, 204);
  assert.equal((await member.send('GET', `${path}10003`)).body.data.step, 2);
});

test('what a member keeps private stays hidden from others only', async () => {
  const club = openClub();
  const member = await club.signIn(group);
  const other = await club.signIn('online.member@example.org');
  // 10001 is the group member's own id, which is why that member's PATCH below counts while the
  // other member's gets 403.
  const path = '/community/v4/profiles/10001';
  const seen = (await other.send('GET', path)).body.data;
  assert.ok(seen.weighIns.length > 0);
  assert.equal(seen.medical, undefined);
  const settings = '/community/v1/profiles/10001/privacy-settings';
  await member.send('PATCH', settings, [{ privacySetting: 1, accessLevel: 1 }]);
  assert.deepEqual((await other.send('GET', path)).body.data.weighIns, []);
  assert.ok((await member.send('GET', path)).body.data.weighIns.length > 0);
  assert.equal((await other.send('PATCH', settings, [])).status, 403);
});

test('a restarted journey begins at its new weight; a healthy start weight needs the override', async () => {
  const member = await openClub().signIn(group);
  // At 167 cm, 65 kg is a BMI of about 23.3. That is under the limit of 25, so the first restart
  // is refused and only the one with the override goes through.
  const journey = { startDateUTC: new Date().toISOString(), currentHeight: 167, targetWeight: 60 };
  const restart = (more: object) => member.send('POST', '/community/v2/journeys', { ...journey, ...more });
  assert.equal((await restart({ startWeight: 65 })).status, 400);
  const { status, body } = await restart({ startWeight: 65, overrideMinimumStartWeightBmi: true });
  assert.deepEqual([status, typeof body.id], [200, 'string']);
  const { data } = (await member.send('GET', '/community/v4/profiles/me')).body;
  assert.deepEqual([data.currentJourney.id, data.weighIns, data.weighInWeek], [body.id, [], 1]);
});
