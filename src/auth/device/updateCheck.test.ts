import { club, openAppAs, phone } from '@tests/harness';
import { Linking } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { isAlertOpen } from '@/platform/system/systemAlert';
import { checkForUpdate } from './updateCheck';

test.each([
  ['an obsolete version', { isObsolete: true, storeIdForUpdate: 'next' }, ['next'], 0],
  ['an obsolete version without a successor', { isObsolete: true, isUpdateRecommended: true }, ['id'], 0],
  ['a version that may still be used', { isSupported: true, isUpdateRecommended: true }, [], 1],
  ['the latest version', { isSupported: true, currentVersion: '1.0.0' }, [], 0],
])('%s', async (_, data, opened, alerts) => {
  const { store } = await openAppAs('group');
  const open = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(undefined);
  club.answer('GET /api-clients', { body: { data } });
  await store.dispatch(checkForUpdate(getMessage));
  expect(open.mock.calls).toEqual(opened.map((id) => [expect.stringContaining(id)]));
  expect(JSON.stringify(open.mock.calls)).not.toContain('undefined');
  expect(phone.alerts()).toHaveLength(alerts);

  jest.mocked(isAlertOpen).mockReturnValue(true);
  await store.dispatch(checkForUpdate(getMessage));
  expect(phone.alerts()).toHaveLength(alerts);
});
