export type FoodState = Record<string, never>;
