import type { Article } from '@/common/tiles/ArticleItem';
import { contentTileTypes } from '@/common/tiles/contentTileTypes';
import { screenIds } from '@/config/screenIds';
import { createSkeletonItems, type SkeletonItem } from '@/ui/lists/createSkeletonItems';

export type TrendingTile = { article: Article | SkeletonItem; testID: string };

const groups = [
  { type: contentTileTypes.RECIPE_TILE, count: 4, prefix: 'RecipeArticle' },
  { type: contentTileTypes.POST, count: 4, prefix: 'PostArticle' },
  { type: contentTileTypes.FEATURE_TILE, count: 3, prefix: 'FeatureArticle' },
  { type: contentTileTypes.SUCCESS_STORY, count: 1, prefix: 'SuccessArticle' },
];

const showTrendingArticles = (items: Article[], { type, count, prefix }: (typeof groups)[number]) => {
  const articles =
    items.length === 0
      ? createSkeletonItems({ pageId: screenIds.HOME, count })
      : items.filter(({ _type }) => _type === type).slice(0, count);
  return articles.map((article, index): TrendingTile => ({ article, testID: `${prefix}${index + 1}` }));
};

/** The left and the right column, filled in turn; skeletons while there are no items. */
export const generateTrendingArticles = (items: Article[], isOnlineMember: boolean) => {
  const tiles = groups
    .filter(({ type }) => isOnlineMember || type !== contentTileTypes.POST)
    .flatMap((group) => showTrendingArticles(items, group));
  const column = (side: number) => tiles.filter((_, index) => index % 2 === side);
  return { left: column(0), right: column(1) };
};
