/*
 * Fetches the home page's static content and builds the list of trending items from it. The
 * request and the selector use the same HOME_PAGE key, so the page that getHomePage asks for is
 * the one that trendingItemsSelector reads. The community posts come from a paged collection of
 * their own.
 */
import { createSelector } from 'reselect';
import { imageShape, recipeSchema, successStorySchema } from '@/common/search/records';
import { getStaticContent, pageSelector } from '@/common/search/staticContentActions';
import type { Article } from '@/common/tiles/ArticleItem';
import * as s from '@/gateway/schema';
import { collectionViewIds } from '@/store/collections/collectionViewIds';
import { makeCollectionPaginationViewSelector } from '@/store/collections/paginationViews';
import { entityTypes } from '@/store/entities/entityTypes';
import type { RootState } from '@/store/types';

const HOME_PAGE = 'home';

declare module '@/ui/inspiration/dailyInspiration' {
  interface PageRecord {
    /** Features and success stories. */
    recommendedArticles?: Article[];
    /**
     * Optional, like the field above, so readers need a fallback for a page without it.
     */
    recommendedRecipes?: Article[];
  }
}

/**
 * Shared by the inspiration itself and its three pickers, so that a link and its image have one
 * shape throughout.
 */
const targetFields = { link: s.text, image: imageShape };
const target = s.record({}, targetFields);

const homePageSchema = s.record(
  {},
  {
    dailyInspiration: s.record(
      { _type: s.text },
      {
        ...targetFields,
        backgroundPalette: s.text,
        title: s.text,
        text: s.text,
        recipePicker: target,
        featurePicker: target,
        storyPicker: target,
      },
    ),
    // A feature's tile has no field that a story's hasn't.
    recommendedArticles: s.feed(successStorySchema),
    recommendedRecipes: s.feed(recipeSchema),
  },
);

export const getHomePage = () => getStaticContent(HOME_PAGE, false, undefined, homePageSchema);

const trendingPostsSelector = makeCollectionPaginationViewSelector(
  collectionViewIds.TRENDING_COMMUNITY_ARTICLES,
  entityTypes.POST,
);

/**
 * Posts come first, then articles, then recipes. Null posts are dropped and a page that hasn't
 * arrived counts as empty, so posts [a, null] with no page give [a]. The memo keeps the same array
 * until an input changes.
 */
export const trendingItemsSelector = createSelector(
  [
    (state: RootState) => trendingPostsSelector(state).entities,
    (state: RootState) => pageSelector(state, HOME_PAGE),
  ],
  (posts, page): Article[] => [
    ...posts.filter((post) => post !== null),
    ...(page?.recommendedArticles ?? []),
    ...(page?.recommendedRecipes ?? []),
  ],
);
