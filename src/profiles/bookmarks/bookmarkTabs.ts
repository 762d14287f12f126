import { BookmarkTileType, RelatedEntityKind } from '@/common/interactions/interactionKinds';
import { screenIds } from '@/config/screenIds';
import type { PlainMessageKey } from '@/messages/catalogue';
import { debugLog } from '@/platform/reporting/debugLog';
import { entityTypes } from '@/store/entities/entityTypes';
import { iconNames } from '@/ui/icons/iconNames';

const log = debugLog('bookmarkTabs');

export const VITTARA_TILE = BookmarkTileType[entityTypes.VITTARA_BOOKMARK];
export const FEATURE_TILE = BookmarkTileType[entityTypes.FEATURE_TILE];
const { feature, successStory, recipe, movessaVideo, post } = BookmarkTileType;

/** The id is also the tab's place in the strip; `type` is empty for all bookmarks. */
export type BookmarkTab = { id: number; title: PlainMessageKey; type: string };

export const tabs: readonly BookmarkTab[] = [
  { id: 0, title: 'bookmarksOverview.filter.all', type: '' },
  { id: 1, title: 'bookmarksOverview.filter.vittara', type: VITTARA_TILE },
  { id: 2, title: 'bookmarksOverview.filter.features', type: feature },
  { id: 3, title: 'bookmarksOverview.filter.successStories', type: successStory },
  { id: 4, title: 'bookmarksOverview.filter.recipes', type: recipe },
  { id: 5, title: 'bookmarksOverview.filter.activityVideo', type: movessaVideo },
];
const onlineTabs: readonly BookmarkTab[] = [
  ...tabs,
  { id: 6, title: 'bookmarksOverview.filter.community', type: post },
];

export const tabsOf = (isOnlineMember: boolean) => (isOnlineMember ? onlineTabs : tabs);

export const getTabByType = (tileType: string | null | undefined, isOnlineMember: boolean): number =>
  tabsOf(isOnlineMember).find(({ type }) => type === tileType)?.id ?? 0;

const emptyStrings = new Map<unknown, PlainMessageKey>([
  [recipe, 'bookmarksOverview.noResultsRecipes'],
  [successStory, 'bookmarksOverview.noResultsSuccessStories'],
  [post, 'bookmarksOverview.noResultsCommunity'],
  [VITTARA_TILE, 'bookmarksOverview.noResultsVittara'],
  [feature, 'bookmarksOverview.noResultsFeatures'],
  [movessaVideo, 'bookmarksOverview.noResultsActivityVideos'],
]);

export const getEmptyString = (tileType: string | null | undefined, isOnlineMember: boolean) =>
  tileType === post && !isOnlineMember
    ? undefined
    : (emptyStrings.get(tileType) ?? 'bookmarksOverview.noResults');

/** `kind` is what the service calls such a bookmark; the club's own entries have none, and can't be removed. */
const tileInfos = [
  {
    type: recipe,
    page: screenIds.RECIPES_DETAIL,
    icon: iconNames.MENU_RECIPES,
    kind: RelatedEntityKind.RECIPE,
  },
  {
    type: successStory,
    page: screenIds.SUCCESS_STORY_DETAIL,
    icon: iconNames.MENU_SUCCESS,
    kind: RelatedEntityKind.SUCCESS_STORY,
  },
  {
    type: post,
    page: screenIds.COMMUNITY_DETAIL,
    icon: iconNames.COMMENT_BORDER,
    kind: RelatedEntityKind.POST,
  },
  {
    type: feature,
    page: screenIds.FEATURES_DETAIL,
    icon: iconNames.MENU_FEATURES,
    kind: RelatedEntityKind.FEATURE,
  },
  {
    type: movessaVideo,
    page: screenIds.MOVESSA_VIDEO_DETAIL,
    icon: iconNames.VIDEO,
    kind: RelatedEntityKind.MOVESSA_VIDEO,
  },
  { type: VITTARA_TILE, page: screenIds.STEPS_TO_SUCCESS, icon: iconNames.APP_PLANNER_ICON, kind: undefined },
  { type: FEATURE_TILE, page: screenIds.FEATURES_DETAIL, icon: iconNames.MENU_FEATURES, kind: undefined },
] as const;

export type BookmarkTileInfo = (typeof tileInfos)[number];

export const getBookmarkTileInfo = (tileType: string | undefined): BookmarkTileInfo | undefined => {
  const info = tileInfos.find(({ type }) => type === tileType);
  if (!info) log('Type not supported: ', tileType);
  return info;
};
