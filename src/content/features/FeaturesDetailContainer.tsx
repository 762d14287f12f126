import { Category } from '@/analytics/dataLayerConstants';
import { webRoutes } from '@/config/webRoutes';
import { entityTypes } from '@/store/entities/entityTypes';
import { type ArticleScreenProps, useArticle } from '../articles/useArticle';
import { FeaturesDetail, FeaturesSkeleton } from './FeaturesDetail';
import { getFeatureDetail } from './featureActions';

const features = {
  route: webRoutes.FEATURE_DETAIL,
  getDetail: getFeatureDetail,
  likedAs: entityTypes.FEATURE,
  category: Category.FEATURES,
};

export const FeaturesDetailContainer = ({ article: { link } }: ArticleScreenProps) => {
  const { article, likesCount, isOffline } = useArticle(features, link);
  return article ? (
    <FeaturesDetail feature={article} likesCount={likesCount} />
  ) : (
    <FeaturesSkeleton isOffline={isOffline} />
  );
};
