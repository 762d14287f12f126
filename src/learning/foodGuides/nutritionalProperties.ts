import { iconNames } from '@/ui/icons/iconNames';
import { decodeBitwiseValue } from '@/ui/numbers/bitwiseFilterHelpers';
import type { GuideItem } from './records';

export const NutritionalPropertyBit = {
  None: 0,
  Calcium: 1,
  Fibre: 2,
  Protein: 4,
  Speed: 8,
  Wholegrain: 16,
} as const;

export const NutritionalProperty = { CALCIUM: 0, FIBRE: 1, PROTEIN: 2, SPEED: 3, WHOLEGRAIN: 16 } as const;

const { CALCIUM, FIBRE, PROTEIN, SPEED, WHOLEGRAIN } = NutritionalProperty;

export const NutritionalFlags = {
  [NutritionalPropertyBit.Calcium]: CALCIUM,
  [NutritionalPropertyBit.Fibre]: FIBRE,
  [NutritionalPropertyBit.Protein]: PROTEIN,
  [NutritionalPropertyBit.Speed]: SPEED,
  [NutritionalPropertyBit.Wholegrain]: WHOLEGRAIN,
};

export const nutritionalPropertiesIcons = {
  [CALCIUM]: iconNames.CALCIUM,
  [FIBRE]: iconNames.FIBRE,
  [PROTEIN]: iconNames.PROTEIN,
  [SPEED]: iconNames.SPEED,
  [WHOLEGRAIN]: iconNames.WHOLEGRAIN,
};

export const nutritionalPropertiesText = {
  [CALCIUM]: 'foodGuides.icons.calcium',
  [FIBRE]: 'foodGuides.icons.fibre',
  [PROTEIN]: 'foodGuides.icons.protein',
  [SPEED]: 'foodGuides.icons.speed',
  [WHOLEGRAIN]: 'foodGuides.icons.wholegrain',
} as const;

/** Each once, in the order in which the items first have them. */
export const propertiesOf = (items: readonly Pick<GuideItem, 'nutritionalProperties'>[]) => [
  ...new Set(items.flatMap((item) => decodeBitwiseValue(item.nutritionalProperties, NutritionalFlags))),
];
