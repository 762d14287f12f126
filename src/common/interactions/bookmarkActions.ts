import { createSelector } from 'reselect';
import { addEntitiesFromApiData, apiGetCollection } from '@/gateway/apiGetCollection';
import { getDefaultApiEntityTransform } from '@/gateway/apiGetEntity';
import { type GatewayId, gatewayIds } from '@/gateway/gatewayIds';
import { apiGet } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { collectionIds } from '@/store/collections/collectionIds';
import { makeCollectionSelector } from '@/store/collections/collectionSelector';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk, RootState } from '@/store/types';
import { updateBookmarkPage } from './bookmarkTabs';
import { BookmarkTileType, getBookmarkTileTypeFromSubjectKind, servedTileTypes } from './interactionKinds';
import { bookmarkTileSchema, markedSubjectSchema } from './records';

export const GET_BOOKMARKS = 'bookmarkActions/GET_BOOKMARKS';
export const GET_TILES = 'bookmarkActions/GET_TILES';
export const BOOKMARKS_PAGINATION_LIMIT = 6;

type TileSource = { types: string[]; gateway: GatewayId; path: string; param: string };

const tileSources: TileSource[] = [
  {
    types: [BookmarkTileType.successStory, BookmarkTileType.recipe, BookmarkTileType.feature],
    gateway: gatewayIds.GATEWAY_CONTENT_V2_AUTH,
    path: '/articles',
    param: 'ids',
  },
  {
    types: [BookmarkTileType.post],
    gateway: gatewayIds.GATEWAY_COMMUNITY_AUTH,
    path: '/posts',
    param: 'ids',
  },
  {
    types: [BookmarkTileType.movessaVideo],
    gateway: gatewayIds.GATEWAY_CONTENT_AUTH,
    path: '/activity-videos/search-ids',
    param: 'videoIds',
  },
];

export const bookmarksCollectionSelector = makeCollectionSelector(...servedTileTypes);
const theBookmarks = { collectionId: collectionIds.BOOKMARKS };
const bookmarkRefs = (state: RootState) => bookmarksCollectionSelector(state, theBookmarks).entityRefs;

/** Without a type, all of them. */
const ofType = (refs: ReturnType<typeof bookmarkRefs>, tileType?: string | null) =>
  refs.flatMap((ref) => (ref && (!tileType || ref.type === tileType) ? [ref] : []));

type Wanted = { tileType?: string | null; page?: number; limit?: number };

/** The tiles that have come, up to the end of a page. */
export const bookmarksOfTypeSelector = createSelector(
  [
    bookmarkRefs,
    (_state: RootState, { tileType }: Wanted) => tileType,
    (_state: RootState, { page = 0, limit = BOOKMARKS_PAGINATION_LIMIT }: Wanted) => limit * (page + 1),
  ],
  (refs, tileType, shown) => {
    const list = ofType(refs, tileType);
    return {
      articles: list.slice(0, shown).flatMap(({ data }) => (data ? [data] : [])),
      hasMore: shown < list.length,
      total: list.length,
    };
  },
);

/** Only says what is bookmarked. It always asks: a block, or another phone, may have changed the list. */
export const getBookmarks = () =>
  apiGetCollection(
    GET_BOOKMARKS,
    gatewayIds.GATEWAY_COMMUNITY_AUTH,
    '/profiles/me/bookmarks',
    collectionIds.BOOKMARKS,
    {},
    {
      answer: s.page(s.feed(markedSubjectSchema)),
      entityType: ({ subjectKind }) =>
        getBookmarkTileTypeFromSubjectKind(subjectKind) ?? entityTypes.NO_BOOKMARK_TILE,
      caching: false,
      storeEntities: false,
    },
  );

const getTiles =
  ({ gateway, path, param }: TileSource, ids: unknown[]): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (ids.length === 0) return;
    const { data } = await dispatch(
      apiGet(
        GET_TILES,
        gateway,
        path,
        { [param]: ids.join(',') },
        { answer: s.page(s.feed(bookmarkTileSchema)) },
      ),
    );
    const stamp = getDefaultApiEntityTransform(path, GET_TILES);
    dispatch(addEntitiesFromApiData(data, ({ _type }) => _type, undefined, stamp));
  };

/** Fetches the tiles that are missing up to the end of a page. Rejects when a source fails. */
export const getMissingTiles =
  ({ tileType, page = 0, limit = BOOKMARKS_PAGINATION_LIMIT }: Wanted): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const missing = ofType(bookmarkRefs(getState()), tileType)
      .slice(0, (page + 1) * limit)
      .filter(({ data }) => data === null);
    await Promise.all(
      tileSources.map((source) => {
        const ids = missing.filter(({ type }) => source.types.includes(type)).map(({ id }) => id);
        return dispatch(getTiles(source, ids));
      }),
    );
  };

type TilesWanted = Omit<Wanted, 'tileType'> & {
  tileType_?: string | null;
  /** Goes on with the slice's tab and page instead. */
  loadMore?: boolean;
};

/** Also turns the slice to that page, so it isn't for a list that counts its own pages. */
export const getBookmarkTiles =
  ({ tileType_, page: asked = 0, limit, loadMore = false }: TilesWanted): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    const { bookmarks } = getState();
    const page = loadMore ? bookmarks.page + 1 : asked;
    const tiles = dispatch(
      getMissingTiles({ tileType: loadMore ? bookmarks.tileType : tileType_, page, limit }),
    );
    dispatch(updateBookmarkPage(page));
    return tiles;
  };
