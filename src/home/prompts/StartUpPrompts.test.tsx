/*
 * Checks that a late answer to the resend request doesn't close the smart prompt, which has
 * meanwhile taken the e-mail prompt's place.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { club, openAppAs, settle } from '@tests/harness';
import { Platform } from 'react-native';
import { getProfile } from '@/auth/profile/profileActions';
import { StartUpPrompts } from './StartUpPrompts';
import { updateSmartPromptTriggers } from './smartPromptTriggers';

jest.mock('./smartPromptTriggers');

test('the late answer to an e-mail sent again leaves the next prompt open', async () => {
  // Jest's modals never say that they have gone; on Android the app finds out by itself.
  jest.replaceProperty(Platform, 'OS', 'android');
  // Makes the smart prompt due whatever the install date and the visits.
  jest.mocked(updateSmartPromptTriggers).mockResolvedValue(true);
  const app = await openAppAs('unconfirmed.email@example.org');
  // Without a loaded profile the smart check ends the chain and the second prompt would never
  // come.
  await app.store.dispatch(getProfile(true));
  await app.showScreen(StartUpPrompts, { isHeld: false });
  // Holds the answer back until `arrive` is called, after the second prompt is up.
  const arrive = club.delayOnce('POST /accounts/');
  fireEvent.press(await screen.findByTestId('ResendEmailButton'));
  fireEvent.press(screen.getByTestId('DoItLaterButton'));
  const question = await screen.findByText('How are you finding the app?');
  await arrive();
  await settle();
  expect(question).toBeOnTheScreen();
});
