import { type IconName, iconNames } from '@/ui/icons/iconNames';

/** The bits that a recipe's `characteristics` are made of. */
const symbols: { bit: number; isShownWhenSet: boolean; icon: IconName }[] = [
  { bit: 64, isShownWhenSet: false, icon: iconNames.DAIRY_FREE },
  { bit: 128, isShownWhenSet: false, icon: iconNames.GLUTEN_FREE },
  { bit: 256, isShownWhenSet: true, icon: iconNames.VEGETARIAN },
  { bit: 512, isShownWhenSet: true, icon: iconNames.FREEZER_FRIENDLY },
  { bit: 1024, isShownWhenSet: true, icon: iconNames.PX },
  { bit: 2048, isShownWhenSet: true, icon: iconNames.VEGAN },
];

/** The symbols under which a recipe goes. */
export const convertRecipeFlagsToIconClass = (characteristics = 0): IconName[] =>
  symbols
    .filter(({ bit, isShownWhenSet }) => Boolean(characteristics & bit) === isShownWhenSet)
    .map(({ icon }) => icon);
