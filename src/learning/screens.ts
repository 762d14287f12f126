import type { FeatureScreens, PropsOf, UnsettledProps } from '@/navigation/screens';
import { NotHereYet } from '@/ui/loading/NotHereYet';
import { FoodGuidesSubcategory } from './foodGuides/category/FoodGuidesSubcategory';
import { FoodGuidesIntroContainer } from './foodGuides/intro/FoodGuidesIntroContainer';
import { FoodGuidesCategoryOverview } from './foodGuides/overview/FoodGuidesCategoryOverview';
import { StepsToSuccessContainer } from './lesson/StepsToSuccessContainer';

declare module '@/navigation/screens' {
  interface Screens {
    STEPS_TO_SUCCESS: PropsOf<typeof StepsToSuccessContainer> & { notificationData?: unknown };
    VITTARA_INTRO: UnsettledProps;
    FOOD_GUIDES_INTRO: PropsOf<typeof FoodGuidesIntroContainer>;
    FOOD_GUIDES_CATEGORY_OVERVIEW: PropsOf<typeof FoodGuidesCategoryOverview>;
    FOOD_GUIDES_SUBCATEGORY: PropsOf<typeof FoodGuidesSubcategory>;
  }
}

export const screens: FeatureScreens<'learning'> = {
  STEPS_TO_SUCCESS: StepsToSuccessContainer,
  VITTARA_INTRO: NotHereYet,
  FOOD_GUIDES_INTRO: FoodGuidesIntroContainer,
  FOOD_GUIDES_CATEGORY_OVERVIEW: FoodGuidesCategoryOverview,
  FOOD_GUIDES_SUBCATEGORY: FoodGuidesSubcategory,
};
