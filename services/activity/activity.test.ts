/*
 * Checks which rows the lists of types, activities and goals give for a filter, and in what order,
 * since deepEqual compares them in sequence. Each case picks one field from every row of the
 * answer.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openClub } from '../testClub';

const ask = async (member: string, path: string) =>
  (await openClub().signIn(`${member}.member@example.org`)).send('GET', `/activity/v1${path}`);

// Goal 7001 was given up, so it shows when the status is empty but not when it is 0, which asks
// for committed goals. PT20M precedes PT15M because it was done two days later.
for (const [member, path, field, expected] of [
  [
    'online',
    '/activity-types?searchText=WALK&sort=Title',
    'title',
    ['Brisk walking', 'Nordic walking', 'Walking'],
  ],
  ['online', '/activities?profileId=10002&activityGoalId=7001', 'duration', ['PT20M', 'PT15M']],
  ['online', '/activity-goals?status=', 'id', ['7001']],
  ['online', '/activity-goals?status=0', 'id', []],
  ['online', '/activity-goals?startDate=9999-01-01', 'id', []],
  ['group', '/activity-goals?status=', 'id', []],
] as const) {
  test(`${path} gives the ${member} member only what was asked for`, async () => {
    const { body } = await ask(member, path);
    assert.deepEqual(
      body.data.map((row: Record<string, unknown>) => row[field]),
      expected,
    );
  });
}

test('a goal is shown to its member alone', async () => {
  assert.equal((await ask('online', '/activity-goals/7001')).body.data.goalDetails.name, 'Bronze award');
  assert.equal((await ask('group', '/activity-goals/7001')).status, 404);
});
