import { Platform } from 'react-native';
import { webRoutes } from '@/config/webRoutes';
import { openWithPhone, showInAppBrowser } from '@/platform/system/externalLinks';
import { getArticleSlug } from './getArticleSlug';
import { openURL } from './openURL';
import { addHalvoraQueryParams } from './ownSite';

const site = 'https://www.halvora.example';
const goToPage = jest.fn();
const switchToTab = jest.fn();
const open = async (link: string) => {
  openURL(link, goToPage, switchToTab);
  await new Promise(process.nextTick);
};

beforeEach(() => jest.clearAllMocks());

test.each([
  ['/recipes/overview?page=2', 'hv.features_detail', { uniqueId: 'unsupported' }],
  ['/search/recipes?q=pasta', 'hv.features_detail', { uniqueId: 'unsupported' }],
  ['/recipes/lentil-soup', 'hv.recipes_detail', { uniqueId: `${site}/recipes/lentil-soup` }],
  ['/profile', 'hv.user_profile', { recordingScreenName: 'User Profile Screen' }],
  ['/profile/1234', 'hv.user_profile', { userId: '1234' }],
  ['/terms-of-use#cookies', 'hv.terms_of_use', { sectionId: 'cookies' }],
  ['/podcast/week-1', 'hv.episode', { episodeSlug: 'week-1', uniqueId: `${site}/podcast/week-1` }],
  ['/activity-videos/77', 'hv.movessa_video_detail', { id: '77' }],
  ['/profile/1234/?utm=a/b', 'hv.user_profile', { userId: '1234' }],
  ['/profile/..\\..\\food', 'hv.user_profile', { userId: '..%5C..%5Cfood' }],
])('%s opens %s', async (path, screenId, passProps) => {
  await open(site + path);
  expect(goToPage.mock.calls).toEqual([[screenId, { passProps: expect.objectContaining(passProps) }]]);
  expect(showInAppBrowser).not.toHaveBeenCalled();
});

test.each([
  ['lentil-soup', 'lentil-soup'],
  [`${site}/recipes/lentil-soup/?from=/recipes/`, 'lentil-soup'],
  [`${site}/recipes/../../accounts/me`, '..%2F..%2Faccounts%2Fme'],
])('the recipe at %s is "%s", one place in a path', (link, slug) => {
  expect(getArticleSlug(webRoutes.RECIPE_DETAIL, link)).toBe(slug);
});

test.each([
  [`${site}/recipes`, 1],
  ['https://planner.halvora.example/summary', 2],
])('%s switches to tab %i', async (link, tab) => {
  await open(link);
  expect(switchToTab.mock.calls).toEqual([[tab]]);
});

test.each(['mailto:profile@halvora.example', 'tel:0123'])('%s goes to the phone', async (link) => {
  await open(link);
  expect(openWithPhone).toHaveBeenCalledWith(link);
  expect(goToPage).not.toHaveBeenCalled();
});

test.each([
  'javascript:alert(1)',
  'file:///etc/passwd',
  'otherapp://pay?to=me',
  '//elsewhere.example/faqs',
  `${site}/community/42`,
  '',
])('"%s" opens nothing', async (link) => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  await open(link);
  for (const opened of [goToPage, switchToTab, openWithPhone, showInAppBrowser]) {
    expect(opened).not.toHaveBeenCalled();
  }
});

test('other pages open in the browser view; Android shows the club’s own without their navigation', async () => {
  await open('https://elsewhere.example/a');
  await open(`${site}/faqs?x=1`);
  const [other = '', own = ''] = jest.mocked(showInAppBrowser).mock.calls.map(([url]) => url);
  expect(other).toBe('https://elsewhere.example/a');
  const page = encodeURIComponent(`${site}/faqs?x=1&hideNav=true&persistHideNav=true`);
  if (Platform.OS === 'android') expect(own).toContain(`/in-app-browser-web-landing?page=${page}`);
  else expect(own).toBe(`${site}/faqs?x=1`);
});

test.each([
  ['https://halvora.example/a', true],
  ['www.halvora.example/a', true],
  ['https://nothalvora.example/a', false],
  ['https://halvora.example.evil.example/a', false],
  ['https://evil.example/?halvora.example', false],
  ['https://halvora.example@evil.example/', false],
  ['javascript:alert(1);"@halvora.example/"', false],
])('%s is one of the club’s own sites: %s', (link, isOwn) => {
  expect(addHalvoraQueryParams(link) !== link).toBe(isOwn);
});
