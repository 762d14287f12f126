import { createSelector } from 'reselect';
import { getEntity } from '@/store/entities/entitiesReducer';
import type { EntityId, EntityMap } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { RootState } from '@/store/types';
import type { IconName } from '@/ui/icons/iconNames';
import { BONAVIT_HIGHLIGHT_KEYS, type FoodGroup, type GuideChoice, getParentCategoryId } from './foodGroups';
import { nutritionalPropertiesIcons, propertiesOf } from './nutritionalProperties';
import type { FoodCategory, GuideItem, Highlights, SubCategory } from './records';

export type DecoratedItem = GuideItem & { icons: IconName[]; highlighted: boolean };
export type DecoratedSubCategory = Omit<SubCategory, 'items'> & {
  items: DecoratedItem[];
  highlightCount: number;
};
type DecoratedCategory = Omit<FoodCategory, 'subCategories'> & {
  subCategories: DecoratedSubCategory[];
};
export type GuidesBySlug = EntityMap<'foodTypeParentCategories'>;

const none = {};

export const makeFoodGuideHighlightsSelector = () =>
  createSelector(
    [
      (state: RootState) => state.entities.foodGuideHighlights,
      (_: RootState, { foodGroup }: GuideChoice) => foodGroup,
      (_: RootState, { mergeBonavits }: GuideChoice) => mergeBonavits,
    ],
    (stored, foodGroup, mergeBonavits): Highlights | null => {
      if (!mergeBonavits)
        return (foodGroup !== undefined && stored?.[getParentCategoryId(foodGroup)]) || null;
      const items = BONAVIT_HIGHLIGHT_KEYS.flatMap((key) => stored?.[key]?.items ?? []);
      return items.length > 0 ? { items } : null;
    },
  );

export const makeFoodGuideCategorySelector =
  () =>
  (state: RootState, { id }: { id: EntityId }) =>
    getEntity(state.entities, entityTypes.FOOD_TYPE_CATEGORIES, id) ?? null;

export const makeFoodGuideOverviewEntitiesSelector = () =>
  createSelector(
    [
      (state: RootState): GuidesBySlug => state.entities.foodTypeParentCategories ?? none,
      (state: RootState): EntityMap<'foodTypeCategories'> => state.entities.foodTypeCategories ?? none,
    ],
    (parentCategoryData, categoryData) => ({ parentCategoryData, categoryData }),
  );

const decorate = (category: FoodCategory, highlights: Highlights | null): DecoratedCategory => {
  const highlightedIds = new Set(highlights?.items?.map(({ itemId }) => String(itemId)));
  const subCategories = (category.subCategories ?? []).map((subCategory) => {
    const items = (subCategory.items ?? []).map((item) => ({
      ...item,
      icons: propertiesOf([item]).map((property) => nutritionalPropertiesIcons[property]),
      highlighted: highlightedIds.has(String(item.id)),
    }));
    return { ...subCategory, items, highlightCount: items.filter((item) => item.highlighted).length };
  });
  return { ...category, subCategories };
};

export const makeDecoratedFoodGuideCategorySelector = () => {
  const selectHighlights = makeFoodGuideHighlightsSelector();
  return createSelector(
    [
      makeFoodGuideCategorySelector(),
      (state: RootState, { foodGroup }: { id: EntityId; foodGroup: FoodGroup }) =>
        selectHighlights(state, { foodGroup }),
    ],
    (category, highlights) => category && decorate(category, highlights),
  );
};
