import { gatewayIds } from '@/gateway/gatewayIds';
import { apiGet } from '@/gateway/requests';
import type { Entity, EntityId } from '@/store/entities/entityActions';
import type { AppThunk } from '@/store/types';

export const GET_RECIPES_BY_IDS = 'recipeActions/GET_RECIPES_BY_IDS';

/** A recipe as the content service tells it. */
export type RecipeContent = Entity & {
  /** The content's id: what bookmarks name. */
  id: string;
  /** The id under which the food service plans the recipe; some answers name it `recipeDbId`. */
  recipeId?: EntityId;
  recipeDbId?: EntityId;
  slug?: string;
  title?: string;
  characteristics?: number;
  zets?: number;
  zetsType?: string;
};

export const getRecipesByIds =
  (recipeIds: EntityId[]): AppThunk<Promise<{ data: RecipeContent[] }>> =>
  (dispatch) =>
    dispatch(
      apiGet<{ data: RecipeContent[] }>(GET_RECIPES_BY_IDS, gatewayIds.GATEWAY_CONTENT_V2_AUTH, '/recipes', {
        recipeIds,
        limit: recipeIds.length,
      }),
    );
