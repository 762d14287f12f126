import type { DayTotals, MealCategory, PlannedDay } from '@/common/diary/records';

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
