import type { FoodState } from './records';
export const seedFood = (_now: Date): FoodState => ({});
