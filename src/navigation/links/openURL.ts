import { CONFIG } from '@/config/buildConfig';
import { screenIds } from '@/config/screenIds';
import { onlineMemberTabs } from '@/config/tabs';
import { webRoutes } from '@/config/webRoutes';
import { debugLog } from '@/platform/reporting/debugLog';
import { isAndroid } from '@/platform/system/platformFlags';
import type { GoToPage, NavigationContextValue } from '../localeAndNavigation';
import { PROFILE_RECORDING_NAME } from '../uniqueMoves';
import { getLinkSubject } from './getArticleSlug';
import { handToPhone, isForPhone, openInAppBrowser } from './inAppBrowser';
import { addHalvoraQueryParams } from './ownSite';

const log = debugLog('PlatformUtils');

type SwitchToTab = NavigationContextValue['switchToTab'];
type LinkAction = (link: string, goToPage?: GoToPage, switchToTab?: SwitchToTab) => void;

type ArticleId = (typeof screenIds)['RECIPES_DETAIL' | 'SUCCESS_STORY_DETAIL' | 'FEATURES_DETAIL'];
type LegalPageId = (typeof screenIds)['TERMS_OF_USE' | 'PRIVACY_POLICY'];

const openArticle =
  (screenId: ArticleId, uniqueId?: string): LinkAction =>
  (link, goToPage) =>
    goToPage?.(screenId, { passProps: { article: { link }, uniqueId: uniqueId ?? link } });

/** The app has no screen of its own for these; the article screen says so. */
const openUnsupported = openArticle(screenIds.FEATURES_DETAIL, 'unsupported');

const openLegalPage =
  (screenId: LegalPageId): LinkAction =>
  (link, goToPage) => {
    const [, sectionId] = link.split('#');
    goToPage?.(screenId, sectionId === undefined ? {} : { passProps: { sectionId } });
  };

const openProfile: LinkAction = (link, goToPage) => {
  const userId = getLinkSubject(link);
  const recordingScreenName = PROFILE_RECORDING_NAME;
  goToPage?.(screenIds.USER_PROFILE, {
    passProps: userId === 'profile' ? { recordingScreenName } : { userId, recordingScreenName },
  });
};

const openActivityVideo: LinkAction = (link, goToPage) => {
  const id = getLinkSubject(link);
  if (id === 'featured') goToPage?.(screenIds.MOVESSA_VIDEO_SEARCH);
  else {
    const navigateToCoolDowns = () => goToPage?.(screenIds.MOVESSA_COOL_DOWN_LIST);
    goToPage?.(screenIds.MOVESSA_VIDEO_DETAIL, { passProps: { id, navigateToCoolDowns } });
  }
};

/** A link is of the first kind whose text occurs anywhere in it. */
export const urlType = {
  RECIPE_SEARCH: '/recipes/overview?',
  RECIPE_SEARCH_GLOBAL: '/search/recipes?',
  RECIPE_DETAIL: '/recipes/',
  RECIPE_TAB: '/recipes',
  FOOD_SEARCH_GLOBAL: '/search/food?',
  SUCCESS_STORIES: '/success-stories/',
  FEATURES: '/features/',
  COMMUNITY: '/community/',
  PLANNER: `${CONFIG.plannerSiteHost}/summary`,
  PROFILES: 'profile',
  ESSENTIALS: webRoutes.HALVORA_ESSENTIALS,
  MAIL: 'mailto:',
  TERMS_OF_USE: webRoutes.TERMS_OF_USE,
  PRIVACY_POLICY: webRoutes.PRIVACYPOLICY,
  BOOKMARKS: 'bookmarks',
  INSPIRATIONS: '/inspirations/',
  PODCAST: '/podcast/',
  ACTIVITY_VIDEO: '/activity-videos/',
  CONTACT_US: webRoutes.CONTACT_US,
};

export const isUrlType = (link: string): string | null =>
  Object.values(urlType).find((text) => link.includes(text)) ?? null;

const linkActions: Record<string, LinkAction | undefined> = {
  [urlType.RECIPE_SEARCH]: openUnsupported,
  [urlType.RECIPE_SEARCH_GLOBAL]: openUnsupported,
  [urlType.RECIPE_DETAIL]: openArticle(screenIds.RECIPES_DETAIL),
  [urlType.RECIPE_TAB]: (_link, _goToPage, switchToTab) => switchToTab?.(onlineMemberTabs.indexOf('recipes')),
  [urlType.FOOD_SEARCH_GLOBAL]: openUnsupported,
  [urlType.SUCCESS_STORIES]: openArticle(screenIds.SUCCESS_STORY_DETAIL),
  [urlType.FEATURES]: openArticle(screenIds.FEATURES_DETAIL),
  [urlType.COMMUNITY]: () => undefined,
  [urlType.PLANNER]: (_link, _goToPage, switchToTab) => switchToTab?.(onlineMemberTabs.indexOf('planner')),
  [urlType.PROFILES]: openProfile,
  [urlType.ESSENTIALS]: openUnsupported,
  [urlType.TERMS_OF_USE]: openLegalPage(screenIds.TERMS_OF_USE),
  [urlType.PRIVACY_POLICY]: openLegalPage(screenIds.PRIVACY_POLICY),
  [urlType.BOOKMARKS]: (_link, goToPage) => goToPage?.(screenIds.BOOKMARKS),
  [urlType.INSPIRATIONS]: openUnsupported,
  [urlType.PODCAST]: (link, goToPage) =>
    goToPage?.(screenIds.EPISODE, { passProps: { episodeSlug: getLinkSubject(link), uniqueId: link } }),
  [urlType.ACTIVITY_VIDEO]: openActivityVideo,
  [urlType.CONTACT_US]: (_link, goToPage) => goToPage?.(screenIds.CONTACT_US, {}),
};

/** Every tap on a link goes through here. Links that need a function the caller didn't give do nothing. */
export const openURL = (
  link: string | null | undefined,
  goToPage?: GoToPage,
  switchToTab?: SwitchToTab,
): void => {
  log('openUrl:', link);
  if (!link) return;
  // Before all kinds: a mail address may well hold "profile".
  if (isForPhone(link)) {
    handToPhone(link);
    return;
  }
  const act = linkActions[isUrlType(link) ?? ''];
  if (act) act(link, goToPage, switchToTab);
  else void openInAppBrowser(isAndroid ? addHalvoraQueryParams(link) : link);
};
