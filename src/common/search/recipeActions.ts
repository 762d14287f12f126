import { gatewayIds } from '@/gateway/gatewayIds';
import { apiGet } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import type { EntityId } from '@/store/entities/entityActions';
import type { AppThunk } from '@/store/types';

export const GET_RECIPES_BY_IDS = 'recipeActions/GET_RECIPES_BY_IDS';

/** A recipe as the content service tells it. */
export const recipeContentSchema = s.record(
  {
    /** The content's id: what bookmarks name. */
    id: s.map(s.id, String),
  },
  {
    /** The id under which the food service plans the recipe; some answers name it `recipeDbId`. */
    recipeId: s.id,
    recipeDbId: s.id,
    slug: s.text,
    title: s.text,
    characteristics: s.number,
    zets: s.number,
    zetsType: s.text,
  },
);
export type RecipeContent = s.Infer<typeof recipeContentSchema>;

export const getRecipesByIds =
  (recipeIds: EntityId[]): AppThunk<Promise<{ data: RecipeContent[] }>> =>
  (dispatch) =>
    dispatch(
      apiGet(
        GET_RECIPES_BY_IDS,
        gatewayIds.GATEWAY_CONTENT_V2_AUTH,
        '/recipes',
        {
          recipeIds,
          limit: recipeIds.length,
        },
        { answer: s.page(s.feed(recipeContentSchema)) },
      ),
    );
