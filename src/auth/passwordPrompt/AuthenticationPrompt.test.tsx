import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { club, credentialsOf, GRANT, grantOf, openApp, phone, type Reply, settle } from '@tests/harness';
import { testIds } from '@/ui/testIds';
import { AuthenticationPrompt } from './AuthenticationPrompt';

const refusal = (error_description: string): Reply => ({ status: 400, body: { error_description } });

const open = () => {
  const session = openApp();
  const onAuth = jest.fn();
  const { navigation } = session.render(
    <AuthenticationPrompt onAuth={onAuth} pageName="Delete account" email="group.member@example.org" />,
  );
  const enter = (password: string, reply?: Reply) => {
    if (reply) club.answer(GRANT, reply);
    fireEvent.changeText(screen.getByTestId(testIds.PASSWORD_FIELD), password);
    fireEvent(screen.getByTestId(testIds.PASSWORD_FIELD), 'submitEditing');
  };
  return { ...session, onAuth, dismissModal: navigation.dismissModal, enter };
};

it.each<[string, string, Reply | undefined, string]>([
  ['blanks', '  ', undefined, 'Please enter your password'],
  ['a wrong password', 'x', refusal('invalid_username_or_password'), 'Invalid password'],
  ['a server at fault', 'x', { status: 500 }, 'Oops, something went wrong, please try again later.'],
])('says why after %s, and lets nobody on', async (_case, password, reply, text) => {
  const { enter, onAuth } = open();
  enter(password, reply);
  await screen.findByText(text);
  expect(onAuth).not.toHaveBeenCalled();
});

it('goes on once after the right password, not after somebody else’s renewal', async () => {
  const { helper, enter, onAuth, dismissModal } = open();
  enter('wrong', refusal('invalid_username_or_password'));
  helper.emit('loginSuccess');
  await screen.findByText('Invalid password');
  expect(onAuth).not.toHaveBeenCalled();
  club.heal();
  enter(credentialsOf('group').password);
  await settle();
  expect(onAuth).toHaveBeenCalledTimes(1);
  expect(dismissModal).toHaveBeenCalledTimes(1);
});

it('explains a wrong clock in an alert', async () => {
  club.answerAll(grantOf({ iat: 1 }));
  open().enter('x');
  const title = 'To use our app you need to set your device clock correctly';
  await waitFor(() => expect(phone.alerts()[0]?.title).toBe(title));
});
