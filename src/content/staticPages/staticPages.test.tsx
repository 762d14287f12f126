import { fireEvent, screen } from '@testing-library/react-native';
import { club, openApp, openAppAs, phone, settle } from '@tests/harness';
import { isGuidelinesShown } from '@/auth/session/communityGuidelinesPreference';
import { CommunityGuidelinesContainer, TermsOfUseContainer } from './StaticContentContainer';

test.each([
  ['a member', {}, 1],
  ['a member', { reloadHomeContent: false }, 0],
  ['a visitor', {}, 0],
])('%s who leaves a page opened with %j asks for the home page %i times', async (who, props, times) => {
  const app = await (who === 'a member' ? openAppAs('group') : openApp());
  await app.showScreen(TermsOfUseContainer, props);
  expect(screen.getByText('Your membership')).toBeTruthy();

  await fireEvent.press(screen.getByTestId('PageHeaderBackButton'));
  await settle();
  expect(app.navigation.goBack).toHaveBeenCalledTimes(1);
  expect(club.requests('GET /pages/home')).toHaveLength(times);
});

test('guidelines that fail in a modal count as shown, say so and close it', async () => {
  const app = await openAppAs('online');
  club.answerOnce('GET /pages/community-guidelines', { status: 500 });
  await app.showScreen(CommunityGuidelinesContainer, { isModal: true });
  phone.alerts()[0]?.buttons[0]?.onPress?.();
  expect(app.navigation.dismissModal).toHaveBeenCalledTimes(1);
  expect(await isGuidelinesShown()).toBe(true);
});
