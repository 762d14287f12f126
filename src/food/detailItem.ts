import type { PlannedFood } from '@/common/diary/records';
import type { CharacterisedItem } from './characteristics/matchFound';

/** A food or recipe as the detail screens take it: found, one's own, or planned. */
export type DetailItem = CharacterisedItem &
  Partial<Pick<PlannedFood, 'mealCategoryId' | 'plannedDayId' | 'planDate'>> & {
    title?: string;
    elantoZetValue?: number;
  };

export const titleOf = ({ name, displayName, title }: DetailItem): string =>
  name || displayName || title || '';

/** Of one portion; which of the fields holds it depends on where the item comes from. */
export const zetsPerPortion = ({ zets, elantoZetValue, zetValue }: DetailItem): number =>
  zets || elantoZetValue || zetValue || 0;

export const plannedPortion = ({ multiplePortionOrFractionOfZetValue }: DetailItem): number =>
  multiplePortionOrFractionOfZetValue || 1;

export type RecipeItem = DetailItem & {
  /** The id under which the food service plans it; some answers name it `recipeDbId`. */
  recipeId?: string | number;
  recipeDbId?: string | number;
  slug?: string;
  /** Of a planned recipe: the id of its page, "0" when the food service knows none. */
  contentId?: string;
};

export const recipeIdOf = ({ recipeId, recipeDbId }: RecipeItem): string | number | undefined =>
  recipeId ?? recipeDbId;
