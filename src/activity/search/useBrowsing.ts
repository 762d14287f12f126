import { useState } from 'react';
import {
  bookmarksOfTypeSelector,
  getBookmarks,
  getBookmarkTiles,
} from '@/common/interactions/bookmarkActions';
import { entityTypes } from '@/store/entities/entityTypes';
import { useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { useLoad } from '@/ui/loading/useLoad';
import { checkAnyExistingCompletedActivities } from '../activities/appActivityActions';
import {
  getActivityTypes,
  getFavouriteActivityTypes,
  getRecentActivities,
} from '../types/activityTypeActions';
import {
  ACTIVITY_TAB_IDS,
  type ActivityTab,
  BOOKMARKED_VIDEOS_PAGE_SIZE,
  DefaultLimitQuery,
} from './searchConstants';
import { activityListsSelector } from './searchSelectors';

const { RECENT, BOOKMARKED, CUSTOM } = ACTIVITY_TAB_IDS;
const tileType = entityTypes.VIDEO_BOOKMARK_TILE;
const videoBookmarks = { tileType };

const getAllTypes = (nextPage: boolean) =>
  getActivityTypes({ query: '' }, DefaultLimitQuery.ACTIVITY_TYPES, nextPage);

const initActions = (): AppThunk<Promise<unknown>> => (dispatch) => {
  const recent = dispatch(getRecentActivities(true));
  void dispatch(checkAnyExistingCompletedActivities());
  return Promise.all([recent, dispatch(getAllTypes(false))]);
};

const getVideoTiles = () =>
  getBookmarkTiles({ tileType_: tileType, page: 0, limit: BOOKMARKED_VIDEOS_PAGE_SIZE });

const tabRequests: Record<ActivityTab, () => AppThunk<Promise<unknown>>> = {
  [RECENT]: () => getRecentActivities(),
  [BOOKMARKED]: () => getFavouriteActivityTypes(),
  [CUSTOM]: () => getAllTypes(true),
};

/** The lists behind the three tabs. */
export const useBrowsing = () => {
  const [{ tab, hasTurned }, setTab] = useState({ tab: RECENT as ActivityTab, hasTurned: false });
  const lists = useAppSelector(activityListsSelector);
  const { articles: bookmarkedVideos, total } = useAppSelector((state) =>
    bookmarksOfTypeSelector(state, videoBookmarks),
  );
  // Another service has them, and the types don't wait for it.
  const favouritesLoad = useLoad(getFavouriteActivityTypes, []);
  const load = useLoad(initActions, []);
  const videoBookmarksLoad = useLoad(getBookmarks, []);
  const hasBookmarks = videoBookmarksLoad.status === 'loaded';
  // A video that is bookmarked during this visit has no tile yet.
  const tilesLoad = useLoad(getVideoTiles, [total], { when: hasBookmarks });
  // Only freshens what the first load has brought, so it shows neither waiting nor failure.
  useLoad(() => tabRequests[tab](), [tab], { when: hasTurned });

  const hasPages = tab === CUSTOM && lists.showActivityFilterTabs;
  return {
    ...lists,
    bookmarkedVideos,
    load,
    bookmarksLoad: load.status === 'loaded' ? favouritesLoad : load,
    videosLoad: hasBookmarks ? tilesLoad : videoBookmarksLoad,
    tab,
    selectTab: (next: ActivityTab) => setTab({ tab: next, hasTurned: true }),
    loadMore: hasPages ? () => load.more(() => getAllTypes(true)) : undefined,
  };
};

export type Browsing = ReturnType<typeof useBrowsing>;
