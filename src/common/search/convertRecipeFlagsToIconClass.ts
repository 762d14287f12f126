import { type IconName, iconNames } from '@/ui/icons/iconNames';

/** The bits that a recipe's `characteristics` are made of. */
export const recipeCharacteristics = {
  containsDairy: 64,
  containsGluten: 128,
  vegetarian: 256,
  freezerFriendly: 512,
  px: 1024,
  vegan: 2048,
} as const;

const symbols: { bit: number; isShownWhenSet: boolean; icon: IconName }[] = [
  { bit: recipeCharacteristics.containsDairy, isShownWhenSet: false, icon: iconNames.DAIRY_FREE },
  { bit: recipeCharacteristics.containsGluten, isShownWhenSet: false, icon: iconNames.GLUTEN_FREE },
  { bit: recipeCharacteristics.vegetarian, isShownWhenSet: true, icon: iconNames.VEGETARIAN },
  { bit: recipeCharacteristics.freezerFriendly, isShownWhenSet: true, icon: iconNames.FREEZER_FRIENDLY },
  { bit: recipeCharacteristics.px, isShownWhenSet: true, icon: iconNames.PX },
  { bit: recipeCharacteristics.vegan, isShownWhenSet: true, icon: iconNames.VEGAN },
];

/** The symbols under which a recipe goes. */
export const convertRecipeFlagsToIconClass = (characteristics = 0): IconName[] =>
  symbols
    .filter(({ bit, isShownWhenSet }) => Boolean(characteristics & bit) === isShownWhenSet)
    .map(({ icon }) => icon);
