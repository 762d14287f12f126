import { isExcludingRedMeat, isVegan, isVegetarian } from '@/auth/profile/profileSelectors';
import type { RootState } from '@/store/types';

export const dietPreference = { MEAT: 1, VEGETARIAN: 2, VEGAN: 3 } as const;
export type Diet = (typeof dietPreference)[keyof typeof dietPreference];

/** The example day: breakfast, lunch, dinner. */
export const introRecipeSlugs = {
  VEG: ['the-munch-brunch-veggie-breakfast', 'cajun-black-bean-soup', 'mushroom-rigatoni'],
  VEGAN: ['tofu-scramble', 'roasted-yellow-pepper-soup', 'mushroom-rigatoni'],
  MEAT: ['the-big-breakfast', 'cajun-black-bean-soup', 'mexican-chicken-pasta'],
} as const;

export const dietTypeSelector = (state: RootState): Diet => {
  if (isVegan(state)) return dietPreference.VEGAN;
  const prefersVeg = isVegetarian(state) || isExcludingRedMeat(state);
  return prefersVeg ? dietPreference.VEGETARIAN : dietPreference.MEAT;
};

export const recipeSlugsOf = (diet: Diet) => {
  if (diet === dietPreference.VEGAN) return introRecipeSlugs.VEGAN;
  return diet === dietPreference.VEGETARIAN ? introRecipeSlugs.VEG : introRecipeSlugs.MEAT;
};
