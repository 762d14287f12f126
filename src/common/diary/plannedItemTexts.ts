import type { GetMessage } from '@/messages/catalogue';
import { portionsToFraction } from './indicators/portionsToFraction';
import { isFree, ZetStrings } from './indicators/ZetStrings';
import { zetsToLocale } from './indicators/zetsToLocale';
import { BONAVIT_CATEGORIES, type FoodFields } from './records';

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

/** "1½ x Porridge". */
export const nameTextOf = (item: ItemFields, getMessage: GetMessage): string => {
  const NAME = item.displayName || item.name || '';
  const QUANTITY = quantityOf(item);
  return QUANTITY ? getMessage('food.quantity', { QUANTITY, NAME }) : NAME;
};

type ZetText = { isFree: boolean; text: string };

/** Nothing for what counts as a Bonavit, or a recipe of which no Zets are told. */
export const zetTextOf = (item: ItemFields, getMessage: GetMessage): ZetText | undefined => {
  const { zets, elantoZetValue, zetValue = 0, zetString, recipeId } = item;
  if (item.bonavitZetned || BONAVIT_CATEGORIES.includes(Number(item.vittaraCategory))) return undefined;
  if (isFree(item)) return { isFree: true, text: getMessage('food.free') };

  const portions = item.multiplePortionOrFractionOfZetValue ?? 1;
  const text = recipeId
    ? zetsToFraction((zets || elantoZetValue || zetValue) * portions) || zetString
    : zetString || getMessage('general.zets.noLabel', zetsToLocale(zets ?? zetValue));
  return text ? { isFree: false, text: text.trim() } : undefined;
};

export const spokenZets = ({ isFree, text }: ZetText, getMessage: GetMessage): string => {
  if (isFree) return text;
  return getMessage(text === '1' || text === '½' ? 'food.kivo' : 'food.kivos', { KIVOS: text });
};
