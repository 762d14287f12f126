import { dateFormats } from '@/config/dateFormats';
import { debugLog } from '@/platform/reporting/debugLog';
import type { Entity } from '@/store/entities/entityActions';

export const FORMAT_DATE = dateFormats.YYYYMMDD;
export const debug = debugLog('foodActions');

/** Plan category of a food; Bonavit C came after the others. */
export const VittaraCategory = {
  ZEROFOOD: 0,
  BONAVIT_A: 1,
  BONAVIT_B: 2,
  ZETS: 3,
  BONAVIT_C: 4,
} as const;
export const BONAVIT_CATEGORIES: readonly number[] = [
  VittaraCategory.BONAVIT_A,
  VittaraCategory.BONAVIT_B,
  VittaraCategory.BONAVIT_C,
];
export type VittaraCategoryCode = (typeof VittaraCategory)[keyof typeof VittaraCategory];

/** A food's details, as search results, recent foods and planned foods carry them. */
export type FoodFields = {
  portionId?: string | number;
  productId?: string;
  productName?: string;
  portionDescription?: string;
  portionWeight?: number;
  brandId?: string;
  brandName?: string;
  displayName?: string;
  /** A `VittaraCategory` code, as number or text. */
  vittaraCategory?: string | number;
  vittaraCategoryFlags?: number;
  zetValue?: number;
  /** "FREE" for a food without Zets. */
  zetString?: string;
  /** Fibre, calcium, Pacefood, protein, wholegrain. */
  isF?: boolean;
  isC?: boolean;
  isS?: boolean;
  isP?: boolean;
  isW?: boolean;
  isBonavitA?: boolean;
  isBonavitB?: boolean;
  isBonavitC?: boolean;
  couldBeABonavitA?: boolean;
  couldBeABonavitB?: boolean;
  couldBeABonavitC?: boolean;
  /** Set when it is one of the member's own foods. */
  customFoodId?: string | null;
};

export type PlannedFood = FoodFields & {
  id: string;
  memberId?: string;
  mealCategoryId: number;
  plannedDayId?: string;
  planDate?: string;
  planDateUtc?: string;
  /** "-1", null or absent for a food planned on its own. */
  plannedRecipeId?: string | null;
  dateCreatedUtc: string;
  lastUpdatedDateTimeUtc?: string;
  multiplePortionOrFractionOfZetValue: number;
  zfBxId?: number;
  bonavitZetned?: boolean;
};

export type PlannedRecipe = {
  id: string;
  recipeId: string | number;
  contentId?: string;
  slug: string;
  name: string;
  memberId?: string;
  mealCategoryId: number;
  plannedDayId?: string;
  planDate?: string;
  planDateUtc?: string;
  zets: number;
  zetString?: string;
  elantoZetValue?: number;
  multiplePortionOrFractionOfZetValue: number;
  characteristics?: number;
  dateCreatedUtc: string;
  bonavitZetned?: boolean;
  plannedRecipeId?: undefined;
};

/** A recipe as the day shows it, with its foods. */
export type RecipeRow = PlannedRecipe & { associatedFood: PlannedFood[] };
export type PlannedItem = PlannedFood | PlannedRecipe;
export type DayRow = PlannedFood | RecipeRow;

/** One member's plan for one date. */
export type PlannedDay = {
  id: string;
  memberId: string;
  planDateUtc: string;
  /** A PX plan day; else an Elanto day. */
  isPX: boolean;
  food: PlannedFood[];
  recipes: PlannedRecipe[];
};

export type DayTotals = {
  date: string;
  totalZetsForDay: number;
  totalAvailableZets: number;
  totalZetsStringRepresentation: string;
  allowedBonavitTotal?: number;
  totalBonavitAForDay: number;
  totalBonavitBForDay: number;
  totalBonavitCForDay: number;
  /** The service recommends calcium for the Bonavit choices that are left. */
  displayCalciumWarning?: boolean;
};

export type MealCategory = { id: number; name: string };

export const isRecipe = (item: PlannedItem): item is PlannedRecipe =>
  'recipeId' in item && item.recipeId !== undefined && item.recipeId !== null;
export const isCustomFood = (item: FoodFields): boolean =>
  item.customFoodId !== null && item.customFoodId !== undefined;
/** Planned on its own, not as part of a recipe. */
export const isTopLevel = ({ plannedRecipeId }: { plannedRecipeId?: string | null }): boolean =>
  plannedRecipeId === '-1' || plannedRecipeId === null || plannedRecipeId === undefined;

/** Where an item screen was opened from: that decides whether it adds or changes. */
export const PlannerAreaTypes = {
  SUMMARY: 'summary',
  SEARCH: 'search',
  RECIPEDETAIL: 'recipedetail',
} as const;
export type PlannerAreaType = (typeof PlannerAreaTypes)[keyof typeof PlannerAreaTypes];

export const FOOD_TAB_IDS = { RECENT: 0, BOOKMARK: 1, CUSTOM: 2 } as const;
export const customFoodSortType = 'Name';

/** `ACHIEVED` also marks a completed activity; only goals are forfeited. */
export const PlannedActivityStatus = { COMMITTED: 0, ACHIEVED: 1, FORFEITED: 2 } as const;
export const IS_BLOCKING_ERROR = 'isBlockingError';

/** A recipe's Zets count per item, not per serving. */
export const zetValueLabels = { EACH: 'each' } as const;

type Change = { id: string; delete?: boolean };

const mergeItems =
  (list: 'food' | 'recipes') =>
  (stored: Entity, change: Entity): Entity => {
    const items = (stored[list] as Change[] | undefined) ?? [];
    const item = change as Change;
    if (item.delete) return { ...stored, [list]: items.filter(({ id }) => id !== item.id) };
    const isListed = items.some(({ id }) => id === item.id);
    return {
      ...stored,
      [list]: isListed
        ? items.map((old) => (old.id === item.id ? { ...item } : old))
        : [...items, { ...item }],
    };
  };

/** Fold one changed item into a stored day; `{id, delete: true}` takes it out. */
export const mergeFood = mergeItems('food');
export const mergeRecipe = mergeItems('recipes');

export type ItemIds = { foods: string[]; recipes: string[] };
