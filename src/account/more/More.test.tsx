import { fireEvent, screen } from '@testing-library/react-native';
import { club, openAppAs, settle } from '@tests/harness';
import { today } from '@/common/diary/dates';
import { updateActiveDate } from '@/common/diary/plannerActions';
import { isiOS } from '@/platform/system/platformFlags';
import { MoreContainer } from './MoreContainer';
import { moreRows } from './moreRows';

const onlineOnly = ['Online member events', 'Success stories', 'Community guidelines'];

test.each([
  ['group', 16, []],
  ['online', 19, onlineOnly],
] as const)('the %s member has %d rows, and on iOS the shop', async (member, count, own) => {
  await (await openAppAs(member)).showScreen(MoreContainer, {});
  expect(screen.getAllByRole('button')).toHaveLength(isiOS ? count + 1 : count);
  expect(onlineOnly.filter((label) => screen.queryByText(label))).toEqual(own);
});

test.each([
  [undefined, 'appNavigationLinks.connectWearable'],
  ['Watch', 'appNavigationLinks.disconnectWearable'],
])('with the device %s the row reads %s', (connectedWearable, label) => {
  const rows = moreRows({ isOnlineMember: false, connectedWearable });
  expect(rows.find(({ testID }) => testID === 'WearablesButton')?.label).toBe(label);
});

test('opening the tab puts the planner back on today', async () => {
  const app = await openAppAs('group');
  app.store.dispatch(updateActiveDate('2024-03-05'));
  await app.showScreen(MoreContainer, {});
  expect(app.store.getState().planner.activePlannedDay).toBe(today());
});

test('logging out ends on the splash screen even when the token cannot be revoked', async () => {
  const app = await openAppAs('group');
  await app.showScreen(MoreContainer, {});
  club.answer('POST /revocation', { status: 500 });
  fireEvent.press(screen.getByTestId('LogoutButton'));
  await settle();
  expect(club.requests('POST /revocation')).toHaveLength(1);
  expect(app.navigation.goToSingleScreen).toHaveBeenCalledWith('hv.splashscreen');
  expect(app.store.getState().authentication.userInfo?.sub).toBeUndefined();
});
