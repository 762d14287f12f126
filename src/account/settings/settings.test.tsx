import { fireEvent, screen } from '@testing-library/react-native';
import { club, type Member, openAppAs, phone, settle } from '@tests/harness';
import { updateAccount } from '@/auth/account/accountActions';
import { AccessLevel, PrivacyType } from '@/auth/profile/privacy';
import { CONFIG } from '@/config/buildConfig';
import { getMessage } from '@/messages/catalogue';
import { getPermissionStatus } from '@/platform/push/push';
import { showInAppBrowser } from '@/platform/system/externalLinks';
import { SettingsContainer } from './SettingsContainer';

const sections = [
  'Community',
  'My profile',
  'My Community',
  'Restart my journey',
  'Move to online membership',
];

test.each<[Member, string[]]>([
  ['group', ['My profile', 'Restart my journey']],
  ['online', ['Community', 'My profile', 'My Community', 'Restart my journey']],
  ['no.journey@example.org', ['Restart my journey']],
  ['external.scheme@example.org', ['My profile']],
  ['can.transfer@example.org', ['My profile', 'Restart my journey', 'Move to online membership']],
])('%s is offered %j', async (member, offered) => {
  await (await openAppAs(member)).showScreen(SettingsContainer, {});
  expect(sections.filter((text) => screen.queryByText(text))).toEqual(offered);
});

test.each([
  ['TotalLossPrivacyToggle', PrivacyType.TOTAL_WEIGHT_LOSS],
  ['AwardsPrivacyToggle', PrivacyType.AWARDS],
  ['FollowsPrivacyToggle', PrivacyType.FOLLOWS],
])('%s keeps its own subject private, and no other', async (toggle, subject) => {
  const app = await openAppAs('online');
  await app.showScreen(SettingsContainer, {});
  fireEvent.press(screen.getByTestId(toggle));
  await settle();
  const settings = club.state.community.privacy[app.memberId] ?? [];
  expect(settings.filter(({ accessLevel }) => accessLevel === AccessLevel.PRIVATE)).toEqual([
    { privacySetting: subject, accessLevel: AccessLevel.PRIVATE },
  ]);
});

test('the transfer goes on at the account site', async () => {
  await (await openAppAs('can.transfer@example.org')).showScreen(SettingsContainer, {});
  fireEvent.press(screen.getByText(getMessage('settings.groupTransfer.startMyTransfer')));
  await settle();
  expect(jest.mocked(showInAppBrowser).mock.calls[0]?.[0]).toBe(
    `${CONFIG.web?.account?.host}/transfer-to-online?tracking=false`,
  );
});

test.each([
  { from: 3, tap: 'Reminders and updates', permission: 'granted', fault: undefined, held: 2, alerts: 0 },
  { from: 3, tap: 'Community', permission: 'undetermined', fault: undefined, held: 1, alerts: 0 },
  { from: 3, tap: 'Community', permission: 'denied', fault: undefined, held: 3, alerts: 1 },
  { from: 0, tap: 'Community', permission: 'denied', fault: undefined, held: 2, alerts: 0 },
  { from: 0, tap: 'Community', permission: 'granted', fault: 'PATCH /accounts', held: 0, alerts: 0 },
  { from: 0, tap: 'Community', permission: 'granted', fault: 'GET /accounts', held: 2, alerts: 0 },
] as const)(
  'the push switches show what the service holds: %j',
  async ({ from, tap, permission, fault, held, alerts }) => {
    const app = await openAppAs('online');
    await app.store.dispatch(updateAccount({ pushOptOut: from }));
    await app.showScreen(SettingsContainer, {});
    jest.mocked(getPermissionStatus).mockResolvedValue(permission);
    if (fault) club.answer(fault, { status: 500 });

    fireEvent.press(screen.getByLabelText(tap));
    await settle();
    expect(club.state.account.accounts[app.memberId]?.pushOptOut).toBe(held);
    const isOn = (name: string) => screen.queryByRole('switch', { name, selected: true }) !== null;
    expect([isOn('Reminders and updates'), isOn('Community')]).toEqual([(held & 1) === 0, (held & 2) === 0]);
    expect(phone.alerts()).toHaveLength(alerts);
    expect(app.actions.some(({ type }) => type.endsWith('SHOW_BANNER'))).toBe(fault === 'PATCH /accounts');
  },
);
