import type { Recipe } from '@/common/search/records';
import { dateFormats } from '@/config/dateFormats';
import * as s from '@/gateway/schema';
import { debugLog } from '@/platform/reporting/debugLog';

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
const foodFieldsSchema = s.record(
  {
    /** Set when it is one of the member's own foods. */
    customFoodId: s.nullish(s.text),
  },
  {
    portionId: s.id,
    productId: s.id,
    productName: s.text,
    portionDescription: s.text,
    portionWeight: s.number,
    brandId: s.id,
    brandName: s.text,
    displayName: s.text,
    /** A `VittaraCategory` code. */
    vittaraCategory: s.vital(s.textOrNumber),
    vittaraCategoryFlags: s.number,
    zetValue: s.vital(s.number),
    /** "FREE" for a food without Zets. */
    zetString: s.text,
    /** Fibre, calcium, Pacefood, protein, wholegrain. */
    isF: s.flag,
    isC: s.flag,
    isS: s.flag,
    isP: s.flag,
    isW: s.flag,
    isBonavitA: s.flag,
    isBonavitB: s.flag,
    isBonavitC: s.flag,
    couldBeABonavitA: s.flag,
    couldBeABonavitB: s.flag,
    couldBeABonavitC: s.flag,
  },
);
export type FoodFields = s.Infer<typeof foodFieldsSchema>;

/** A food that a search or a barcode has found. */
export const foundFoodSchema = s.record(
  { ...foodFieldsSchema.entries, portionId: s.id },
  {
    /** Words of the search that the food doesn't match. */
    missingWords: s.feed(s.text),
  },
);
export type FoodSearchResult = s.Infer<typeof foundFoodSchema>;

/** A recent or bookmarked food. */
export const listedFoodSchema = s.record({ portionId: s.id, productDetails: foodFieldsSchema }, { id: s.id });
export type ListedFoodRow = s.Infer<typeof listedFoodSchema>;

/** One of the member's own foods, as the service tells it. */
export const customFoodSchema = s.record(
  { name: s.text, vittaraCategory: s.textOrNumber },
  {
    /** The name as it was typed. */
    rawName: s.text,
    /** A Zerofood's is 0. */
    portionName: s.map(s.textOrNumber, (name) => String(name || '')),
    zets: s.vital(s.number),
  },
);
export type CustomFoodRow = s.Infer<typeof customFoodSchema>;

/** A food as lists deliver it: found, recent, bookmarked, one's own, or planned. */
export type FoodRecord = Partial<FoodSearchResult & CustomFoodRow> &
  Partial<Pick<PlannedFood, 'multiplePortionOrFractionOfZetValue' | 'plannedRecipeId'>> & {
    id?: string | number;
  };

const plannedItemSchema = s.record(
  {
    id: s.text,
    mealCategoryId: s.number,
    /** Orders the day's rows. */
    dateCreatedUtc: s.orElse(s.text, ''),
  },
  {
    multiplePortionOrFractionOfZetValue: s.vital(s.number),
    memberId: s.id,
    plannedDayId: s.text,
    planDate: s.text,
    planDateUtc: s.text,
    bonavitZetned: s.flag,
  },
);

export const plannedFoodSchema = s.record(
  {
    ...foodFieldsSchema.entries,
    ...plannedItemSchema.entries,
    /** "-1", null or absent for a food planned on its own. */
    plannedRecipeId: s.nullish(s.text),
  },
  { lastUpdatedDateTimeUtc: s.text, zfBxId: s.number },
);
export type PlannedFood = s.Infer<typeof plannedFoodSchema>;

export const plannedRecipeSchema = s.record(
  {
    ...plannedItemSchema.entries,
    recipeId: s.id,
  },
  {
    /** Told as 0, it costs nothing. */
    zets: s.vital(s.number),
    name: s.text,
    displayName: s.text,
    contentId: s.map(s.id, String),
    slug: s.text,
    zetString: s.text,
    elantoZetValue: s.vital(s.number),
    characteristics: s.number,
  },
);
export type PlannedRecipe = s.Infer<typeof plannedRecipeSchema> & { plannedRecipeId?: undefined };

/** A recipe as the day shows it, with its foods. */
export type RecipeRow = PlannedRecipe & { associatedFood: PlannedFood[] };
export type PlannedItem = PlannedFood | PlannedRecipe;
export type DayRow = PlannedFood | RecipeRow;

/** One member's plan for one date. */
export const plannedDaySchema = s.record(
  {
    id: s.text,
    /** A PX plan day; else an Elanto day. */
    isPX: s.vital(s.orElse(s.flag, false)),
    food: s.orElse(s.list(plannedFoodSchema), []),
    recipes: s.orElse(s.list(plannedRecipeSchema), []),
  },
  { memberId: s.id, planDateUtc: s.text },
);
export type PlannedDay = s.Infer<typeof plannedDaySchema>;

/** A kind of which nothing is told has not been used. */
const usedBonavits = s.vital(s.orElse(s.number, 0));

export const dayTotalsSchema = s.map(
  s.record(
    {
      totalZetsForDay: s.number,
      totalAvailableZets: s.number,
      totalBonavitAForDay: usedBonavits,
      totalBonavitBForDay: usedBonavits,
      totalBonavitCForDay: usedBonavits,
    },
    {
      totalZetsStringRepresentation: s.text,
      allowedBonavitTotal: s.vital(s.number),
      /** The service recommends calcium for the Bonavit choices that are left. */
      displayCalciumWarning: s.flag,
    },
  ),
  ({ totalZetsStringRepresentation: text, ...totals }) => ({
    ...totals,
    totalZetsStringRepresentation: text || String(totals.totalZetsForDay),
  }),
);
/** The app adds the date that it asked for. */
export type DayTotals = s.Infer<typeof dayTotalsSchema> & { date: string };

export const mealCategorySchema = s.record({ id: s.number, name: s.text });
export type MealCategory = s.Infer<typeof mealCategorySchema>;

/** Any other number is an activity that the member has logged by hand. */
export const ActivitySource = { VIDEO: 1, WEARABLE: 2, STEPS: 3 } as const;

/** The bit of a muscle-strengthening type among its categories. */
export const STRENGTHENING = 1;

/** A copy of the video, a tracker's record of a workout or its count of steps; else empty. */
const activityMetadataSchema = s.record(
  {},
  {
    id: s.id,
    title: s.text,
    description: s.text,
    longDescription: s.text,
    equipmentRequired: s.text,
    activityType: s.textOrNumber,
    movessaLevel: s.number,
    segmentDuration: s.number,
    media: s.record({}, { content: s.text }),
    /** "wearable" for an imported workout. */
    metadataType: s.text,
    source: s.text,
    activityName: s.text,
    startDateTime: s.text,
    steps: s.number,
  },
);
export type ActivityMetadata = s.Infer<typeof activityMetadataSchema>;

/** A day as it is written. Read as a time, a midnight in UTC is the day before wherever that is west of Greenwich. */
export const writtenDay = s.map(s.text, (date) => date.slice(0, 10));

export const plannedActivitySchema = s.record(
  {
    id: s.id,
    plannedDate: writtenDay,
    status: s.number,
    /** Such as "PT1H30M". A count of steps has none. */
    duration: s.vital(s.orElse(s.text, '')),
  },
  {
    profileId: s.id,
    activityTypeId: s.id,
    activityTypeTitle: s.text,
    activityTypeDescription: s.text,
    activityTypeCategories: s.number,
    plannedDateUTC: s.text,
    /** The award attempt that the service counts it towards. */
    activityGoalId: s.vital(s.id),
    /** The activity that earns the entry award. */
    isNewActivity: s.flag,
    activitySource: s.vital(s.number),
    videoId: s.id,
    activityMetadata: activityMetadataSchema,
    /** A day's count of steps stands here or in the metadata. */
    steps: s.vital(s.number),
    isSystem: s.flag,
    isReadOnly: s.flag,
    createdDateUTC: s.text,
  },
);
export type PlannedActivity = s.Infer<typeof plannedActivitySchema>;

export const activityTypeSchema = s.record(
  { id: s.id },
  {
    title: s.text,
    description: s.text,
    categories: s.number,
    /** False for one of the member's own. */
    isSystem: s.flag,
    favourite: s.flag,
  },
);
export type ActivityType = s.Infer<typeof activityTypeSchema>;

/** A logged activity in the shape of a type, to be logged again. */
export type RecentActivity = ActivityType &
  Pick<PlannedActivity, 'createdDateUTC' | 'status' | 'activityMetadata' | 'activitySource'> & {
    profileId: null;
    isReadOnly: boolean;
  };

declare module '@/store/entities/entityTypes' {
  interface Entities {
    plannedDay: PlannedDay;
    plannedDayOverview: DayTotals;
    mealCategory: MealCategory;
    plannerActivity: PlannedActivity;
    plannerActivityType: ActivityType;
    searchPlannerActivityType: ActivityType;
    recentPlannerActivity: RecentActivity;
    searchFood: FoodRecord;
    recentFood: FoodRecord;
    bookmarkFood: FoodRecord;
    customFood: FoodRecord;
    /** Recipes that were searched for, and foods found by barcode. */
    foodPlanner: Recipe | FoodRecord;
  }
}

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

export type Removal = { id: string; delete: true };

const mergeItems = <Item extends PlannedItem>(items: Item[], item: Item | Removal): Item[] => {
  if ('delete' in item) return items.filter(({ id }) => id !== item.id);
  const isListed = items.some(({ id }) => id === item.id);
  return isListed ? items.map((old) => (old.id === item.id ? { ...item } : old)) : [...items, { ...item }];
};

/** Fold one changed item into a stored day; `{id, delete: true}` takes it out. */
export const mergeFood = (day: Partial<PlannedDay>, item: PlannedFood | Removal) => ({
  ...day,
  food: mergeItems(day.food ?? [], item),
});
export const mergeRecipe = (day: Partial<PlannedDay>, item: PlannedRecipe | Removal) => ({
  ...day,
  recipes: mergeItems(day.recipes ?? [], item),
});

type Placed = Pick<PlannedItem, 'id' | 'mealCategoryId' | 'multiplePortionOrFractionOfZetValue'>;

/** Finds an item that stands as a change has asked for. */
export const isAs =
  (wanted: Placed) =>
  (item: Placed): boolean =>
    item.id === wanted.id &&
    item.mealCategoryId === wanted.mealCategoryId &&
    item.multiplePortionOrFractionOfZetValue === wanted.multiplePortionOrFractionOfZetValue;

/** True for a day that no longer holds any of them. */
export const hasLost =
  (kind: 'food' | 'recipes', ids: string[]) =>
  (day?: PlannedDay): true | undefined =>
    !day?.[kind].some(({ id }) => ids.includes(id)) || undefined;

export type ItemIds = { foods: string[]; recipes: string[] };
