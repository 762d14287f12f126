import { useEffect, useLayoutEffect } from 'react';
import { accountStandingSelector } from '@/auth/account/accountStateProvider';
import {
  bookmarksOfTypeSelector,
  getBookmarks,
  getBookmarkTiles,
} from '@/common/interactions/bookmarkActions';
import { updateBookmarkTab } from '@/common/interactions/bookmarkTabs';
import { unbookmark } from '@/common/interactions/interactionActions';
import { getStaticContent, pageSelector } from '@/common/search/staticContentActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { tellFailure } from '@/ui/banner/bannerActions';
import { useAttempt } from '@/ui/loading/useAttempt';
import { useLoad } from '@/ui/loading/useLoad';
import type { RemoveBookmark } from './Bookmark';
import { BookmarksOverview } from './BookmarksOverview';
import { getEmptyString, getTabByType, tabsOf, VITTARA_TILE } from './bookmarkTabs';
import { fetchVittaraBookmarksData, vittaraBookmarksSelector } from './vittaraBookmarks';

/** Asks for nothing: it points the shared page slot back at the home page. */
const fetchHomeData = (): AppThunk => (dispatch, getState) => {
  if (pageSelector(getState(), 'home')) void dispatch(getStaticContent('home'));
};

const selectTab = (tabId: number, isOnlineMember: boolean) =>
  updateBookmarkTab(tabsOf(isOnlineMember)[tabId]?.type || null);

export const BookmarksContainer = ({ preSelectTab = 0 }: { preSelectTab?: number }) => {
  const dispatch = useAppDispatch();
  const { isOnlineMember } = useAppSelector(accountStandingSelector);
  const { tileType, page } = useAppSelector(({ bookmarks }) => bookmarks);
  const { articles, hasMore, total } = useAppSelector((state) =>
    bookmarksOfTypeSelector(state, { tileType, page }),
  );
  const vittaraBookmarks = useAppSelector(vittaraBookmarksSelector);

  useLayoutEffect(() => {
    dispatch(selectTab(preSelectTab, isOnlineMember));
    return () => {
      dispatch(updateBookmarkTab(null));
      dispatch(fetchHomeData());
    };
  }, [dispatch, preSelectTab, isOnlineMember]);

  const list = useLoad(getBookmarks, [], { reportAs: 'Error getting bookmarks' });
  const tiles = useLoad(() => getBookmarkTiles({ tileType_: tileType }), [tileType], {
    when: list.status === 'loaded',
    reportAs: 'Error getting bookmark tiles',
  });
  // Without the page, the fixed entries still stand.
  useLoad(fetchVittaraBookmarksData, []);

  // A removal moves the next bookmark into view, whose tile may not have come yet.
  const { more } = tiles;
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of the number asks
  useEffect(() => more(() => getBookmarkTiles({ tileType_: tileType, page })), [total]);

  // Several rows may be on their way out at once, and each waits for its own answer.
  const attempt = useAttempt('Error removing a bookmark');
  const removeInteraction: RemoveBookmark = async (id, kind) => {
    const outcome = await attempt(() => unbookmark(id, kind), {});
    if (outcome && !outcome.isDone) dispatch(tellFailure());
  };

  return (
    <BookmarksOverview
      tags={tabsOf(isOnlineMember)}
      tabId={getTabByType(tileType, isOnlineMember)}
      onChangeTab={(tabId) => dispatch(selectTab(tabId, isOnlineMember))}
      load={list.status === 'loaded' ? tiles : list}
      articles={!tileType || tileType === VITTARA_TILE ? [...articles, ...vittaraBookmarks] : articles}
      emptyText={getEmptyString(tileType, isOnlineMember)}
      loadMore={
        hasMore ? () => more(() => getBookmarkTiles({ tileType_: tileType, page: page + 1 })) : undefined
      }
      removeInteraction={removeInteraction}
    />
  );
};
