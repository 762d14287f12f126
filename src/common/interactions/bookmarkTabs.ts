import { creatorOf } from '@/store/actions';
import { fieldHandlers, handleActionsAsync } from '@/store/handleActionsAsync';

export const UPDATE_BOOKMARK_TAB = 'bookmarkActions/UPDATE_BOOKMARK_TAB';
export const UPDATE_BOOKMARK_PAGE = 'bookmarkActions/UPDATE_BOOKMARK_PAGE';

type BookmarksState = { tileType: string | null; page: number };

declare module '@/store/actions' {
  interface Payloads {
    [UPDATE_BOOKMARK_TAB]: string | null;
    [UPDATE_BOOKMARK_PAGE]: number;
  }
}

declare module '@/store/rootState' {
  interface RootState {
    bookmarks: BookmarksState;
  }
}

export const updateBookmarkTab = creatorOf(UPDATE_BOOKMARK_TAB);
export const updateBookmarkPage = creatorOf(UPDATE_BOOKMARK_PAGE);

export const bookmarksReducer = handleActionsAsync<BookmarksState>(
  {
    [UPDATE_BOOKMARK_TAB]: (_state, { payload }) => ({ tileType: payload, page: 0 }),
    [UPDATE_BOOKMARK_PAGE]: fieldHandlers<BookmarksState>().set('page'),
  },
  { tileType: null, page: 0 },
);
