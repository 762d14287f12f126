import { Category } from '@/analytics/dataLayerConstants';
import { screenIds } from '@/config/screenIds';
import { testIds } from '@/ui/testIds';
import { connectOverview } from '../articles/connectOverview';
import { featureQueries } from './featureQueries';

export const FeaturesOverviewContainer = connectOverview({
  queries: featureQueries,
  category: Category.FEATURES,
  loadFailure: 'Error initialising features',
  look: {
    title: 'featuresOverview.header',
    placeholder: 'featuresOverview.searchPlaceholder',
    emptyTitle: 'featuresOverview.emptyScreen.title',
    skeletonPageId: screenIds.FEATURES,
    listTestID: testIds.FEATURE_OVERVIEW_SCROLL_VIEW,
  },
});
