import { type DayRow, isRecipe, type PlannedFood } from '@/common/diary/records';

/** `VittaraCategory` codes, as planned foods carry them. */
const vittaraCategoryString = {
  ZEROFOOD: '0',
  BONAVIT_A: '1',
  BONAVIT_B: '2',
  ZETS: '3',
  BONAVIT_C: '4',
} as const;

/** This view has one category of its own. */
export const vittaraViewFlags = { ...vittaraCategoryString, SPEED_ZEROFOOD: '5' } as const;
export type VittaraViewFlag = (typeof vittaraViewFlags)[keyof typeof vittaraViewFlags];

const flagOf = ({ vittaraCategory, isS }: PlannedFood): string => {
  const code = String(vittaraCategory);
  return code === vittaraViewFlags.ZEROFOOD && isS ? vittaraViewFlags.SPEED_ZEROFOOD : code;
};

/** A recipe has no category of its own; its foods stand under theirs. */
export const buildItemsByCategory = (items: DayRow[]): Map<string, PlannedFood[]> => {
  const byCategory = new Map<string, PlannedFood[]>();
  for (const item of items) {
    if (isRecipe(item)) continue;
    const flag = flagOf(item);
    byCategory.set(flag, [...(byCategory.get(flag) ?? []), item]);
  }
  return byCategory;
};
