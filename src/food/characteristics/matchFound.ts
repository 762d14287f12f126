import { ZetStrings } from '@/common/diary/indicators/ZetStrings';
import type { FoodRecord } from '@/common/diary/records';
import { VittaraCategory } from '@/common/diary/records';
import { convertRecipeFlagsToIconClass } from '@/common/search/convertRecipeFlagsToIconClass';
import { iconNames } from '@/ui/icons/iconNames';

type AssociatedFood = Pick<FoodRecord, 'couldBeABonavitA' | 'couldBeABonavitB' | 'couldBeABonavitC'>;
type BonavitChoice = { isBonavitChoiceA?: boolean; isBonavitChoiceB?: boolean; isBonavitChoiceC?: boolean };

/** What tells a food's or a recipe's kind. */
export type CharacterisedItem = FoodRecord & {
  /** Flags of a recipe. */
  characteristics?: number;
  associatedFood?: AssociatedFood[] | null;
  bonavits?: BonavitChoice[] | null;
};

/** When a characteristic applies: its flag is set, or else its test holds. */
export type CharacteristicRule = {
  requiredProp?: keyof CharacterisedItem;
  matches?: (item: CharacterisedItem) => boolean;
};

export const matchFound = ({ requiredProp, matches }: CharacteristicRule, item: CharacterisedItem): boolean =>
  (requiredProp !== undefined && Boolean(item[requiredProp])) || matches?.(item) === true;

export const isZeted = ({ zets, zetString }: CharacterisedItem): boolean =>
  Boolean(zets) || (Boolean(zetString) && zetString !== ZetStrings.FREE);

export const isPx = ({ characteristics }: CharacterisedItem): boolean =>
  convertRecipeFlagsToIconClass(characteristics).includes(iconNames.PX);

/** Where a recipe lists its foods, they alone decide. */
export const isBonavit =
  (kind: 'A' | 'B' | 'C') =>
  ({ vittaraCategory, associatedFood, bonavits }: CharacterisedItem): boolean => {
    if (Number(vittaraCategory) === VittaraCategory[`BONAVIT_${kind}`]) return true;
    if (associatedFood) return associatedFood.some((food) => food[`couldBeABonavit${kind}`]);
    return bonavits?.some((choice) => choice[`isBonavitChoice${kind}`]) ?? false;
  };
