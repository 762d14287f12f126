import { formNames } from '@/forms/tables/formNames';
import { sortOrders } from '@/store/collections/queryTables';
import { type FilterContentType, filterContentTypes } from './searchFilterDefinitions';
import { SearchType } from './searchQuery';

/** The form that a content's search box and its filter screen share. */
export const filterForm = {
  community: formNames.SEARCH_COMMUNITY,
  recipes: formNames.SEARCH_RECIPES,
  recipesPlanner: formNames.SEARCH_RECIPES_PLANNER,
  successStories: formNames.SEARCH_SUCCESS_STORIES,
  features: formNames.SEARCH_FEATURES,
} as const satisfies Record<FilterContentType, string>;

export const filterSearchType = {
  community: SearchType.COMMUNITY,
  recipes: SearchType.RECIPE,
  recipesPlanner: SearchType.RECIPE_FROM_PLANNER,
  successStories: SearchType.SUCCESS_STORY,
  features: SearchType.FEATURE,
} as const satisfies Record<FilterContentType, SearchType>;

export type SortOrder = (typeof sortOrders)[keyof typeof sortOrders];

const { RELEVANCE, NEWEST, OLDEST, LATEST_ACTIVITY_DATE, MOST_LIKED } = sortOrders;

export const sortOptions = (type: FilterContentType, hasSearchText = false): SortOrder[] =>
  type === filterContentTypes.COMMUNITY && !hasSearchText
    ? [NEWEST, OLDEST, LATEST_ACTIVITY_DATE, MOST_LIKED]
    : [RELEVANCE, NEWEST];
