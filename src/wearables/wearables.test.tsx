import { screen } from '@testing-library/react-native';
import { club, openAppAs, settle } from '@tests/harness';
import { updateActiveDate } from '@/common/diary/plannerActions';
import { dayjs } from '@/platform/dates';
import { secureStore } from '@/platform/storage/secureStore';
import { setEntity } from '@/store/entities/entityActions';
import { DayStepsContainer } from './day/DayStepsContainer';
import { dropOtherMembersTokens } from './tokenOwner';
import {
  getWearableAnnouncementSeen,
  getWearablesFeatureAccess,
  updateWearableAnnouncementSeen,
} from './wearableActions';
import {
  createWearableDevice,
  getWearableDeviceById,
  getWearableDeviceForProfile,
  setWearableDetails,
} from './wearableDeviceActions';
import { determineAllowedWearables } from './wearableSelectors';

const inDays = (days: number) => dayjs().add(days, 'day');

test('only a 204 turns a flag on', async () => {
  const { store } = await openAppAs('group');
  club.answer('wearable-fitbit', { status: 200, body: {} });
  await store.dispatch(getWearablesFeatureAccess());
  expect(determineAllowedWearables(store.getState())).toEqual(['Apple Health', 'Google Fit']);
});

test('a device is read by its id; one that can’t be read is none', async () => {
  const { store } = await openAppAs('group');
  const held = () => store.getState().wearables.connectedDevice;
  await store.dispatch(createWearableDevice('Fitbit'));
  const created = held();
  await store.dispatch(getWearableDeviceById('unknown'));
  expect(held()).toBeNull();
  await store.dispatch(getWearableDeviceById(String(created?.id)));
  expect(held()).toEqual(created);
});

test('a late answer takes away no device that was connected since', async () => {
  const { store } = await openAppAs('group');
  const arrive = club.delayOnce('GET /wearable-devices');
  const reading = store.dispatch(getWearableDeviceForProfile());
  await settle();
  await store.dispatch(createWearableDevice('Fitbit'));
  arrive();
  await reading;
  expect(store.getState().wearables.connectedDevice).toMatchObject({ deviceName: 'Fitbit' });
});

test('a dismissal brings no old device back, and holds for that member after a restart', async () => {
  const { store } = await openAppAs('group');
  store.dispatch(setWearableDetails({ id: '1', deviceName: 'Fitbit' }));
  const stored = store.dispatch(updateWearableAnnouncementSeen({ dismissedAnnouncement: true }));
  store.dispatch(setWearableDetails(null));
  await stored;
  expect(store.getState().wearables.connectedDevice).toBeNull();

  for (const [member, dismissedAnnouncement] of [
    ['group', true],
    ['online', undefined],
  ] as const) {
    const later = await openAppAs(member);
    await later.store.dispatch(getWearableAnnouncementSeen());
    expect(later.store.getState().wearables).toEqual({ connectedDevice: null, dismissedAnnouncement });
  }
});

test.each([
  ['1', 'tokens'],
  ['2', null],
])('of member 1’s tokens, member %s finds %s', async (next, found) => {
  await dropOtherMembersTokens('1');
  await secureStore.write('google', 'tokens');
  await dropOtherMembersTokens(next);
  expect(await secureStore.read('google')).toBe(found);
});

test.each([
  // Connected since, the shown day, its steps.
  [-1, 0, 8000, "Today's step count: 8,000"],
  [-1, -1, 8000, 'Total steps taken: 8,000'],
  [-1, 0, 0, 'Nothing to show right now'],
  [-1, 0, undefined, 'Nothing to show right now'],
  [-1, -2, 8000, undefined],
  [-1, 1, undefined, undefined],
  [undefined, -2, 8000, 'Total steps taken: 8,000'],
  [undefined, 0, undefined, undefined],
])('connected since day %s, day %s with %s steps shows %s', async (since, day, steps, text) => {
  const { store, render } = await openAppAs('group');
  const plannedDate = inDays(day).format('YYYY-MM-DD');
  store.dispatch(updateActiveDate(plannedDate));
  if (since) {
    const wearablesActiveSinceDateUTC = inDays(since).toISOString();
    store.dispatch(setWearableDetails({ id: '1', deviceName: 'Fitbit', wearablesActiveSinceDateUTC }));
  }
  if (steps !== undefined) {
    const entry = {
      id: '1',
      plannedDate,
      status: 1,
      duration: '',
      activitySource: 3,
      activityMetadata: { steps },
    };
    store.dispatch(setEntity('plannerActivity', '1', entry));
  }
  render(<DayStepsContainer />);
  expect(screen.queryByText(/step|Nothing/)?.props.children).toBe(text);
});
