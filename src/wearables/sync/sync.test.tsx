import { act } from '@testing-library/react-native';
import { club, type Member, openAppAs, settle, type TestApp } from '@tests/harness';
import { signInAtTracker } from '@tests/trackers';
import { setActivityImportId } from '@/activity/activityImports';
import { getActivityGoals } from '@/activity/goals/plannerActivityAwardsActions';
import { today } from '@/common/diary/dates';
import { dayjs } from '@/platform/dates';
import { createHubConnection } from '@/platform/hubConnection';
import { secureStore } from '@/platform/storage/secureStore';
import { SHOW_BANNER } from '@/ui/banner/bannerActions';
import { loadWearables } from '../loadWearables';
import type { ImportedActivity, WearableDevice } from '../records';
import { getStoredValue, setStoredValue } from '../storedValues';
import { createWearableDevice, setWearableDetails } from '../wearableDeviceActions';
import { syncActivities } from './syncActivities';
import { syncWearableIfNeeded } from './syncWearableIfNeeded';
import { beginReading, confirmReading } from './syncWindow';
import { WearableSyncContainer } from './WearableSync';

jest.mock('@/platform/hubConnection');

type Handler = (...args: unknown[]) => void;

/** A hub that says what the test has it say. */
const scriptHub = () => {
  const handlers: Record<string, Handler> = {};
  const on = (name: string, handler: Handler) => void Object.assign(handlers, { [name]: handler });
  const hub = {
    start: jest.fn(async () => {}),
    stop: jest.fn(async () => handlers.close?.()),
    invoke: jest.fn(async () => {}),
    on,
    onclose: (handler: Handler) => on('close', handler),
    onreconnected: (handler: Handler) => on('reconnected', handler),
    async say(name: string, ...args: unknown[]) {
      act(() => handlers[name]?.('import', ...args));
      await settle();
    },
  };
  jest
    .mocked(createHubConnection)
    .mockReset()
    .mockResolvedValue(hub as never);
  return hub;
};

const changeDevice = ({ store }: TestApp, changes: Partial<WearableDevice>) =>
  store.dispatch(
    setWearableDetails({ ...(store.getState().wearables.connectedDevice as WearableDevice), ...changes }),
  );

/** With a Fitbit that has synced before, and has one hike to tell of. */
const connected = async (member: Member = 'group') => {
  const app = await openAppAs(member);
  await app.store.dispatch(loadWearables());
  await signInAtTracker('fitbit');
  await app.store.dispatch(createWearableDevice('Fitbit'));
  const lastSyncedDateUTC = dayjs().subtract(3, 'hour').toISOString();
  Object.assign(club.state.activity.devices[0] ?? {}, { lastSyncedDateUTC });
  changeDevice(app, { lastSyncedDateUTC });
  club.state.trackers.workouts = [{ id: 1, name: 'Hike', start: Date.now() - 2000, end: Date.now() - 1000 }];
  club.forgetRequests();
  const sync = async () => {
    await act(() => app.store.dispatch(syncActivities()));
    await settle();
  };
  return { ...app, sync };
};

const sentActivities = () =>
  club
    .requests('POST /activity/v2/activity-imports')
    .map(({ body }) => (body as { activities: ImportedActivity[] }).activities);
const sentWorkouts = () => sentActivities().map((sent) => sent.filter((each) => each.activitySource === 2));
const sentSteps = () =>
  sentActivities()
    .flat()
    .filter((each) => each.activitySource === 3);
const counts = () => sentWorkouts().map(({ length }) => length);
const banners = ({ actions }: TestApp) =>
  actions
    .filter(({ type }) => type === SHOW_BANNER)
    .map(({ payload }) => (payload as { localeId: string }).localeId);
const importId = ({ store }: TestApp) => store.getState().activityImports.activityImportId;

const [DONE, FAILED] = ['plannerBanner.syncComplete', 'plannerBanner.syncFailed'];
const [EARLY, MIDDLE, LATE] = ['2026-01-01T08:00:00Z', '2026-01-02T08:00:00Z', '2026-01-03T08:00:00Z'];

test.each([
  ['a new device', undefined, EARLY, LATE, dayjs().startOf('day').toISOString()],
  ['a workout since connecting', LATE, EARLY, MIDDLE, MIDDLE],
  ['a workout of an earlier connection', LATE, MIDDLE, EARLY, MIDDLE],
  ['a phone that has never synced', LATE, undefined, MIDDLE, LATE],
])('where the reading begins after %s', async (_what, lastSynced, initialTime, lastActivity, start) => {
  if (initialTime) await setStoredValue('7-initialConnectionSyncTime', initialTime);
  await setStoredValue('7-lastActivity', lastActivity);
  expect(await beginReading('7', lastSynced)).toBe(start);
});

describe('a sync', () => {
  test('that is asked for twice sends one import, and none while that is awaited', async () => {
    const app = await connected();
    await Promise.all([app.store.dispatch(syncActivities()), app.store.dispatch(syncActivities())]);
    expect(await app.store.dispatch(syncActivities())).toBeNull();
    expect(counts()).toEqual([1]);
  });

  test.each([
    ['a refused import', 'activity-imports', { status: 200, body: { data: { id: '1' } } }, [1, 1], [FAILED]],
    ['steps that can’t be read', '/activities/date/', 'offline', [1], []],
  ] as const)(
    'after %s sends the workout again, as the first activity',
    async (_what, call, reply, sent, told) => {
      const app = await connected('first.weigh.in@example.org');
      const award = () => app.store.getState().plannerNative.hasCompletedWearablesAward;
      club.answerOnce(call, reply);
      await app.sync();
      expect([banners(app), importId(app), award()]).toEqual([told, null, 'NoAwardGiven']);

      await app.sync();
      expect(counts()).toEqual(sent);
      expect(sentWorkouts().at(-1)).toMatchObject([{ isNewActivity: true, profileId: app.memberId }]);
      expect(award()).toBe('MovessaMoverAward');
    },
  );

  test.each([
    ['the workouts', 'list.json', false],
    ['the steps', '/activities/date/', false],
    ['a new token', '/oauth2/token', true],
  ])('that never gets %s ends, and the next one is sent', async (_what, call, isExpired) => {
    const app = await connected();
    if (isExpired) club.answerOnce('list.json', { status: 401 });
    club.answerOnce(call, 'hangs');
    jest.useFakeTimers();
    const hanging = app.store.dispatch(syncActivities());
    await settle();
    expect(club.requests(call)).toHaveLength(1);
    jest.advanceTimersByTime(30_000);
    expect(await hanging).toBeNull();

    await app.sync();
    expect(counts()).toEqual([1]);
  });

  test('whose import gets no answer ends, and is sent again', async () => {
    const app = await connected();
    club.answerOnce('POST /activity/v2/activity-imports', 'hangs');
    jest.useFakeTimers();
    const hanging = app.store.dispatch(syncActivities());
    await settle();
    jest.advanceTimersByTime(30_000);
    await hanging;
    expect([banners(app), importId(app)]).toEqual([[FAILED], null]);
    await app.sync();
    expect(counts()).toEqual([1, 1]);
  });

  test.each([
    ['an import whose end was never heard', async () => {}],
    [
      'an earlier connection',
      async ({ store, memberId }: Awaited<ReturnType<typeof connected>>) => {
        await confirmReading(memberId);
        await store.dispatch(createWearableDevice('Fitbit'));
      },
    ],
  ])('leaves out the workouts of %s, or sends nothing while it can’t tell', async (_what, arrange) => {
    const app = await connected();
    const yesterday = dayjs().subtract(1, 'day').valueOf();
    club.state.trackers.workouts.unshift({ id: 2, name: 'Tennis', start: yesterday, end: yesterday + 1000 });
    await setStoredValue(
      `${app.memberId}-initialConnectionSyncTime`,
      dayjs().subtract(2, 'day').toISOString(),
    );
    await app.sync();
    club.state.clock.aheadMs += 1000;
    app.store.dispatch(setActivityImportId(null));
    await arrange(app);

    club.answerOnce('GET /activity/v1/activities', { status: 500 });
    await app.sync();
    expect(counts()).toEqual([2]);
    await app.sync();
    expect(counts()).toEqual([2, 0]);
  });

  test.each([
    ['fitbit', 'Fitbit', 0, 8],
    ['google', 'Google Fit', 0, 8],
    ['google', 'Google Fit', 100, 85],
  ] as const)(
    'of %s brings the steps, however long ago the last workout was',
    async (entry, deviceName, daysAway, days) => {
      const app = await connected();
      await signInAtTracker(entry);
      const lastSyncedDateUTC = dayjs().startOf('day').subtract(daysAway, 'day').toISOString();
      changeDevice(app, { deviceName, lastSyncedDateUTC });
      const connectedSince = dayjs().subtract(200, 'day').toISOString();
      await setStoredValue(`${app.memberId}-initialConnectionSyncTime`, connectedSince);
      await app.sync();
      expect(sentSteps()).toHaveLength(days);
      expect(sentSteps().at(-1)).toMatchObject({ plannedDate: today(), activityMetadata: { steps: 8000 } });
    },
  );

  test('reads from the last one on, which may be told without its zone', async () => {
    const app = await connected();
    changeDevice(app, { lastSyncedDateUTC: '2026-06-16T23:00:00' });
    await app.sync();
    const start = await getStoredValue(`${app.memberId}-initialConnectionSyncTime`);
    expect(start).toBe('2026-06-16T23:00:00.000Z');
  });

  test('removes a tracker that no longer lets the app in, at the next try if the first gets no answer', async () => {
    const app = await connected();
    club.state.trackers.grants = [];
    club.answerOnce('DELETE /wearable-devices', 'hangs');
    jest.useFakeTimers();
    const hanging = expect(app.store.dispatch(syncActivities())).rejects.toThrow('No answer');
    await settle();
    jest.advanceTimersByTime(30_000);
    await hanging;
    await app.sync();
    expect([club.state.activity.devices, counts()]).toEqual([[], []]);
  });

  test('reads nothing for a member outside the trial', async () => {
    await (await connected('week.finished@example.org')).sync();
    expect(club.calls()).toEqual([]);
  });
});

test.each([
  ['synced in an earlier hour', dayjs().startOf('hour').subtract(1, 'second'), true, ['POST']],
  ['synced in this hour', dayjs().add(5, 'minute'), true, []],
  ['that has never synced', undefined, true, []],
  ['without tokens on this phone', undefined, false, ['DELETE']],
])('on a return to the app, a tracker %s', async (_what, lastSynced, hasTokens, writes) => {
  const app = await connected();
  changeDevice(app, { lastSyncedDateUTC: lastSynced?.toISOString() });
  if (!hasTokens) await secureStore.remove('fitbit');
  await app.store.dispatch(syncWearableIfNeeded());
  expect(club.calls('/activity/').map((call) => call.split(' ')[0])).toEqual(writes);
});

describe('following an import', () => {
  const following = async (member?: Member) => {
    const hub = scriptHub();
    const app = await connected(member);
    const shown = app.render(<WearableSyncContainer />);
    return { app, hub, shown };
  };

  test.each([
    [['notify', true], [DONE], true, 0],
    [['OnRegistered', false, { status: 2 }], [DONE], true, 0],
    [['notify', false, 'broken'], [FAILED], false, 1],
    [['OnRegistered', false, { status: 2, error: 'broken' }], [FAILED], true, 1],
    [['notify', false], [], false, 1],
    [['close'], [], false, 1],
  ] as const)('that ends with %j', async ([name, ...args], told, isDeviceRead, sentAgain) => {
    const { app, hub } = await following();
    club.state.activity.importFate = 'wait';
    await app.sync();
    expect(hub.invoke).toHaveBeenCalledWith('Register', club.state.activity.imports[0]?.id);
    await hub.say('OnRegistered', false, { status: 1 });
    expect(importId(app)).not.toBeNull();

    await hub.say(name, ...args);
    expect([banners(app), importId(app)]).toEqual([told, null]);
    expect(club.calls('GET /activity/v1/wearable-devices').length > 0).toBe(isDeviceRead);
    await app.sync();
    expect(counts()).toEqual([1, sentAgain]);
  });

  test('hands the entry award to the day screen', async () => {
    const { app, hub } = await following('first.weigh.in@example.org');
    await app.sync();
    await hub.say('notify', true);
    expect(app.store.getState().plannerNative).toMatchObject({
      hasAnyCompletedActivityAwards: 'MovessaMoverAward',
      hasCompletedWearablesAward: 'NoAwardGiven',
    });
  });

  test('that fails leaves no entry award for a later one to hand on', async () => {
    const { app, hub } = await following('first.weigh.in@example.org');
    await app.sync();
    await hub.say('notify', false, 'broken');
    expect(app.store.getState().plannerNative.hasCompletedWearablesAward).toBe('NoAwardGiven');
  });

  test.each([[['notify', true]], [['close']]] as const)(
    'hands on the goal that it has won, after %j',
    async ([name, ...args]) => {
      const { app, hub } = await following('award.nearly.gold@example.org');
      await app.store.dispatch(getActivityGoals());
      await app.sync();
      // As long as the half hour that gold lacks, whatever the time of day.
      const workout = club.state.activity.imports[0]?.entries.at(-1);
      Object.assign(workout ?? {}, { duration: 'PT30M', plannedDate: new Date().toISOString().slice(0, 10) });
      club.state.clock.aheadMs += 1000;
      await hub.say(name, ...args);
      expect(app.store.getState().plannerNative.hasAnyCompletedActivityAwards).toBe('MovessaAward');
    },
  );

  test.each(['start', 'invoke', 'silence'] as const)(
    'frees the sync when the hub fails by %s',
    async (failing) => {
      const { app, hub } = await following();
      jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
      if (failing !== 'silence') hub[failing].mockRejectedValue(new Error('No hub'));
      await app.sync();
      if (failing === 'silence') act(() => jest.advanceTimersByTime(120_000));
      await settle();
      expect([banners(app), importId(app)]).toEqual([[FAILED], null]);
    },
  );

  test('frees the sync, and reads the day, when a reading before that gets no answer', async () => {
    const { app, hub } = await following();
    jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
    await app.sync();
    club.answer('GET /activity/v1/wearable-devices', 'hangs');
    club.forgetRequests();
    await hub.say('notify', true);
    act(() => jest.advanceTimersByTime(10_000));
    await settle();
    expect([importId(app), club.calls('GET /activity/v1/activities').length]).toEqual([null, 1]);
  });

  test('goes on when the member comes back from another app', async () => {
    const { app, hub } = await following();
    jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
    await app.sync();
    // Timers stand still meanwhile, and are all due at the return.
    jest.setSystemTime(Date.now() + 600_000);
    act(() => jest.advanceTimersByTime(120_000));
    await settle();
    expect(banners(app)).toEqual([]);
    await hub.say('OnRegistered', false, { status: 2 });
    expect(banners(app)).toEqual([DONE]);
  });

  test('ends with the home screen, and what comes late is ignored', async () => {
    const { app, hub, shown } = await following();
    await app.sync();
    shown.unmount();
    await hub.say('notify', true);
    expect(hub.stop).toHaveBeenCalled();
    expect(banners(app)).toEqual([]);
  });

  test.each([
    ['Loading', null, 0],
    ['saved', 'saved', 1],
  ])('of an earlier run: %s', async (saved, left, registrations) => {
    const hub = scriptHub();
    const app = await openAppAs('group');
    app.store.dispatch(setActivityImportId(saved));
    app.render(<WearableSyncContainer />);
    await settle();
    expect([importId(app), hub.invoke.mock.calls.length]).toEqual([left, registrations]);
  });
});
