import { getRecipeDetail } from '@/common/search/recipeActions';
import type { AppThunk } from '@/store/types';

/** Only the slug, for a recipe that the club no longer has. */
export type RecipeReference = { slug: string; recipeContentId?: string | number; title?: string };

export const getRecipeContentId =
  (slugs: readonly string[]): AppThunk<Promise<RecipeReference[]>> =>
  (dispatch) =>
    Promise.all(
      slugs.map(async (slug) => {
        const found = await dispatch(getRecipeDetail(slug));
        return found === true
          ? { slug }
          : { slug, recipeContentId: found.entity.id, title: found.entity.title };
      }),
    );
