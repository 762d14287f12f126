import type { BonavitCheck, RecipeBonavitCheck } from '@/common/diary/bonavitChecks';
import { dayjs } from '@/platform/dates';
import { type DetailItem, type RecipeItem, recipeIdOf } from '../detailItem';

/** How much of an item is planned, and where. */
export type Placing = { portion: number; mealCategoryId: number; planDate: string };

export const buildFoodBonavitPayload = (
  item: DetailItem,
  { portion, mealCategoryId, planDate }: Placing,
): BonavitCheck => ({
  planDate,
  mealCategoryId,
  multiplePortionOrFractionOfZetValue: portion,
  portionId: item.portionId,
  foodId: item.id,
  customFoodId: item.customFoodId ?? undefined,
  plannedRecipeId: item.plannedRecipeId ?? undefined,
});

export const buildRecipeBonavitPayload = (
  item: RecipeItem,
  { portion, mealCategoryId, planDate }: Placing,
): RecipeBonavitCheck => ({
  // Of all requests, only this one names the day by its first moment on the phone.
  planDate: dayjs(planDate).startOf('day').toISOString(),
  mealCategoryId,
  multiplePortionOrFractionOfZetValue: portion,
  plannedDayId: item.plannedDayId || 0,
  recipeId: recipeIdOf(item) ?? 0,
  slug: item.slug,
  characteristics: item.characteristics,
});
