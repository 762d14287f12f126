import type { FeatureScreens, UnsettledProps } from '@/navigation/screens';
import { NotHereYet } from '@/ui/loading/NotHereYet';

declare module '@/navigation/screens' {
  interface Screens {
    RECIPES: UnsettledProps;
    RECIPES_DETAIL: UnsettledProps;
    RECIPES_FROM_PLANNER: UnsettledProps;
  }
}

export const screens: FeatureScreens<'recipes'> = {
  RECIPES: NotHereYet,
  RECIPES_DETAIL: NotHereYet,
  RECIPES_FROM_PLANNER: NotHereYet,
};
