import { memo } from 'react';
import { AppRecordingScreenNames } from '@/analytics/recordingScreenNames';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { navigateToPostWithUniqueId } from '@/navigation/uniqueMoves';
import { debugLog } from '@/platform/reporting/debugLog';
import { postTypes } from '@/store/collections/queryTables';
import { getEntity } from '@/store/entities/entitiesReducer';
import type { EntityRef } from '@/store/entities/entityActions';
import type { StoredType } from '@/store/entities/entityTypes';
import { useAppSelector } from '@/store/hooks';
import { isSkeletonItem, type SkeletonItem } from '@/ui/lists/createSkeletonItems';
import { SkeletonTile } from '@/ui/skeletons/SkeletonTile';
import { FeatureTile } from './content/FeatureTile';
import { RecipeTile } from './content/RecipeTile';
import { SuccessTile } from './content/SuccessTile';
import { contentTileTypes as kinds, type TiledRecipe, type TiledStory } from './contentTileTypes';
import { PostTileContainer, TrendingPostTileContainer } from './posts/PostTileContainer';
import type { CommunityPost } from './posts/records';

const log = debugLog('ArticleItem');

export type Article = TiledRecipe &
  TiledStory &
  Pick<CommunityPost, 'deletionInfo' | 'postType' | 'isBlockedByCurrentUser'>;

export type ArticleItemProps = {
  article: Article | SkeletonItem;
  index?: number;
  trending?: boolean;
  testID?: string;
  /** The list was opened from the phone's home screen: recipes open as modals. */
  quickAction?: boolean;
};

/** Draws an item of any content list as its kind's tile, and opens it on a tap. */
export const ArticleItem = memo(function ArticleItem({
  article,
  index,
  trending,
  testID,
  quickAction,
}: ArticleItemProps) {
  const { goToPage, showModal } = useLocaleAndNavigation();
  if (isSkeletonItem(article)) return <SkeletonTile pageId={article.pageId} index={index} />;
  if (!article.title || article.deletionInfo) return null;

  const tile = { data: article, index, trending, testID };
  const detailOf = (screenName: string) => ({
    article,
    recordingScreenName: `${screenName} - ${article.title}`,
  });
  const postTile = (postTestID?: string) => {
    if (article.isBlockedByCurrentUser) return null;
    const post = article as CommunityPost;
    const Tile = trending ? TrendingPostTileContainer : PostTileContainer;
    const open = () => navigateToPostWithUniqueId(goToPage, post, trending || undefined);
    return <Tile data={post} testID={postTestID} goToPage={open} />;
  };

  switch (article._type) {
    case kinds.POST:
    case kinds.SEARCH_POST:
      return postTile(testID);
    case kinds.RECIPE:
    case kinds.RECIPE_TILE:
    case kinds.RECIPE_BOOKMARK_TILE: {
      const passProps = { ...detailOf(AppRecordingScreenNames.RECIPE_DETAIL), quickAction };
      const open = quickAction ? showModal : goToPage;
      return <RecipeTile {...tile} goToPage={() => open(screenIds.RECIPES_DETAIL, { passProps })} />;
    }
    case kinds.SUCCESS_STORY:
    case kinds.SUCCESS_STORY_TILE: {
      const passProps = detailOf(AppRecordingScreenNames.SUCCESS_STORY_DETAIL);
      return (
        <SuccessTile {...tile} goToPage={() => goToPage(screenIds.SUCCESS_STORY_DETAIL, { passProps })} />
      );
    }
    case kinds.FEATURE:
    case kinds.FEATURE_TILE: {
      const passProps = detailOf(AppRecordingScreenNames.FEATURE_DETAIL);
      return <FeatureTile {...tile} goToPage={() => goToPage(screenIds.FEATURES_DETAIL, { passProps })} />;
    }
    default:
      if (article.postType === postTypes.POST) return postTile();
      log(`ArticleItem: type not found ${article._type}`);
      return null;
  }
});

type StoredArticleItemProps = Omit<ArticleItemProps, 'article'> & EntityRef<StoredType>;

/** A row that reads its own record, so that a like draws one tile. */
export const StoredArticleItem = memo(function StoredArticleItem({
  type,
  id,
  ...item
}: StoredArticleItemProps) {
  const article = useAppSelector(({ entities }) => getEntity(entities, type, id)) as Article | undefined;
  return article ? <ArticleItem {...item} article={article} /> : null;
});
