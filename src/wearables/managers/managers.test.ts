import { club } from '@tests/harness';
import { signInAtTracker } from '@tests/trackers';
import { dayjs } from '@/platform/dates';
import { healthStore } from '@/platform/health/healthStore';
import * as oauthClient from '@/platform/oauth/oauthClient';
import { secureStore } from '@/platform/storage/secureStore';
import { getStoredValue } from '../storedValues';
import { dropOtherMembersTokens } from '../tokenOwner';
import { getWearableManager } from './getWearableManager';
import { nameOfSession } from './googleFitNames';
import type { WearableManager } from './wearableManager';

const NOW = Date.now();
const ago = (minutes: number) => NOW - minutes * 60_000;
const iso = (moment: number) => new Date(moment).toISOString();
const since = { lastSyncedDateUTC: iso(ago(2000)), userId: '7' };
const managerOf = (name: string) => getWearableManager(name) as WearableManager;

const recorded = (
  [
    [2030, 2000], // ended as the window began
    [2010, 1980], // had begun by then
    [1900, 1181], // 719 minutes
    [1100, 380], // 720 minutes
    [110, 15], // outlasts those that began later
    [100, 55],
    [20, 19.5], // no whole minute
    [10, -20], // still running
    [-10, -20], // in the future
  ] as const
).map(([start, end]) => ({ start: ago(start), end: ago(end) }));

const arrange: Record<string, () => unknown> = {
  'Apple Health': () =>
    jest.mocked(healthStore.getWorkouts).mockResolvedValue(
      recorded
        .map(({ start, end }) => ({
          id: '',
          start: iso(start),
          end: iso(end),
          activityId: 24,
          activityName: 'Hiking',
        }))
        .reverse(),
    ),
  Fitbit: () => signInAtTracker('fitbit'),
  'Google Fit': () => signInAtTracker('google'),
};

test.each([
  ['Apple Health', ['PT30M', 'PT719M', 'PT95M', 'PT45M'], { activityName: 'Hiking', activityId: 24 }],
  [
    'Fitbit',
    ['PT1800S', 'PT43140S', 'PT5700S', 'PT2700S', 'PT30S'],
    { activityName: 'Hike', activityTypeId: 90012 },
  ],
  [
    'Google Fit',
    ['PT1800S', 'PT43140S', 'PT5700S', 'PT2700S', 'PT30S'],
    { activityName: 'Hiking', activityType: 35 },
  ],
])('%s gives the workouts of the window, and notes the last end', async (source, durations, own) => {
  club.state.trackers.workouts = recorded.map((times, id) => ({ ...times, id, name: 'Hike' }));
  await arrange[source]?.();

  const workouts = await managerOf(source).getData(since);
  expect(workouts.map(({ duration }) => duration)).toEqual(durations);
  expect(workouts[3]).toMatchObject({
    plannedDate: dayjs(ago(100)).format('YYYY-MM-DD'),
    activitySource: 2,
    activityMetadata: { source, startDateTime: iso(ago(100)), ...own },
  });
  expect(await getStoredValue('7-lastActivity')).toBe(iso(ago(15)));
});

test('Fitbit’s log is read to its last page', async () => {
  await signInAtTracker('fitbit');
  club.state.trackers.workouts = Array.from({ length: 212 }, (_, id) => ({
    id,
    name: 'Tennis',
    start: ago(500 - id),
    end: ago(499 - id),
  }));
  expect(await managerOf('').getData(since)).toHaveLength(212);
  expect(club.requests('list.json')).toHaveLength(3);
});

test.each([
  ['gone back', -1],
  ['gone forward', 1],
])('Google Fit’s steps keep their day when the clocks have %s', async (_how, hours) => {
  await signInAtTracker('google');
  const today = dayjs().startOf('day');
  const yesterday = today.subtract(1, 'day');
  const bucket = [yesterday, today.add(hours, 'hour'), today.add(1, 'day').add(hours, 'hour')].map(
    (start, intVal) => ({ startTimeMillis: String(+start), dataset: [{ point: [{ value: [{ intVal }] }] }] }),
  );
  club.answer('dataset:aggregate', { status: 200, body: { bucket } });
  expect(await managerOf('Google Fit').fetchSteps(since)).toMatchObject(
    [yesterday, today].map((day, steps) => ({
      plannedDate: day.format('YYYY-MM-DD'),
      activityMetadata: { steps },
    })),
  );
});

test('tokens that arrive after the next member has signed in are not kept', async () => {
  await signInAtTracker('fitbit', { isExpired: true });
  jest.spyOn(oauthClient, 'refresh').mockImplementationOnce(async () => {
    await dropOtherMembersTokens('8');
    return { accessToken: 'late', refreshToken: 'late' };
  });
  await expect(managerOf('Fitbit').getData(since)).rejects.toThrow('has gone');
  expect(await secureStore.read('fitbit')).toBeNull();
});

describe.each([
  ['Fitbit', 'fitbit', 'list.json', false],
  ['Google Fit', 'google', '/sessions', true],
] as const)('%s', (name, entry, workouts, keepsRefreshToken) => {
  const manager = managerOf(name);
  beforeEach(() => signInAtTracker(entry, { isExpired: true }));

  test('renews an expired token, and counts the steps of each day', async () => {
    await manager.getData(since);
    const { refreshToken } = JSON.parse(String(await secureStore.read(entry)));
    expect(refreshToken === 'refresh').toBe(keepsRefreshToken);

    const yesterday = dayjs().subtract(1, 'day');
    const days = await manager.fetchSteps({ lastSyncedDateUTC: yesterday.hour(22).toISOString() });
    expect(days).toMatchObject(
      [yesterday, dayjs()].map((day) => ({
        plannedDate: day.format('YYYY-MM-DD'),
        activitySource: 3,
        activityMetadata: { steps: expect.any(Number) },
      })),
    );
  });

  test.each([
    ['refuses the renewal', '/oauth2/token', { status: 400, body: { error: 'invalid_grant' } }, true],
    ['refuses the new token, too', workouts, { status: 401, body: {} }, true],
    ['is down for the renewal', '/oauth2/token', { status: 503 }, false],
    ['can’t be reached for the renewal', '/oauth2/token', 'offline', false],
  ] as const)('%s', async (_what, call, reply, isAccessLost) => {
    club.answer(call, reply);
    const failure = await manager.getData(since).catch((error) => error.message);
    expect(failure).toEqual(isAccessLost ? 'Unauthorized' : expect.stringMatching(/OAuth|Network/));
    expect(club.requests('/oauth2/token')).toHaveLength(1);
  });

  test('an error in place of the workouts is not taken for none', async () => {
    club.answer(workouts, { status: 500, body: { error: { message: 'Backend error' } } });
    await expect(manager.getData(since)).rejects.toThrow('answered 500');
  });

  test('can be disconnected when access was taken back already, but not while it is down', async () => {
    await manager.disconnect();
    expect(club.state.trackers.grants).toEqual([]);
    await expect(manager.disconnect()).resolves.toBeUndefined();
    club.answer('/oauth2/revoke', { status: 503 });
    await expect(manager.disconnect()).rejects.toThrow('OAuth');
  });
});

test.each([
  ['Fitbit', 'fitbit', { summary: { steps: 'many' } }],
  [
    'Google Fit',
    'google',
    { bucket: [{ startTimeMillis: 0, dataset: [{ point: [{ value: [{ intVal: 'many' }] }] }] }] },
  ],
] as const)('steps of %s that can’t be read are not taken for none', async (name, entry, body) => {
  await signInAtTracker(entry);
  club.answer(entry === 'google' ? 'dataset:aggregate' : '/activities/date/', { body });
  await expect(managerOf(name).fetchSteps({ lastSyncedDateUTC: since.lastSyncedDateUTC })).rejects.toThrow(
    'number',
  );
});

test.each([
  [{ name: 'EVENING stroll', activityName: 'x', activityType: 7 }, 'Walking'],
  [{ name: 'Canal path', activityType: 7 }, 'Walking'],
  [{ name: 'Canal path', activityName: 'x', activityType: 7 }, 'Canal path'],
  [{ activityType: 72 }, 'Other'],
  [{}, 'Other'],
])('the session %j is called %s', (session, name) => expect(nameOfSession(session)).toBe(name));

test.each([
  ['Error Domain=com.apple.healthkit Code=6', true],
  ['Error Domain=com.apple.healthkit Code=5', false],
])('Apple Health answering "%s" is still connected: %s', async (message, isConnected) => {
  jest.mocked(healthStore.hasAskedForAccess).mockRejectedValue(new Error(message));
  expect(await managerOf('Apple Health').hasActiveConnection()).toBe(isConnected);
});
