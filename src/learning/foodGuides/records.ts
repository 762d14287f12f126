/*
 * Describes the food guide data as schemas and infers the TypeScript types from them, so that a
 * field is changed in one place. The schemas nest: a food category holds subcategories, which hold
 * items, which may hold variants. Three of the resulting types are registered as store entities at
 * the end.
 */
import { pictureSchema } from '@/common/tiles/blocks/records';
import * as s from '@/gateway/schema';

const guideCategorySchema = s.record(
  { id: s.id, name: s.text, slug: s.text },
  { categoryImage: pictureSchema },
);
export type GuideCategory = s.Infer<typeof guideCategorySchema>;

/**
 * Fields in the second argument are optional in the inferred type, so readers need a fallback for
 * both, as `buildCategoryList` has for `categories`.
 */
export const foodGuideSchema = s.record(
  {},
  { introduction: s.text, categories: s.feed(guideCategorySchema) },
);
export type FoodGuide = s.Infer<typeof foodGuideSchema>;

const itemSchema = s.record(
  { id: s.id, name: s.text },
  {
    nutritionalProperties: s.textOrNumber,
    zetValue: s.vital(s.number),
    variants: s.feed(s.record({ name: s.text }, { zetValue: s.vital(s.number) })),
  },
);
export type GuideItem = s.Infer<typeof itemSchema>;

const subCategorySchema = s.record(
  { id: s.id, name: s.text },
  { disclaimer: s.text, items: s.feed(itemSchema) },
);
export type SubCategory = s.Infer<typeof subCategorySchema>;

const tipSchema = s.record({}, { title: s.text, description: s.text });
export type FoodTip = s.Infer<typeof tipSchema>;

export const foodCategorySchema = s.record(
  { id: s.id },
  { description: s.text, tips: s.feed(tipSchema), subCategories: s.feed(subCategorySchema) },
);
export type FoodCategory = s.Infer<typeof foodCategorySchema>;

/**
 * All four ids are optional here, unlike in `ItemData`. The overview matches on `categoryId`
 * alone, so one highlighted item is enough to mark its whole category.
 */
const highlightSchema = s.record(
  {},
  { parentCategoryId: s.id, categoryId: s.id, subCategoryId: s.id, itemId: s.id },
);

export const highlightsSchema = s.record({}, { id: s.id, items: s.feed(highlightSchema) });
export type Highlights = s.Infer<typeof highlightsSchema>;

/** Where the service files a highlight. */
export type ItemData = {
  parentCategoryId: number;
  categoryId: number;
  subCategoryId: number;
  itemId: number;
};

/**
 * Declaration merging adds these keys to the store's `Entities` interface. It exists for the type
 * checker only and creates nothing at run time.
 */
declare module '@/store/entities/entityTypes' {
  interface Entities {
    foodTypeParentCategories: FoodGuide;
    foodTypeCategories: FoodCategory;
    foodGuideHighlights: Highlights;
  }
}
