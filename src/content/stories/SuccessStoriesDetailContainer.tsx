import { Category } from '@/analytics/dataLayerConstants';
import { getSuccessStoriesDetail } from '@/common/search/successStoryActions';
import { webRoutes } from '@/config/webRoutes';
import { entityTypes } from '@/store/entities/entityTypes';
import { type ArticleScreenProps, useArticle } from '../articles/useArticle';
import { SuccessStoriesDetail, SuccessStoriesSkeleton } from './SuccessStoriesDetail';

const stories = {
  route: webRoutes.SUCCESS_STORY_DETAIL,
  getDetail: getSuccessStoriesDetail,
  likedAs: entityTypes.SUCCESS_STORY,
  category: Category.SUCCESS_STORIES,
};

export const SuccessStoriesDetailContainer = ({ article: { link } }: ArticleScreenProps) => {
  const { article, likesCount, isOffline } = useArticle(stories, link);
  return article ? (
    <SuccessStoriesDetail story={article} likesCount={likesCount} />
  ) : (
    <SuccessStoriesSkeleton isOffline={isOffline} />
  );
};
