import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { AppState } from 'react-native';
import { requestTrackingPermission } from './tracking';

jest.unmock('./tracking');
jest.mock('expo-tracking-transparency', () => ({
  isAvailable: () => true,
  requestTrackingPermissionsAsync: jest.fn(async () => ({ status: 'granted' })),
}));

test('the question waits until the app is in front', async () => {
  AppState.currentState = 'inactive';
  const answer = requestTrackingPermission();
  const [[, tell] = []] = jest.mocked(AppState.addEventListener).mock.calls;
  tell?.('background');
  await Promise.resolve();
  expect(requestTrackingPermissionsAsync).not.toHaveBeenCalled();
  tell?.('active');
  expect(await answer).toBe('authorized');
});
