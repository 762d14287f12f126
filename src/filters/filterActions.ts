import { clearFilterSections } from '@/common/search/filterGroups';
import {
  clearRecipesFilterSections,
  clearRecipesFilterSectionsPlanner,
  getRecipesWithQuery,
  getRecipesWithQueryPlanner,
} from '@/common/search/recipeSearchActions';
import type { FilterContentType } from '@/common/search/searchFilterDefinitions';
import { filterSearchType } from '@/common/search/searchFormConfig';
import { type SearchQuery, updateSearchQuery } from '@/common/search/searchQuery';
import { clearCommunityFilterSections, getCommunityWithQuery } from '@/community/api/feedActions';
import type { AppThunk } from '@/store/types';

type QueryAction = (options: { query: SearchQuery }) => AppThunk<Promise<unknown>>;

/** Enough for a list that follows its stored query. */
const storeQuery =
  (type: FilterContentType): QueryAction =>
  ({ query }) =>
  async (dispatch) =>
    dispatch(updateSearchQuery({ query, type: filterSearchType[type] }));

export const filterQueryAction: Record<FilterContentType, QueryAction> = {
  community: getCommunityWithQuery,
  features: storeQuery('features'),
  recipes: getRecipesWithQuery,
  recipesPlanner: getRecipesWithQueryPlanner,
  successStories: storeQuery('successStories'),
};

export const filterClearAction: Record<FilterContentType, () => AppThunk<unknown>> = {
  community: clearCommunityFilterSections,
  features: clearFilterSections('features'),
  recipes: clearRecipesFilterSections,
  recipesPlanner: clearRecipesFilterSectionsPlanner,
  successStories: clearFilterSections('successStories'),
};
