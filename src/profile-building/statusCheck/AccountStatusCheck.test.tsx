import { fireEvent, screen } from '@testing-library/react-native';
import { club, holdTime, openAppAs, settle } from '@tests/harness';
import { AccountStatusCheckContainer } from './AccountStatusCheckContainer';

test('saved answers that don’t come can be asked for again, each time with patience', async () => {
  const app = await openAppAs('newGroup');
  const pass = holdTime();
  club.answer('GET /incompleteprofiles', 'hangs');
  await app.showScreen(AccountStatusCheckContainer, {});
  const retry = () => screen.queryByText('Try again');
  pass(10_000);
  fireEvent.press(retry() as never);
  expect(retry()).toBeNull();
  pass(10_000);
  club.heal();
  fireEvent.press(retry() as never);
  await settle();
  fireEvent.press(screen.getByTestId('ContinueToBuildProfileButton'));
  expect(app.navigation.showModal).toHaveBeenCalledTimes(1);
});
