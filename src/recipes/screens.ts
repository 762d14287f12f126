import type { FeatureScreens } from '@/navigation/screens';
import { RecipesDetailContainer, type RecipesDetailContainerProps } from './detail/RecipesDetailContainer';
import {
  RecipeSearchContainer,
  type RecipeSearchOpening,
  RecipesFromPlannerContainer,
} from './search/RecipeSearchContainer';

declare module '@/navigation/screens' {
  interface Screens {
    RECIPES: RecipeSearchOpening;
    RECIPES_DETAIL: RecipesDetailContainerProps;
    RECIPES_FROM_PLANNER: RecipeSearchOpening;
  }
}

export const screens: FeatureScreens<'recipes'> = {
  RECIPES: RecipeSearchContainer,
  RECIPES_DETAIL: RecipesDetailContainer,
  RECIPES_FROM_PLANNER: RecipesFromPlannerContainer,
};
