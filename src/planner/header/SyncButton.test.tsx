/*
 * Checks that three quick presses on the sync button end in at most one sync, for each combination
 * of being connected and syncing.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInScreen } from '@tests/harness';
import { showNoNetworkOverlay } from '@/ui/network/showNoNetworkOverlay';
import { SyncButton } from './SyncButton';

jest.mock('@/ui/network/showNoNetworkOverlay');

test.each([
  { isConnected: true, isSyncing: false, text: 'Sync', syncs: 1, isToldOffline: false },
  { isConnected: false, isSyncing: false, text: 'Sync', syncs: 0, isToldOffline: true },
  { isConnected: true, isSyncing: true, text: 'Syncing', syncs: 0, isToldOffline: false },
  { isConnected: false, isSyncing: true, text: 'Sync', syncs: 0, isToldOffline: false },
])('three quick taps: %j', ({ text, syncs, isToldOffline, ...props }) => {
  jest.useFakeTimers();
  const overlay = jest.mocked(showNoNetworkOverlay).mockClear();
  const syncActivities = jest.fn();
  renderInScreen(<SyncButton {...props} syncActivities={syncActivities} />);
  // Pauses of 400 ms stay under the button's 500 ms wait, so the next tap cancels the timer before
  // it; the last pause lets the third one fire.
  for (const pause of [400, 400, 500]) {
    fireEvent.press(screen.getByText(text));
    act(() => jest.advanceTimersByTime(pause));
  }
  // The overlay is compared as shown or not, since each offline tap calls it.
  expect([syncActivities.mock.calls.length, overlay.mock.calls.length > 0]).toEqual([syncs, isToldOffline]);
});
