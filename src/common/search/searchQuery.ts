import { creatorOf } from '@/store/actions';
import { postTypes, sortOrders } from '@/store/collections/queryTables';
import { handleActionsAsync } from '@/store/handleActionsAsync';

const UPDATE_SEARCH_QUERY = 'searchQueryActions/UPDATE_SEARCH_QUERY';

export const SearchType = {
  TOP: 'top',
  PUBLIC_RECIPE: 'public-recipes',
  RECIPE: 'recipes',
  RECIPE_FROM_PLANNER: 'recipes-from-planner',
  SUCCESS_STORY: 'success-stories',
  PUBLIC_SUCCESS_STORIES: 'public-success-stories',
  COMMUNITY: 'posts',
  FEATURE: 'features',
  GROUP: 'groups',
} as const;
export type SearchType = (typeof SearchType)[keyof typeof SearchType];

export type SearchQuery = {
  query?: string | null;
  sort?: string;
  tags?: unknown;
  useFoodPreferences?: boolean;
  postType?: number;
  [filter: string]: unknown;
};
type SearchQueryState = { queries: Partial<Record<SearchType, SearchQuery>> };

declare module '@/store/actions' {
  interface Payloads {
    [UPDATE_SEARCH_QUERY]: { query?: SearchQuery | null; type: SearchType };
  }
}

declare module '@/store/rootState' {
  interface RootState {
    searchQuery: SearchQueryState;
  }
}

/** Replaces the whole query of a kind of search. */
export const updateSearchQuery = creatorOf(UPDATE_SEARCH_QUERY);

const newest = { query: null, sort: sortOrders.NEWEST };

export const searchQueryDefaults: SearchQueryState['queries'] = {
  [SearchType.RECIPE]: { useFoodPreferences: true, ...newest },
  [SearchType.RECIPE_FROM_PLANNER]: { useFoodPreferences: true, ...newest },
  [SearchType.COMMUNITY]: { postType: postTypes.POST, ...newest },
  [SearchType.SUCCESS_STORY]: newest,
  [SearchType.FEATURE]: newest,
};

export const searchQueryReducer = handleActionsAsync<SearchQueryState>(
  {
    [UPDATE_SEARCH_QUERY]: (state, { payload: { query, type } }) => {
      const { tags, ...rest } = query ?? {};
      return { queries: { ...state.queries, [type]: tags ? { ...rest, tags } : rest } };
    },
  },
  { queries: searchQueryDefaults },
);
