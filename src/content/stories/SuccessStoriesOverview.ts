import { Category } from '@/analytics/dataLayerConstants';
import { screenIds } from '@/config/screenIds';
import { testIds } from '@/ui/testIds';
import { connectOverview } from '../articles/connectOverview';
import { storyQueries } from './storyQueries';

export const SuccessStoriesContainer = connectOverview({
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
});
