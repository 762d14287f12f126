import type { FoodFields } from '@/common/diary/records';

/** A food as lists deliver it: found, recent, bookmarked, one's own, or planned. */
export type FoodRecord = FoodFields & {
  id?: string | number;
  name?: string;
  /** Of own foods: the name as it was typed, a portion's name, its Zets. */
  rawName?: string;
  portionName?: string;
  zets?: number;
  multiplePortionOrFractionOfZetValue?: number;
  plannedRecipeId?: string | null;
  /** Words of the search that the food doesn't match. */
  missingWords?: string[];
};
