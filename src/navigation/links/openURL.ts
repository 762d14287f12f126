import { CONFIG } from '@/config/buildConfig';
import { screenIds } from '@/config/screenIds';
import { webRoutes } from '@/config/webRoutes';
import { debugLog } from '@/platform/reporting/debugLog';
import { isAndroid } from '@/platform/system/platformFlags';
import type { GoToPage, NavigationContextValue } from '../localeAndNavigation';
import { PROFILE_RECORDING_NAME } from '../uniqueMoves';
import { handToPhone, isForPhone, openInAppBrowser } from './inAppBrowser';
import { addHalvoraQueryParams } from './ownSite';

const log = debugLog('PlatformUtils');

type SwitchToTab = NavigationContextValue['switchToTab'];
type LinkAction = (link: string, goToPage?: GoToPage, switchToTab?: SwitchToTab) => void;

type ArticleId = (typeof screenIds)['RECIPES_DETAIL' | 'SUCCESS_STORY_DETAIL' | 'FEATURES_DETAIL'];
type LegalPageId = (typeof screenIds)['TERMS_OF_USE' | 'PRIVACY_POLICY'];

const RECIPES_TAB = 1;
const PLANNER_TAB = 2;

const afterLastSlash = (link: string): string => link.slice(link.lastIndexOf('/') + 1);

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
  const userId = afterLastSlash(link);
  const recordingScreenName = PROFILE_RECORDING_NAME;
  goToPage?.(screenIds.USER_PROFILE, {
    passProps: userId === 'profile' ? { recordingScreenName } : { userId, recordingScreenName },
  });
};

const openActivityVideo: LinkAction = (link, goToPage) => {
  const id = afterLastSlash(link);
  if (id === 'featured') goToPage?.(screenIds.MOVESSA_VIDEO_SEARCH);
  else {
    const navigateToCoolDowns = () => goToPage?.(screenIds.MOVESSA_COOL_DOWN_LIST);
    goToPage?.(screenIds.MOVESSA_VIDEO_DETAIL, { passProps: { id, navigateToCoolDowns } });
  }
};

/** The first row whose text occurs anywhere in the link says what the link does. */
const linkKinds: readonly (readonly [text: string, act: LinkAction])[] = [
  ['/recipes/overview?', openUnsupported],
  ['/search/recipes?', openUnsupported],
  ['/recipes/', openArticle(screenIds.RECIPES_DETAIL)],
  ['/recipes', (_link, _goToPage, switchToTab) => switchToTab?.(RECIPES_TAB)],
  ['/search/food?', openUnsupported],
  ['/success-stories/', openArticle(screenIds.SUCCESS_STORY_DETAIL)],
  ['/features/', openArticle(screenIds.FEATURES_DETAIL)],
  ['/community/', () => undefined],
  [`${CONFIG.plannerSiteHost}/summary`, (_link, _goToPage, switchToTab) => switchToTab?.(PLANNER_TAB)],
  ['profile', openProfile],
  [webRoutes.HALVORA_ESSENTIALS, openUnsupported],
  [webRoutes.TERMS_OF_USE, openLegalPage(screenIds.TERMS_OF_USE)],
  [webRoutes.PRIVACYPOLICY, openLegalPage(screenIds.PRIVACY_POLICY)],
  ['bookmarks', (_link, goToPage) => goToPage?.(screenIds.BOOKMARKS)],
  ['/inspirations/', openUnsupported],
  [
    '/podcast/',
    (link, goToPage) =>
      goToPage?.(screenIds.EPISODE, { passProps: { episodeSlug: afterLastSlash(link), uniqueId: link } }),
  ],
  ['/activity-videos/', openActivityVideo],
  [webRoutes.CONTACT_US, (_link, goToPage) => goToPage?.(screenIds.CONTACT_US, {})],
];

/** Every tap on a link goes through here. Links that need a function the caller didn't give do nothing. */
export const openURL = (
  link: string | null | undefined,
  goToPage?: GoToPage,
  switchToTab?: SwitchToTab,
): void => {
  log('openUrl:', link);
  if (!link) return;
  if (isForPhone(link)) {
    handToPhone(link);
    return;
  }
  const kind = linkKinds.find(([text]) => link.includes(text));
  if (kind) kind[1](link, goToPage, switchToTab);
  else void openInAppBrowser(isAndroid ? addHalvoraQueryParams(link) : link);
};
