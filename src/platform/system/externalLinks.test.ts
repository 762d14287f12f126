import { showInAppBrowser } from './externalLinks';

jest.unmock('./externalLinks');
// An iPhone's: what is under way, or never came up, bars the next, until it has been shown or is taken away.
jest.mock('expo-web-browser', () => ({
  WebBrowserResultType: { LOCKED: 'locked' },
  openBrowserAsync: async (url: string) => {
    if (mockUnseen) return { type: 'locked' };
    mockUnseen = url;
    if (!mockIsClosing) mockShown.push(url);
    return { type: 'cancel' };
  },
  dismissBrowser: async () => {
    mockUnseen = undefined;
    mockShown.push('dismissed');
  },
}));

let mockUnseen: string | undefined;
let mockIsClosing = false;
const mockShown: string[] = [];

test('a browser that never came up doesn’t bar the next, and a double tap closes none', async () => {
  jest.useFakeTimers();
  mockIsClosing = true;
  await showInAppBrowser('lost');
  mockIsClosing = false;
  jest.advanceTimersByTime(2000);
  await showInAppBrowser('first');
  await showInAppBrowser('first');
  expect(mockShown).toEqual(['dismissed', 'first']);
});
