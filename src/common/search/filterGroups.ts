/** Keys of the filter groups of both recipe searches, in the order they are offered. */
export const recipeFilterKeys = [
  'useFoodPreferences',
  'vittara',
  'cuisine',
  'mealType',
  'seasonal',
  'cookingType',
  'time',
] as const;
