import {
  clearRecipesFilterSections,
  clearRecipesFilterSectionsPlanner,
  getRecipesWithQuery,
  getRecipesWithQueryPlanner,
} from '@/common/search/recipeSearchActions';
import type { FilterContentType } from '@/common/search/searchFilterDefinitions';
import type { SearchQuery } from '@/common/search/searchQuery';
import { clearCommunityFilterSections, getCommunityWithQuery } from '@/community/api/feedActions';
import { clearFeatureFilterSections, getFeaturesWithQuery } from '@/content/features/featureQueries';
import { clearSuccessFilterSections, getSuccessStoriesWithQuery } from '@/content/stories/storyQueries';
import type { AppThunk } from '@/store/types';

type QueryAction = (options: { query: SearchQuery }) => AppThunk<Promise<unknown>>;

export const filterQueryAction: Record<FilterContentType, QueryAction> = {
  community: getCommunityWithQuery,
  features: getFeaturesWithQuery,
  recipes: getRecipesWithQuery,
  recipesPlanner: getRecipesWithQueryPlanner,
  successStories: getSuccessStoriesWithQuery,
};

export const filterClearAction: Record<FilterContentType, (form?: string) => AppThunk<unknown>> = {
  community: clearCommunityFilterSections,
  features: clearFeatureFilterSections,
  recipes: clearRecipesFilterSections,
  recipesPlanner: clearRecipesFilterSectionsPlanner,
  successStories: clearSuccessFilterSections,
};
