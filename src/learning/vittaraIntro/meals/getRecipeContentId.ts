/*
 * Looks up all the given recipe slugs at once and gives one record per slug, in the order of the
 * slugs. A lookup answered with `true` leaves the bare slug, while one that rejects makes the
 * whole promise reject.
 */
import { getRecipeDetail } from '@/common/search/recipeActions';
import type { EntityId } from '@/store/entities/entityActions';
import type { AppThunk } from '@/store/types';

/** A recipe that wasn't found has only its slug. */
export type RecipeData = { slug: string; recipeContentId?: EntityId; title?: string };

export const getRecipeContentId =
  (slugs: readonly string[]): AppThunk<Promise<RecipeData[]>> =>
  (dispatch) =>
    Promise.all(
      slugs.map(async (slug) => {
        const result = await dispatch(getRecipeDetail(slug));
        return result === true
          ? { slug }
          : { slug, recipeContentId: result.entity.id, title: result.entity.title };
      }),
    );
