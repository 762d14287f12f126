import type {
  PlannedDay as AppDay,
  PlannedFood as AppFood,
  PlannedRecipe as AppRecipe,
  DayTotals,
  MealCategory,
} from '@/common/diary/records';

/** The app reads a row without its portions or Zets, too; the service always knows them. */
type WithPortions<Item> = Item & { multiplePortionOrFractionOfZetValue: number };
export type PlannedFood = WithPortions<AppFood>;
export type PlannedRecipe = WithPortions<AppRecipe> & { zets: number };
export type PlannedDay = Omit<AppDay, 'planDateUtc' | 'food' | 'recipes'> & {
  planDateUtc: string;
  food: PlannedFood[];
  recipes: PlannedRecipe[];
};

export type OwnFood = {
  id: string;
  name: string;
  /** The name as the member typed it, which the form shows again. */
  rawName: string;
  portionName: string;
  zets: number;
  /** A `VittaraCategory` code. */
  vittaraCategory: number;
};

export type Bookmark = { id: string; portionId: number };

type PackageUpload = {
  memberId: string;
  barcodeNumber?: string;
  comment: string;
  images: number;
  isComplete: boolean;
};

/** One member's diary and lists. Days by their date, "YYYY-MM-DD". */
export type Diary = {
  days: Record<string, PlannedDay>;
  mealCategories: MealCategory[];
  ownFoods: OwnFood[];
  bookmarks: Bookmark[];
};

export type FoodState = {
  lastId: number;
  diaries: Record<string, Diary>;
  packages: Record<string, PackageUpload>;
};

/** The app adds the date itself. */
export type ServiceTotals = Omit<DayTotals, 'date'>;
