/*
 * Ties each of the learning feature's five screen names to its component. The type declaration
 * takes the props from the components themselves, so changing a component's props changes what
 * navigating to it must pass.
 */
import type { FeatureScreens, PropsOf } from '@/navigation/screens';
import { FoodGuidesSubcategory } from './foodGuides/category/FoodGuidesSubcategory';
import { FoodGuidesIntroContainer } from './foodGuides/intro/FoodGuidesIntroContainer';
import { FoodGuidesCategoryOverview } from './foodGuides/overview/FoodGuidesCategoryOverview';
import { StepsToSuccessContainer } from './lesson/StepsToSuccessContainer';
import { VittaraIntroContainer } from './vittaraIntro/VittaraIntroContainer';

declare module '@/navigation/screens' {
  interface Screens {
    /**
     * The container doesn't have to declare notificationData: it is added here as optional and
     * unknown, so its shape must be checked before use.
     */
    STEPS_TO_SUCCESS: PropsOf<typeof StepsToSuccessContainer> & { notificationData?: unknown };
    VITTARA_INTRO: PropsOf<typeof VittaraIntroContainer>;
    FOOD_GUIDES_INTRO: PropsOf<typeof FoodGuidesIntroContainer>;
    FOOD_GUIDES_CATEGORY_OVERVIEW: PropsOf<typeof FoodGuidesCategoryOverview>;
    FOOD_GUIDES_SUBCATEGORY: PropsOf<typeof FoodGuidesSubcategory>;
  }
}

export const screens: FeatureScreens<'learning'> = {
  STEPS_TO_SUCCESS: StepsToSuccessContainer,
  VITTARA_INTRO: VittaraIntroContainer,
  FOOD_GUIDES_INTRO: FoodGuidesIntroContainer,
  FOOD_GUIDES_CATEGORY_OVERVIEW: FoodGuidesCategoryOverview,
  FOOD_GUIDES_SUBCATEGORY: FoodGuidesSubcategory,
};
