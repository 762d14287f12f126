import { act, fireEvent, screen } from '@testing-library/react-native';
import { club, holdTime, openAppAs, settle } from '@tests/harness';
import { navigation as layer } from '@/navigation/layer';
import { getTrackingStatus } from '@/platform/consent/tracking';
import { showInAppBrowser } from '@/platform/system/externalLinks';
import { DeleteAccountRoutesContainer } from './DeleteAccountRoutesContainer';
import type { DeleteAccountRouteId } from './reasons';

const follow = async (routeId: DeleteAccountRouteId) => {
  const app = await openAppAs('online');
  const shown = await app.showScreen(DeleteAccountRoutesContainer, { routeId });
  fireEvent.press(screen.getByTestId('DeleteAccount'));
  await settle();
  return { ...app, ...shown };
};

/** Its "Yes" takes no press at first. */
const openQuestion = async () => {
  const app = await follow(6);
  await act(() => new Promise((resolve) => setTimeout(resolve, 650)));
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
    const { navigation } = await openQuestion();
    club.answer('DELETE /account-delete-request', reply);
    fireEvent.press(screen.getByTestId('ConfirmDeleteAccount'));
    await settle();
    expect(screen.getByText(/couldn’t confirm your request/)).toBeTruthy();
    expect(navigation.goToPage).not.toHaveBeenCalled();

    fireEvent.press(screen.getByText(/please don't delete/));
    await act(() => new Promise((resolve) => setTimeout(resolve, 650)));
    fireEvent.press(screen.getByTestId('DeleteAccount'));
    expect(screen.getByTestId('ConfirmDeleteAccount')).toBeTruthy();
    expect(screen.queryByText(/couldn’t confirm your request/)).toBeNull();
  },
);

test.each([
  ['refused while she stays', { status: 500 }, false, 'deleteAccount.confirmDeleteModal.failed', 0, 0],
  ['refused after she has left', { status: 500 }, true, 'deleteAccount.confirmDeleteModal.failed', 0, 0],
  ['taken while she stays', { status: 204 }, false, '', 1, 0],
  ['taken after she has left', { status: 204 }, true, '', 0, 1],
] as const)(
  'an overdue deletion can be turned away from; %s, it is told',
  async (_, reply, leaves, ...told) => {
    const { store, navigation, unmount, showScreen } = await openQuestion();
    const confirmation = jest.spyOn(layer, 'showModal').mockResolvedValue(undefined);
    const answer = club.holdOnce('DELETE /account-delete-request');
    const pass = holdTime();
    fireEvent.press(screen.getByTestId('ConfirmDeleteAccount'));
    const turnAway = () => fireEvent.press(screen.getByText(/please don't delete/));
    turnAway();
    pass(10_000);
    turnAway();
    expect(screen.queryByTestId('ConfirmDeleteAccount')).toBeNull();

    if (leaves) {
      unmount();
      await showScreen(DeleteAccountRoutesContainer, { routeId: 6 });
      fireEvent.press(screen.getByTestId('DeleteAccount'));
      pass(650);
      fireEvent.press(screen.getByTestId('ConfirmDeleteAccount'));
    }
    answer(reply);
    await settle();
    expect(club.calls('DELETE /account-delete-request')).toHaveLength(1);
    expect(screen.queryByTestId('ConfirmDeleteAccount')).toBeNull();
    const { localeId } = store.getState().plannerNative.bannerInfo;
    expect([localeId, navigation.goToPage.mock.calls.length, confirmation.mock.calls.length]).toEqual(told);
  },
);
