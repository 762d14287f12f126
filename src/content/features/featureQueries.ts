import { clearFilterSections } from '@/common/search/filterGroups';
import { filterContentTypes } from '@/common/search/searchFilterDefinitions';
import { messageOf } from '@/platform/reporting/messageOf';
import { articleQueries } from '../articles/articleQueries';
import { getFeatures } from './featureActions';

export const featureQueries = articleQueries(
  filterContentTypes.FEATURES,
  getFeatures,
  (error) => `Error refreshing features ${messageOf(error)}`,
);

export const {
  getWithQuery: getFeaturesWithQuery,
  refresh: refreshFeatures,
  clearCollectionIds: clearFeaturesCollectionIds,
  articlesSelector: featuresArticlesSelector,
} = featureQueries;

export const clearFeatureFilterSections = clearFilterSections(filterContentTypes.FEATURES);
