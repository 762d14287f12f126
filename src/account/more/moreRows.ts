import { CONFIG } from '@/config/buildConfig';
import { screenIds } from '@/config/screenIds';
import { webRoutes } from '@/config/webRoutes';
import type { PlainMessageKey } from '@/messages/catalogue';
import { navigateToWebPage } from '@/navigation/links/navigateToWebPage';
import type { GoToPage } from '@/navigation/localeAndNavigation';
import { isiOS } from '@/platform/system/platformFlags';
import { type IconName, iconNames } from '@/ui/icons/iconNames';
import { testIds } from '@/ui/testIds';

type MoreRow = {
  label: PlainMessageKey;
  open: (goToPage: GoToPage) => void;
  /** Rows without one are plain, with an arrow. */
  icon?: IconName;
  testID?: string;
  isShown?: boolean;
  /** What a screen reader says of a row that leads to the browser. */
  web?: { hint: PlainMessageKey; label?: PlainMessageKey };
};

export type MoreStanding = { isOnlineMember: boolean; connectedWearable?: string };

const contentRows = ({ isOnlineMember }: MoreStanding): MoreRow[] => [
  {
    label: 'appNavigationLinks.vittaraGuide',
    icon: iconNames.VITTARA_ESSENTIALS_APPLE,
    testID: testIds.FOOD_GUIDE_BUTTON,
    open: (goToPage) => goToPage(screenIds.STEPS_TO_SUCCESS),
  },
  {
    label: 'appNavigationLinks.foodGuides',
    icon: iconNames.FOOD_GUIDE_DOC_APPLE,
    open: (goToPage) => goToPage(screenIds.FOOD_GUIDES_INTRO),
  },
  {
    label: 'appNavigationLinks.movessaEssentials',
    icon: iconNames.ACTIVITY,
    open: (goToPage) => goToPage(screenIds.MOVESSA_HUB),
  },
  {
    label: 'appNavigationLinks.activityVideos',
    icon: iconNames.ACTIVITY_VIDEO_CLAPPING_BOARD,
    testID: testIds.ACTIVITY_VIDEOS_BUTTON,
    open: (goToPage) => goToPage(screenIds.MOVESSA_VIDEO_SEARCH),
  },
  {
    label: 'appNavigationLinks.onlineMemberEvents',
    icon: iconNames.LIVE_MEMBER_EVENTS_TENT_WHITE,
    isShown: isOnlineMember,
    open: (goToPage) =>
      goToPage(screenIds.FEATURES_DETAIL, {
        passProps: { article: { link: '/features/online-member-events' } },
      }),
  },
  {
    label: 'appNavigationLinks.features',
    icon: iconNames.MENU_FEATURES,
    testID: testIds.FEATURES_BUTTON,
    open: (goToPage) => goToPage(screenIds.FEATURES, { passProps: { isSubPage: true } }),
  },
  {
    label: 'appNavigationLinks.successStories',
    icon: iconNames.MENU_SUCCESS,
    testID: testIds.SUCCESS_STORIES_BUTTON,
    // Group members have a tab for them.
    isShown: isOnlineMember,
    open: (goToPage) => goToPage(screenIds.SUCCESS_STORIES, { passProps: { isSubPage: true } }),
  },
  {
    label: 'appNavigationLinks.podcast',
    icon: iconNames.PODCAST,
    testID: testIds.PODCAST,
    open: (goToPage) => goToPage(screenIds.PODCAST),
  },
  {
    label: 'appNavigationLinks.bookmarks',
    icon: iconNames.BOOKMARK_OUTLINE,
    testID: testIds.BOOKMARKS_BUTTON,
    open: (goToPage) => goToPage(screenIds.BOOKMARKS),
  },
];

const webRows: MoreRow[] = [
  {
    label: 'appNavigationLinks.shop',
    icon: iconNames.BASKET,
    testID: testIds.SHOP_BUTTON,
    isShown: isiOS,
    web: { hint: 'more.browserLink' },
    open: () => navigateToWebPage('', 'shop'),
  },
  {
    label: 'appNavigationLinks.hvk',
    icon: iconNames.CHEFS_HAT,
    testID: testIds.HVK_BUTTON,
    web: { hint: 'more.hvkBrowserLink', label: 'more.hvk' },
    open: () => navigateToWebPage(CONFIG.kitchenSiteUrl),
  },
  {
    label: 'appNavigationLinks.faqs',
    icon: iconNames.FAQS,
    testID: testIds.FAQS_BUTTON,
    web: { hint: 'more.browserLink', label: 'more.faq' },
    open: () => navigateToWebPage(webRoutes.UK_PUBLIC_FAQ, 'member'),
  },
  {
    label: 'appNavigationLinks.science',
    icon: iconNames.THE_SCIENCE,
    testID: testIds.SCIENCE_BUTTON,
    web: { hint: 'more.browserLink', label: 'more.science' },
    open: () => navigateToWebPage(webRoutes.UK_PUBLIC_SCIENCE, 'public'),
  },
];

const accountRows = ({ isOnlineMember, connectedWearable }: MoreStanding): MoreRow[] => [
  {
    label: 'appNavigationLinks.contact',
    testID: testIds.CONTACT_US_BUTTON,
    open: (goToPage) => goToPage(screenIds.CONTACT_US),
  },
  {
    label: 'appNavigationLinks.settings',
    testID: testIds.SETTINGS_BUTTON,
    open: (goToPage) => goToPage(screenIds.SETTINGS),
  },
  {
    label: connectedWearable ? 'appNavigationLinks.disconnectWearable' : 'appNavigationLinks.connectWearable',
    testID: testIds.WEARABLES_BUTTON,
    open: (goToPage) => goToPage(screenIds.CONNECTIONS_LANDING),
  },
  {
    label: 'appNavigationLinks.communityGuidelines',
    testID: testIds.GUIDELINES_BUTTON,
    isShown: isOnlineMember,
    open: (goToPage) => goToPage(screenIds.COMMUNITY_GUIDELINES),
  },
  {
    label: 'appNavigationLinks.privacyPolicy',
    testID: testIds.PRIVACY_BUTTON,
    open: (goToPage) => goToPage(screenIds.PRIVACY_POLICY),
  },
  {
    label: 'appNavigationLinks.termsOfUse',
    testID: testIds.TERMS_BUTTON,
    open: (goToPage) => goToPage(screenIds.TERMS_OF_USE),
  },
];

/** Where the tab leads for this member, from top to bottom. */
export const moreRows = (standing: MoreStanding): MoreRow[] =>
  [...contentRows(standing), ...webRows, ...accountRows(standing)].filter(({ isShown = true }) => isShown);
