import { screen } from '@testing-library/react-native';
import { openAppAs } from '@tests/harness';
import { CONFIG } from '@/config/buildConfig';
import { openInAppBrowser } from '@/navigation/links/inAppBrowser';
import { Quiz } from './Quiz';

jest.mock('@/navigation/links/inAppBrowser');

const host = CONFIG.quiz?.host ?? '';
const { origin } = new URL(host);

test.each([
  [`${host}/a/1001?question=2`, true, 'stays'],
  ['https://pictures.example/frame', false, 'stays'],
  ['https://elsewhere.example/', true, 'opens in the browser'],
  [`${origin}@elsewhere.example/`, true, 'opens in the browser'],
  ['intent://scan/#Intent;end', true, 'is refused'],
  ['file:///etc/hosts', true, 'is refused'],
])('a quiz’s link to %s (whole page: %s) %s', async (url, isTopFrame, outcome) => {
  jest.mocked(openInAppBrowser).mockClear();
  const app = await openAppAs('group');
  await app.showScreen(Quiz, { content: { riddleId: 1001 } });
  const { source, onShouldStartLoadWithRequest } = screen.getByLabelText('Take the quiz').props;

  expect(source.uri).toBe(`${host}/a/1001`);
  expect(onShouldStartLoadWithRequest({ url, isTopFrame })).toBe(outcome === 'stays');
  expect(jest.mocked(openInAppBrowser).mock.calls).toEqual(outcome === 'opens in the browser' ? [[url]] : []);
});
