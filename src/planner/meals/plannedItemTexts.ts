import { portionsToFraction } from '../../food/indicators/portionsToFraction';
import { ZetStrings } from '../../food/indicators/ZetStrings';
import { zetsToLocale } from '../../food/indicators/zetsToLocale';
import type { GetMessage } from '../../messages/catalogue';
import { type FoodFields, VittaraCategory } from '../records';

/** What a row reads of a planned food or recipe; both fit. */
export type ItemFields = FoodFields & {
  name?: string;
  recipeId?: string | number | null;
  zets?: number;
  elantoZetValue?: number;
  bonavitZetned?: boolean;
  multiplePortionOrFractionOfZetValue?: number;
  /** Words of the search that the food doesn't match. */
  missingWords?: string[];
};

/** A planned recipe's Zets: "1½", "2.55", nothing for 0. */
export const zetsToFraction = (value: number): string => {
  const rounded = Math.round((value + Number.EPSILON) * 100) / 100;
  if (rounded === 0) return '';
  return rounded % 1 === 0.5 ? `${Math.floor(rounded) || ''}½` : String(rounded);
};

/** "1½", or nothing where the row shows the name alone. */
export const quantityOf = (item: ItemFields): string | undefined => {
  const portions = item.multiplePortionOrFractionOfZetValue;
  return item.zetString === ZetStrings.FREE || !portions ? undefined : portionsToFraction(portions);
};

const bonavits: number[] = [VittaraCategory.BONAVIT_A, VittaraCategory.BONAVIT_B, VittaraCategory.BONAVIT_C];

export type ZetText = { isFree: boolean; text: string };

/** Nothing for what counts as a Bonavit. */
export const zetTextOf = (item: ItemFields, getMessage: GetMessage): ZetText | undefined => {
  const { zets, elantoZetValue, zetValue = 0, zetString, recipeId } = item;
  if (item.bonavitZetned || bonavits.includes(Number(item.vittaraCategory))) return undefined;
  if (zetString === ZetStrings.FREE || zets === 0) return { isFree: true, text: getMessage('food.free') };

  const portions = item.multiplePortionOrFractionOfZetValue ?? 1;
  const ofRecipe = recipeId ? zetsToFraction((zets || elantoZetValue || zetValue) * portions) : '';
  const text = ofRecipe || zetString || getMessage('general.zets.noLabel', zetsToLocale(zets ?? zetValue));
  return { isFree: false, text: text.trim() };
};

export const spokenZets = ({ isFree, text }: ZetText, getMessage: GetMessage): string => {
  if (isFree) return text;
  return getMessage(text === '1' || text === '½' ? 'food.kivo' : 'food.kivos', { KIVOS: text });
};
