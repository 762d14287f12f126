import { fireEvent, screen } from '@testing-library/react-native';
import { club, openAppAs, settle } from '@tests/harness';
import { getTrackingStatus } from '@/platform/consent/tracking';
import { showInAppBrowser } from '@/platform/system/externalLinks';
import { DeleteAccountRoutesContainer } from './DeleteAccountRoutesContainer';
import type { DeleteAccountRouteId } from './reasons';

const follow = async (routeId: DeleteAccountRouteId) => {
  const app = await openAppAs('online');
  await app.showScreen(DeleteAccountRoutesContainer, { routeId });
  fireEvent.press(screen.getByTestId('DeleteAccount'));
  await settle();
  return app;
};

test('the password is reset on the web site, untracked when the consent can’t be read', async () => {
  jest.mocked(getTrackingStatus).mockRejectedValue(new Error('No answer'));
  await follow(0);
  expect(showInAppBrowser).toHaveBeenCalledWith(expect.stringMatching(/\/forgot-password\?tracking=false$/));
});

test('a fresh start leads to the wizard', async () => {
  const { navigation } = await follow(2);
  expect(navigation.goToPage).toHaveBeenCalledWith('hv.restart_journey', {
    passProps: { hasJourney: true, isOnlineMember: true },
  });
});

test.each([[{ status: 200 }], [{ status: 403 }], ['lost' as const]])(
  'a deletion answered %j is not shown as done',
  async (reply) => {
    const { navigation } = await follow(6);
    club.answer('DELETE /account-delete-request', reply);
    fireEvent.press(screen.getByTestId('ConfirmDeleteAccount'));
    await settle();
    expect(screen.getByText(/couldn’t confirm your request/)).toBeTruthy();
    expect(navigation.goToPage).not.toHaveBeenCalled();
  },
);
