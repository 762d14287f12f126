/*
 * Sends requests to a club and checks what an added walk is answered with, and that one member's
 * activities and types are out of another's reach. Each test calls openClub for itself and signs
 * in before it sends anything.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openClub } from '../../testClub';

const walk = { profileId: '10001', activityTypeId: '401', duration: 'PT10M', plannedDate: '2026-01-05' };

// Each case replaces one field of a walk that is otherwise valid, so the status must come from
// that field. PT0M is one minute too short, and PT12H1M is 721 minutes, one above the longest.
for (const [odd, status] of [
  [{}, 201],
  [{ duration: 'PT0M' }, 400],
  [{ duration: 'PT12H1M' }, 400],
  [{ plannedDate: 'today' }, 400],
  [{ activityTypeId: '1' }, 400],
  [{ profileId: '10002' }, 403],
] as const) {
  test(`adding a walk with ${JSON.stringify(odd)} answers ${status}`, async () => {
    const { send } = await openClub().signIn('group.member@example.org');
    assert.equal((await send('POST', '/activity/v2/activities', { ...walk, ...odd })).status, status);
  });
}

test('nobody reaches another member’s activities or types, or changes the club’s', async () => {
  const club = openClub();
  const owner = await club.signIn('group.member@example.org');
  const { send } = await club.signIn('online.member@example.org');
  const type = (await owner.send('POST', '/activity/v1/activity-types', { title: 'Skipping' })).body.data;
  const activity = (await owner.send('POST', '/activity/v2/activities', walk)).body.data;
  for (const [method, path] of [
    ['PATCH', `/activities/${activity.id}`],
    ['DELETE', `/activities/${activity.id}`],
    ['GET', `/activity-types/${type.id}`],
    ['PUT', `/activity-types?id=${type.id}`],
    ['DELETE', '/activity-types/401'],
  ] as const) {
    assert.equal((await send(method, `/activity/v1${path}`)).status, 404, `${method} ${path}`);
  }
});
