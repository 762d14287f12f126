import { BONAVIT_CATEGORIES, VittaraCategory, type VittaraCategoryCode } from '@/common/diary/records';
import type { PlainMessageKey } from '@/messages/catalogue';
import { colors } from '@/ui/theme/colors';

const { ZEROFOOD, BONAVIT_A, BONAVIT_B, BONAVIT_C, ZETS } = VittaraCategory;

export type FoodGroup = VittaraCategoryCode;

/** One food group's guide, or that of all Bonavits together. */
export type GuideChoice = { foodGroup?: FoodGroup; mergeBonavits?: boolean };

/** The guides' slugs. */
export const FoodGroupNames = {
  [ZEROFOOD]: 'zerofood',
  [BONAVIT_A]: 'bonavit-calcium',
  [BONAVIT_B]: 'bonavit-fibre',
  [ZETS]: 'kivos',
  [BONAVIT_C]: 'bonavit-healthy-fats',
} as const;

/** Holds only the combined guide's introduction. */
const BONAVITS_SLUG = 'bonavits';

export const FoodGuideColors: Record<FoodGroup, string> = {
  [ZEROFOOD]: colors.green400,
  [BONAVIT_A]: colors.blue400,
  [BONAVIT_B]: colors.orange400,
  [ZETS]: colors.purple400,
  [BONAVIT_C]: colors.banana400,
};

export const FoodGroupTitles: Partial<Record<FoodGroup, string>> = {
  [ZEROFOOD]: 'Unlimited Zerofood',
  [ZETS]: 'Kivos',
};

export const HighlighterText: Partial<Record<FoodGroup, PlainMessageKey>> = {
  [ZEROFOOD]: 'foodGuides.highlightingText.zerofood',
  [ZETS]: 'foodGuides.highlightingText.zets',
};

export const getParentCategoryId = (foodGroup: FoodGroup) => foodGroup + 1;

const bonavitGroups = BONAVIT_CATEGORIES as readonly FoodGroup[];

export const BONAVIT_HIGHLIGHT_KEYS = bonavitGroups.map(getParentCategoryId);

export const groupsOf = ({ foodGroup, mergeBonavits }: GuideChoice): readonly FoodGroup[] => {
  if (mergeBonavits) return bonavitGroups;
  return foodGroup === undefined ? [] : [foodGroup];
};

/** The guide whose introduction heads the overview. */
export const introductionSlugOf = ({ foodGroup, mergeBonavits }: GuideChoice) =>
  mergeBonavits || foodGroup === undefined ? BONAVITS_SLUG : FoodGroupNames[foodGroup];
