import { Category } from '@/analytics/dataLayerConstants';
import { screenIds } from '@/config/screenIds';
import { testIds } from '@/ui/testIds';
import { ArticleOverviewContainer, type OverviewKind } from '../articles/ArticleOverviewContainer';
import { storyQueries } from './storyQueries';

const kind: OverviewKind = {
  queries: storyQueries,
  category: Category.SUCCESS_STORIES,
  loadFailure: 'Error initialising success stories',
  look: {
    title: 'successStoriesOverview.header',
    placeholder: 'successStoriesOverview.searchPlaceholder',
    emptyTitle: 'successStoriesOverview.emptyScreen.title',
    skeletonPageId: screenIds.SUCCESS_STORIES,
    listTestID: testIds.SUCCESS_STORY_OVERVIEW_SCROLL_VIEW,
  },
};

export const SuccessStoriesContainer = ({ isSubPage }: { isSubPage?: boolean }) => (
  <ArticleOverviewContainer {...kind} isSubPage={isSubPage} />
);
