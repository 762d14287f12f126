import type { ItemData } from '@/learning/foodGuides/records';

export const seedHighlights = () => ({
  /** The foods marked in the food guides, by member. */
  highlights: {} as Record<string, ItemData[]>,
});
