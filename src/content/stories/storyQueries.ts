import { clearFilterSections } from '@/common/search/filterGroups';
import { filterContentTypes } from '@/common/search/searchFilterDefinitions';
import { getSuccessStories } from '@/common/search/successStoryActions';
import { articleQueries } from '../articles/articleQueries';

export const storyQueries = articleQueries(
  filterContentTypes.SUCCESS_STORY,
  getSuccessStories,
  () => 'Error refreshing success stories',
);

export const {
  getWithQuery: getSuccessStoriesWithQuery,
  refresh: refreshSuccessStories,
  clearCollectionIds: clearSuccessStoriesCollectionIds,
  articlesSelector: successStoriesArticlesSelector,
} = storyQueries;

export const clearSuccessFilterSections = clearFilterSections(filterContentTypes.SUCCESS_STORY);
