import type { FeatureScreens, UnsettledProps } from '@/navigation/screens';
import { NotHereYet } from '@/ui/loading/NotHereYet';

declare module '@/navigation/screens' {
  interface Screens {
    STEPS_TO_SUCCESS: UnsettledProps;
    VITTARA_INTRO: UnsettledProps;
    FOOD_GUIDES_INTRO: UnsettledProps;
    FOOD_GUIDES_CATEGORY_OVERVIEW: UnsettledProps;
    FOOD_GUIDES_SUBCATEGORY: UnsettledProps;
  }
}

export const screens: FeatureScreens<'learning'> = {
  STEPS_TO_SUCCESS: NotHereYet,
  VITTARA_INTRO: NotHereYet,
  FOOD_GUIDES_INTRO: NotHereYet,
  FOOD_GUIDES_CATEGORY_OVERVIEW: NotHereYet,
  FOOD_GUIDES_SUBCATEGORY: NotHereYet,
};
