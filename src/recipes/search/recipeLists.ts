import { useMemo, useState } from 'react';
import { userProfileSelector } from '@/auth/profile/profileSelectors';
import {
  bookmarksOfTypeSelector,
  getBookmarks,
  getMissingTiles,
} from '@/common/interactions/bookmarkActions';
import { BookmarkTileType } from '@/common/interactions/interactionKinds';
import { DefaultLimitQuery, Filters } from '@/common/search/listQueries';
import {
  getRecipes,
  type RecipeSearchType,
  recipeSearches,
  recipesCollectionId,
} from '@/common/search/recipeSearchActions';
import type { Recipe } from '@/common/search/records';
import { makeCollectionSelector } from '@/store/collections/collectionSelector';
import { entityTypes } from '@/store/entities/entityTypes';
import { useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { type Load, useLoad } from '@/ui/loading/useLoad';
import { useNewVisits } from '@/ui/loading/useNewVisits';

export const RECIPE_TAB_IDS = { ALL: 0, RECENT: 1, BOOKMARKED: 2 } as const;

export type RecipeList = {
  load: Load;
  items: Recipe[];
  total?: number | null;
  /** Given while there is more. */
  loadMore?: () => AppThunk<Promise<unknown>>;
};

const limit = DefaultLimitQuery.RECIPES;
const tileType = BookmarkTileType.recipe;
const recentQuery = { limit, filters: Filters.RECENT };

const isRecipeTile = (record: object | null): record is Recipe =>
  record !== null && '_type' in record && (record._type === 'RecipeTile' || record._type === tileType);

const useListed = (collectionId: string, loadMore: RecipeList['loadMore']) => {
  const [select] = useState(() => makeCollectionSelector(entityTypes.FOOD_PLANNER));
  const { entities, pagination } = useAppSelector((state) => select(state, { collectionId }));
  const items = useMemo(() => (entities as (object | null)[]).filter(isRecipeTile), [entities]);
  const hasMore = entities.length < (pagination.total ?? 0);
  return { items, total: pagination.total, loadMore: hasMore ? loadMore : undefined };
};

/** Follows the stored query, whether the search box has changed it or the filter screen. */
export const useFoundRecipes = (type: RecipeSearchType) => {
  const { storedQuery, search, refresh, collectionIdOf } = recipeSearches[type];
  const query = useAppSelector(storedQuery);
  const diet = useAppSelector((state) => userProfileSelector(state)?.diet);
  // The same words sent again are a new search.
  const [asked, setAsked] = useState({ query, times: 0 });
  if (asked.query !== query) setAsked({ query, times: asked.times + 1 });

  const load = useLoad(refresh, [asked.times, diet]);
  useNewVisits(load);
  return { ...useListed(collectionIdOf(query), () => search({ loadMore: true })), query, load };
};

export const useRecentRecipes = (): RecipeList => {
  const load = useLoad(() => getRecipes(recentQuery), []);
  return { ...useListed(recipesCollectionId(recentQuery), () => getRecipes(recentQuery, true)), load };
};

/** Read anew, from its first page, each time it comes to be shown. */
export const useBookmarkedRecipes = (isShown: boolean): RecipeList => {
  const [page, setPage] = useState(0);
  if (!isShown && page > 0) setPage(0);
  const { articles, total } = useAppSelector((state) =>
    bookmarksOfTypeSelector(state, { tileType, page, limit }),
  );
  const tilesUpTo = (last: number) => getMissingTiles({ tileType, page: last, limit });

  const load = useLoad(
    () => async (dispatch) => {
      await dispatch(getBookmarks());
      await dispatch(tilesUpTo(page));
    },
    [],
    { when: isShown },
  );
  // What is bookmarked elsewhere meanwhile, or moves up into a gap, has no tile yet.
  useLoad(() => tilesUpTo(page), [total], { when: load.status === 'loaded' });

  const loadMore = (): AppThunk<Promise<void>> => async (dispatch) => {
    await dispatch(tilesUpTo(page + 1));
    setPage(page + 1);
  };
  return { load, items: articles, total, loadMore };
};
