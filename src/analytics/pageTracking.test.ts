import { collectEvents } from '@tests/analytics';
import { openApp } from '@tests/harness';
import { screenIdsByFeature } from '@/config/screenIds';
import { changeLocation, returnFromBanner } from './pageTracking';
import { ScreenTrackingTable } from './screenTrackingTable';
import { pageLoadComplete, setTrackingPageData } from './tracking';

test.each([
  ['hv.community_detail&4711', { article: { id: 4711 } }, '/community/4711', 'Community Post'],
  ['hv.recipes_detail', { article: { id: 7, link: '/recipes/x' } }, '/recipes/x', 'Recipes Detail'],
  ['hv.recipes_detail', { article: { id: 7, link: '' } }, '/recipes/7', 'Recipes Detail'],
  ['hv.create_post', { editPostId: 12 }, '/community/12/edit_post', 'Community | Edit Post'],
  [
    'hv.create_comment',
    { discussionId: 3, isEdit: true },
    '/community/3/edit_comment',
    'Community Post | Edit Comment',
  ],
  ['hv.tag_selector', {}, '/community/create_post/tag_selector', 'Community Post | Tag Selector'],
  [
    'hv.community_actions',
    { data: { id: 5 } },
    '/community/5/community_actions',
    'Community Post | Interaction',
  ],
  ['hv.home_add_goals', {}, '/home/add_goals', 'Home | Add Goals'],
  ['hv_calendar_copy_day', {}, 'hv_calendar_copy_day', 'Copy planned day'],
  // The member's own profile, opened from a link.
  ['hv.user_profile', {}, '/user_profile', 'Profile'],
  ['hv.unheard_of', {}, '/unheard_of', undefined],
])('%s with %j is at %s', (componentId, props, pathname, pageTitle) =>
  expect(changeLocation({ componentId, ...props }).payload).toMatchObject({ pathname, pageTitle }),
);

test('every screen has a row', () => {
  const ids = Object.values(screenIdsByFeature).flatMap((feature) => Object.values(feature));
  expect(ids.filter((id) => !ScreenTrackingTable[id])).toEqual([]);
});

test.each([
  [['hv.planner', 'hv.planner_banner', 'hv.no_network_banner'], '/planner', 4],
  [['hv.planner', 'hv.planner_banner', 'hv.more'], '/more', 3],
])('when a banner goes after %j, the page is %s', (shown, pathname, length) => {
  const { store } = openApp();
  for (const componentId of shown) store.dispatch(changeLocation({ componentId }));
  store.dispatch(returnFromBanner());
  const { routeHistory } = store.getState();
  expect([routeHistory[0]?.pathname, routeHistory.length]).toEqual([pathname, length]);
});

test('a loaded page is told with its data and where the member came from; old pages are forgotten', async () => {
  const { store } = openApp();
  const events = await collectEvents();
  for (let id = 1; id <= 60; id++) {
    store.dispatch(changeLocation({ componentId: 'hv.community_detail', article: { id } }));
    store.dispatch(setTrackingPageData({ postId: id }));
  }
  store.dispatch(pageLoadComplete(null));
  const told = {
    pageSource: 'global-app',
    pageUrl: '/community/60',
    referrer: '/community/59',
    contentGroupName: 'community',
    postId: 60,
  };
  expect(await events()).toEqual([['pageView', expect.objectContaining(told)]]);
  const { tracking, routeHistory } = store.getState();
  expect([tracking.pageData.length, routeHistory.length]).toEqual([50, 50]);
});
