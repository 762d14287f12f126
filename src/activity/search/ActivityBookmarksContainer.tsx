import { useEffect } from 'react';
import {
  bookmarksOfTypeSelector,
  getBookmarkTiles,
  getMissingTiles,
} from '@/common/interactions/bookmarkActions';
import { updateBookmarkTab } from '@/common/interactions/bookmarkTabs';
import { entityTypes } from '@/store/entities/entityTypes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useLoad } from '@/ui/loading/useLoad';
import { ActivityBookmarks } from './ActivityBookmarks';
import { ActivityBookmarkPageType, BOOKMARKED_VIDEOS_PAGE_SIZE as limit } from './searchConstants';
import { activityListsSelector } from './searchSelectors';

const tileType = entityTypes.VIDEO_BOOKMARK_TILE;
const initBookmarks = () => updateBookmarkTab(tileType);
const resetBookmarks = () => updateBookmarkTab(null);

const BookmarkedVideos = () => {
  const dispatch = useAppDispatch();
  const videos = useAppSelector(
    (state) => bookmarksOfTypeSelector(state, { tileType, limit, page: state.bookmarks.page }).articles,
  );
  // As a rule the search has fetched them, and nothing is asked for.
  const load = useLoad(() => getMissingTiles({ tileType, limit }), []);

  useEffect(() => {
    dispatch(initBookmarks());
    return () => void dispatch(resetBookmarks());
  }, [dispatch]);

  return (
    <ActivityBookmarks
      pageType={ActivityBookmarkPageType.ACTIVITY_VIDEO}
      activities={videos}
      load={load}
      loadMoreBookmarkedVideos={() => load.more(() => getBookmarkTiles({ loadMore: true, limit }))}
    />
  );
};

const BookmarkedTypes = () => (
  <ActivityBookmarks
    activities={useAppSelector((state) => activityListsSelector(state).bookmarkActivities)}
  />
);

export const ActivityBookmarksContainer = ({ pageType }: { pageType?: ActivityBookmarkPageType }) =>
  pageType === ActivityBookmarkPageType.ACTIVITY_VIDEO ? <BookmarkedVideos /> : <BookmarkedTypes />;
