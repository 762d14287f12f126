import { Category } from '@/analytics/dataLayerConstants';
import { screenIds } from '@/config/screenIds';
import { testIds } from '@/ui/testIds';
import { ArticleOverviewContainer, type OverviewKind } from '../articles/ArticleOverviewContainer';
import { featureQueries } from './featureQueries';

const kind: OverviewKind = {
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
};

export const FeaturesOverviewContainer = ({ isSubPage }: { isSubPage?: boolean }) => (
  <ArticleOverviewContainer {...kind} isSubPage={isSubPage} />
);
