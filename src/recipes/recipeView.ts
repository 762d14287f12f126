import { type EntityViewRecord, pageShowing } from '@/store/view/entityView';

export const GET_RECIPE_DETAIL = 'recipeActions/GET_RECIPE_DETAIL';

declare module '@/store/view/view' {
  interface ViewPages {
    recipeDetail: { recipe: EntityViewRecord };
  }
}

export const recipeDetailReducer = pageShowing('recipe', GET_RECIPE_DETAIL);
