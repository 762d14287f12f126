import { userProfileSelector } from '@/auth/profile/profileSelectors';
import { apiGetCollection, type CollectionFetchResult, GET_NEXT } from '@/gateway/apiGetCollection';
import { apiGetEntity } from '@/gateway/apiGetEntity';
import { statusOf } from '@/gateway/GatewayError';
import { gatewayIds } from '@/gateway/gatewayIds';
import { apiGet } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { searchResultsCollectionId } from '@/store/collections/collectionIds';
import type { CollectionViewId } from '@/store/collections/collectionViewIds';
import { dedupeAsyncThunk } from '@/store/dedupeAsyncThunk';
import { getEntity, recordsOf } from '@/store/entities/entitiesReducer';
import type { EntityId } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk, RootState } from '@/store/types';
import { decodeCharacterReferences } from '@/ui/richText/parseHtml';
import { CONTENT_PAGE_SIZE, type ContentQuery, keepingDetail, withContentSort } from './contentSearch';
import { contentSlots, GET_RECIPE_DETAIL } from './contentSlots';
import { type Recipe, recipeSchema } from './records';
import { SearchType } from './searchQuery';
import { getStaticContent, pageSelector } from './staticContentActions';
import { TOTAL_RECIPE_COUNT } from './supplementary';

export const GET_RECIPES = 'recipeActions/GET_RECIPES';
export const GET_RECIPES_BY_IDS = 'recipeActions/GET_RECIPES_BY_IDS';

const CONTENT = gatewayIds.GATEWAY_CONTENT_V2_AUTH;
const { RECIPE } = entityTypes;
const LANDING_PAGE = 'recipes';

/** The whole recipe, once `getRecipeDetail` has brought it; a list's tile of it doesn't count. */
export const recipeDetailSelector = (state: RootState, slug: string) =>
  recordsOf(state.entities.recipe).find(
    (recipe) => recipe.slug === slug && recipe._source?.actionType === GET_RECIPE_DETAIL,
  );

/** Fetched once in a run. Gives true when there is no such recipe. */
export const getRecipeDetail = dedupeAsyncThunk(
  (slug: string): AppThunk<Promise<{ entity: Recipe; fromCache: boolean } | true>> =>
    async (dispatch) => {
      try {
        return await dispatch(
          apiGetEntity(
            GET_RECIPE_DETAIL,
            CONTENT,
            `/recipes/${slug}`,
            RECIPE,
            { findEntity: (recipe) => recipe.slug === slug, getId: ({ id }) => id },
            {
              answer: s.wrapped(recipeSchema),
              caching: (stored) => stored?._source?.actionType !== GET_RECIPE_DETAIL,
              transformEntity: (recipe) =>
                recipe.tip ? { ...recipe, tip: decodeCharacterReferences(recipe.tip) } : recipe,
              updateEntityView: contentSlots.RECIPE,
            },
          ),
        );
      } catch (error) {
        if (statusOf(error) === 404) return true;
        throw error;
      }
    },
  true,
);

/** For rows of recipes on other screens; the recipe screens have their own, in `recipeSearchActions`. */
export const getRecipes =
  (
    query: ContentQuery = {},
    loadMore = false,
    viewId?: CollectionViewId,
  ): AppThunk<Promise<CollectionFetchResult<typeof RECIPE>>> =>
  (dispatch, getState) => {
    const { diet } = userProfileSelector(getState()) ?? {};
    const requestData = {
      ...withContentSort(query),
      dietaryPreferences: (query.useFoodPreferences && diet) || undefined,
      excludedIds: pageSelector(getState(), LANDING_PAGE)?.foodIdeas?.map(({ id }) => id),
    };
    const limit = query.limit ?? CONTENT_PAGE_SIZE;
    const byId = loadMore ? { limit, from: { param: 'sinceId', key: 'id' } } : { limit };
    const byOffset = { limit, offset: loadMore ? GET_NEXT : 0 };
    return dispatch(
      apiGetCollection(
        GET_RECIPES,
        CONTENT,
        '/recipes/search',
        searchResultsCollectionId({ ...requestData, type: SearchType.RECIPE }),
        query.sort?.endsWith('id') ? byId : byOffset,
        {
          requestData,
          answer: s.page(s.feed(recipeSchema)),
          entityType: RECIPE,
          caching: false,
          transformEntity: (tile) =>
            keepingDetail(GET_RECIPE_DETAIL, getEntity(getState().entities, RECIPE, tile.id), tile),
          updatePaginationView: viewId && { target: viewId, extend: true },
        },
      ),
    );
  };

/** By the ids under which they are planned. Stores nothing. */
export const getRecipesByIds = (recipeIds: EntityId[]): AppThunk<Promise<{ data: Recipe[] }>> =>
  apiGet(
    GET_RECIPES_BY_IDS,
    CONTENT,
    '/recipes',
    { recipeIds, limit: recipeIds.length },
    { answer: s.page(s.feed(recipeSchema)) },
  );

export const getRecipesLandingPage = () =>
  getStaticContent(
    LANDING_PAGE,
    false,
    undefined,
    s.record({}, { foodIdeas: s.feed(s.record({ id: s.id })) }),
  );

export const getTotalRecipeCount = () =>
  apiGet(TOTAL_RECIPE_COUNT, CONTENT, '/recipes/count', null, {
    answer: s.wrapped(s.record({ count: s.number })),
  });
