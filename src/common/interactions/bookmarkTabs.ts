import { fieldHandlers, type Handled, handleActionsAsync } from '@/store/handleActionsAsync';

export const UPDATE_BOOKMARK_TAB = 'bookmarkActions/UPDATE_BOOKMARK_TAB';
export const UPDATE_BOOKMARK_PAGE = 'bookmarkActions/UPDATE_BOOKMARK_PAGE';

export type BookmarksState = { tileType: string | null; page: number };

declare module '@/store/rootState' {
  interface RootState {
    bookmarks: BookmarksState;
  }
}

export const updateBookmarkTab = (payload: string | null) => ({ type: UPDATE_BOOKMARK_TAB, payload });
export const updateBookmarkPage = (payload: number) => ({ type: UPDATE_BOOKMARK_PAGE, payload });

export const bookmarksReducer = handleActionsAsync<BookmarksState>(
  {
    [UPDATE_BOOKMARK_TAB]: (_state, { payload }: Handled<string | null>) => ({ tileType: payload, page: 0 }),
    [UPDATE_BOOKMARK_PAGE]: fieldHandlers<BookmarksState>().set('page'),
  },
  { tileType: null, page: 0 },
);
