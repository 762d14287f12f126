/*
 * Checks what checkForUpdate does with each kind of answer: open the store, show an alert or do
 * nothing. The second table repeats this with an alert already open, where the platform decides
 * the outcome.
 */
import { club, openAppAs, phone } from '@tests/harness';
import { Linking } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { isAndroid } from '@/platform/system/platformFlags';
import { isAlertOpen } from '@/platform/system/systemAlert';
import { checkForUpdate } from './updateCheck';

// Each row gives the answer's data, a text expected in each opened store address, and the number
// of alerts. An obsolete version goes to the store without an alert, even when an update is
// recommended as well.
test.each([
  ['an obsolete version', { isObsolete: true, storeIdForUpdate: 'next' }, ['next'], 0],
  ['an obsolete version without a successor', { isObsolete: true, isUpdateRecommended: true }, ['id'], 0],
  ['a version that may still be used', { isSupported: true, isUpdateRecommended: true }, [], 1],
  ['a version that may no longer be used', { isUpdateRecommended: true }, [], 1],
  ['the latest version', { isSupported: true, currentVersion: '1.0.0' }, [], 0],
])('%s', async (_, data, opened, alerts) => {
  const { store } = await openAppAs('group');
  // Spying again on the same method returns the same spy, so calls from earlier rows are cleared.
  const open = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(undefined);
  club.answer('GET /api-clients', { body: { data } });
  await store.dispatch(checkForUpdate(getMessage));
  expect(open.mock.calls).toEqual(opened.map((id) => [expect.stringContaining(id)]));
  // A missing successor id must not end up as text in the address.
  expect(JSON.stringify(open.mock.calls)).not.toContain('undefined');
  expect(phone.alerts()).toHaveLength(alerts);
});

test.each([
  ['recommended', true, 0],
  ['required', false, isAndroid ? 1 : 0],
])(
  'a %s update is told over an open alert only if it is urgent and takes its place',
  async (_, isSupported, alerts) => {
    const { store } = await openAppAs('group');
    jest.mocked(isAlertOpen).mockReturnValue(true);
    club.answer('GET /api-clients', { body: { data: { isSupported, isUpdateRecommended: true } } });
    await store.dispatch(checkForUpdate(getMessage));
    expect(phone.alerts()).toHaveLength(alerts);
  },
);
