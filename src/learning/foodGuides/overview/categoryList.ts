/*
 * Turns the stored guides into the flat list that the overview shows. Categories are first
 * gathered group by group and tagged with their origin, then each is marked by whether its id is
 * among the highlights.
 */
import { type FoodGroup, FoodGroupNames, groupsOf } from '../foodGroups';
import type { GuidesBySlug } from '../foodGuideSelectors';
import type { GuideCategory, Highlights } from '../records';

/** `parentSlug` only in the combined guide. */
type ListedCategory = GuideCategory & { foodGroup: FoodGroup; parentSlug?: string };
export type OverviewCategory = ListedCategory & { isHighlighted: boolean };

export const buildCategoryList = (
  guides: GuidesBySlug,
  mergeBonavits: boolean | undefined,
  foodGroup: FoodGroup | undefined,
): ListedCategory[] =>
  groupsOf({ foodGroup, mergeBonavits }).flatMap((group) => {
    const slug = FoodGroupNames[group];
    const origin = { foodGroup: group, parentSlug: mergeBonavits ? slug : undefined };
    // `origin` is spread last so that it wins over a field of the same name in the category.
    return (guides[slug]?.categories ?? []).map((category) => ({ ...category, ...origin }));
  });

export const applyHighlights = (list: ListedCategory[], { items = [] }: Highlights): OverviewCategory[] => {
  // Ids are compared as text, since a Set would treat 7 and "7" as different.
  const marked = new Set(items.map(({ categoryId }) => String(categoryId)));
  return list.map((category) => ({ ...category, isHighlighted: marked.has(String(category.id)) }));
};
