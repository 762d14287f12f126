import { screenIds, screenIdsByFeature } from '@/config/screenIds';
import type { GoToPage } from '@/navigation/localeAndNavigation';
import type { PlainId } from '@/navigation/screens';
import { uniqueIdFor } from '@/navigation/uniqueMoves';
import { type BookmarkTileInfo, VITTARA_TILE } from './bookmarkTabs';
import type { BookmarkArticle } from './vittaraBookmarks';

const learningPages: unknown[] = Object.values(screenIdsByFeature.learning);

export const openBookmark = (
  goToPage: GoToPage,
  article: BookmarkArticle,
  { type, page }: BookmarkTileInfo,
) => {
  const { id } = article;
  if (type === VITTARA_TILE) {
    // The service may name a page that this version of the app doesn't have.
    goToPage(learningPages.includes(article.page) ? (article.page as PlainId) : page);
  } else if (page === screenIds.MOVESSA_VIDEO_DETAIL) {
    goToPage(page, { passProps: { id, pageToPopTo: screenIds.BOOKMARKS } });
  } else {
    goToPage(page, { passProps: { article, uniqueId: uniqueIdFor(page, id) } });
  }
};
