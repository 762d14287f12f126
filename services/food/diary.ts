/*
 * Holds the rules of the food diary: how days, foods and recipes are planned, changed, copied and
 * added up. The functions change the state and the days they are given. A food is first counted by
 * `countedAs`, as a Bonavit, in Zets or as free; the totals then rely on that stored category.
 * Foods of a recipe are ordinary rows of the day that point to their recipe, so changes to either
 * have to keep the two in step.
 */
import type { FoodFields } from '@/common/diary/records';
import { type BonavitKind, bonavitKind, category, type Food, zetText } from './catalogue';
import type { Recipe } from './recipes';
import type {
  Diary,
  FoodState,
  OwnFood,
  PlannedDay,
  PlannedFood,
  PlannedRecipe,
  ServiceTotals,
} from './records';

export const dailyZets = 15;
export const dailyBonavits = 3;

const newDiary = (): Diary => ({
  days: {},
  mealCategories: ['Breakfast', 'Lunch', 'Dinner', 'Snacks'].map((name, id) => ({ id, name })),
  ownFoods: [],
  bookmarks: [],
});

/**
 * One counter serves all members and all kinds of rows, so no id comes twice while the state
 * lasts.
 */
export const nextId = (state: FoodState) => String(++state.lastId);

export const diaryOf = (state: FoodState, memberId: string) => {
  state.diaries[memberId] ??= newDiary();
  return state.diaries[memberId];
};

/** One day a date: the existing one, else a new one. */
export function dayOf(state: FoodState, memberId: string, date: string, isPX = false): PlannedDay {
  const { days } = diaryOf(state, memberId);
  // The right side runs only for a date without a day, so an existing day keeps its `isPX` and
  // uses up no id.
  days[date] ??= {
    id: nextId(state),
    memberId,
    planDateUtc: `${date}T00:00:00Z`,
    isPX,
    food: [],
    recipes: [],
  };
  return days[date];
}

/**
 * Keeps sums of fractions clean: 0.1 + 0.2 becomes 0.3, so a comparison with the allowance does
 * not fail by a hair.
 */
const round = (value: number) => Math.round(value * 100) / 100;

/**
 * Counts portions, not Zets: half a portion is half a Bonavit. `except` leaves out one food by id,
 * for when that food itself is being counted again. Categories may be numbers or text, hence
 * `String`.
 */
const usedOfKind = (day: PlannedDay | undefined, kind: BonavitKind, except?: string) =>
  (day?.food ?? [])
    .filter((food) => food.id !== except && String(food.vittaraCategory) === category[kind])
    .reduce((sum, food) => sum + food.multiplePortionOrFractionOfZetValue, 0);

export const bonavitsUsed = (day: PlannedDay | undefined, except?: string) =>
  round(usedOfKind(day, 'A', except) + usedOfKind(day, 'B', except) + usedOfKind(day, 'C', except));

/**
 * Never below 0, even if a day holds more than the allowance.
 */
export const bonavitsLeft = (day: PlannedDay | undefined, except?: string) =>
  Math.max(0, round(dailyBonavits - bonavitsUsed(day, except)));

/**
 * Only foods counted in Zets add their value; Bonavits are reported apart. A missing day gives
 * zeros. For a recipe its own Zets are added here, and its foods come in through the day's foods.
 */
export function totalsOf(day: PlannedDay | undefined): ServiceTotals {
  const foodZets = (day?.food ?? [])
    .filter((food) => String(food.vittaraCategory) === category.zets)
    .reduce((sum, food) => sum + (food.zetValue ?? 0) * food.multiplePortionOrFractionOfZetValue, 0);
  const recipeZets = (day?.recipes ?? []).reduce(
    (sum, recipe) => sum + recipe.zets * recipe.multiplePortionOrFractionOfZetValue,
    0,
  );
  const total = round(foodZets + recipeZets);
  const [a = 0, b = 0, c = 0] = (['A', 'B', 'C'] as const).map((kind) => round(usedOfKind(day, kind)));
  const used = a + b + c;
  // `zetText` would write 0 as "FREE", hence the separate '0'. The calcium warning needs some
  // Bonavits used but none of kind A, and room left: one B gives it, three B do not.
  return {
    totalZetsForDay: total,
    totalAvailableZets: dailyZets,
    totalZetsStringRepresentation: total === 0 ? '0' : zetText(total),
    allowedBonavitTotal: dailyBonavits,
    totalBonavitAForDay: a,
    totalBonavitBForDay: b,
    totalBonavitCForDay: c,
    displayCalciumWarning: a === 0 && used > 0 && used < dailyBonavits,
  };
}

/** How a food counts on this day: as a Bonavit while there is room for the whole portion, else in Zets. */
export function countedAs(
  day: PlannedDay | undefined,
  food: FoodFields,
  portions: number,
  except?: string,
): string {
  const kind = bonavitKind(food);
  // With 2 of 3 used, 1 portion still fits, but 1.5 count wholly in Zets; a portion is not split.
  // The three kinds share one allowance.
  if (kind && portions <= bonavitsLeft(day, except)) return category[kind];
  // A food that could be a Bonavit is never free, even with a value of 0.
  return kind || food.zetValue ? category.zets : category.free;
}

export type Placing = {
  mealCategoryId: number;
  multiplePortionOrFractionOfZetValue: number;
};

export const dateOf = (day: PlannedDay) => day.planDateUtc.slice(0, 10);

/** Rows are drawn in the order of their creation, so no two may share a moment. */
function nextMoment(day: PlannedDay, now: Date): string {
  const latest = [...day.food, ...day.recipes].map(({ dateCreatedUtc }) => Date.parse(dateCreatedUtc));
  // If the newest row has the same millisecond as `now`, or a later one, the new row gets that
  // moment plus 1 ms.
  return new Date(Math.max(now.getTime(), ...latest.map((moment) => moment + 1))).toISOString();
}

const zetTextOf = (food: FoodFields, portions: number) => zetText((food.zetValue ?? 0) * portions);

/**
 * Adds a food to the day and returns the new row. The category is settled before the row is
 * pushed, so the food does not take up its own room. A `plannedRecipeId` of '-1' marks a food that
 * belongs to no recipe.
 */
export function planFood(
  state: FoodState,
  day: PlannedDay,
  food: FoodFields & Partial<Pick<Food, 'name' | 'barcode'>>,
  { mealCategoryId, multiplePortionOrFractionOfZetValue: portions }: Placing,
  now: Date,
  plannedRecipeId = '-1',
): PlannedFood {
  const moment = nextMoment(day, now);
  // Once planned, a food counts one way; what else it could have been stays in the couldBe flags.
  const { isBonavitA, isBonavitB, isBonavitC, name, barcode, ...fields } = food;
  const planned: PlannedFood = {
    ...fields,
    vittaraCategory: countedAs(day, food, portions),
    zetString: zetTextOf(food, portions),
    id: nextId(state),
    memberId: day.memberId,
    mealCategoryId,
    plannedDayId: day.id,
    planDate: `${dateOf(day)}T00:00:00`,
    planDateUtc: day.planDateUtc,
    plannedRecipeId,
    dateCreatedUtc: moment,
    lastUpdatedDateTimeUtc: moment,
    multiplePortionOrFractionOfZetValue: portions,
    zfBxId: 0,
    bonavitZetned: false,
  };
  day.food.push(planned);
  return planned;
}

/**
 * The food's own id is left out of the count, or its present portions would block it. This goes
 * one way: a Bonavit that grows too large turns to Zets and stays there when it shrinks again. The
 * creation moment is untouched, so the row keeps its place.
 */
export function changeFood(day: PlannedDay, food: PlannedFood, placing: Placing, now: Date) {
  const portions = placing.multiplePortionOrFractionOfZetValue;
  // What the member chose to count in Zets stays in Zets.
  const vittaraCategory =
    String(food.vittaraCategory) === category.zets ? category.zets : countedAs(day, food, portions, food.id);
  Object.assign(food, {
    ...placing,
    vittaraCategory,
    zetString: zetTextOf(food, portions),
    lastUpdatedDateTimeUtc: now.toISOString(),
  });
}

/**
 * Gives a member's own food the shape of a catalogue food, so that `countedAs` and `planFood` can
 * treat both alike. The chosen category lives on in the couldBe flags, as the day decides how the
 * food counts.
 */
export const ownFoodFields = (food: OwnFood): FoodFields => ({
  portionId: 0,
  productId: '0',
  productName: food.name,
  displayName: food.name,
  portionDescription: food.portionName,
  portionWeight: 0,
  brandId: '',
  brandName: '',
  vittaraCategoryFlags: 0,
  zetValue: food.zets,
  isF: false,
  isC: false,
  isS: false,
  isP: false,
  isW: false,
  couldBeABonavitA: food.vittaraCategory === Number(category.A),
  couldBeABonavitB: food.vittaraCategory === Number(category.B),
  couldBeABonavitC: food.vittaraCategory === Number(category.C),
  customFoodId: food.id,
});

/** Foods of a recipe in its planned portions, its Bonavit choices decided one after the other. */
export function planRecipe(
  state: FoodState,
  day: PlannedDay,
  { record, foods, ownZets }: Recipe,
  placing: Placing,
  now: Date,
): PlannedRecipe {
  const planned: PlannedRecipe = {
    id: nextId(state),
    recipeId: record.recipeId,
    contentId: record.id,
    slug: record.slug,
    name: record.title,
    memberId: day.memberId,
    plannedDayId: day.id,
    planDate: `${dateOf(day)}T00:00:00`,
    planDateUtc: day.planDateUtc,
    zets: ownZets,
    zetString: zetText(ownZets),
    elantoZetValue: ownZets,
    characteristics: record.characteristics,
    dateCreatedUtc: nextMoment(day, now),
    bonavitZetned: false,
    ...placing,
  };
  // Pushed ahead of its foods, so their creation moments come after the recipe's.
  day.recipes.push(planned);
  // Each food is on the day before the next is counted. With 1 Bonavit left and two such foods of
  // 1 portion, the first takes it and the second counts in Zets.
  for (const food of foods) planFood(state, day, food, placing, now, planned.id);
  // Has to come last, as it looks at how the foods ended up being counted.
  refreshRecipe(day, planned);
  return planned;
}

const foodsOfRecipe = (day: PlannedDay, recipeId: string) =>
  day.food.filter(({ plannedRecipeId }) => plannedRecipeId === recipeId);

/** A recipe without Zets of its own leaves the showing of Zets to its foods. */
function refreshRecipe(day: PlannedDay, recipe: PlannedRecipe) {
  recipe.bonavitZetned =
    recipe.zets === 0 &&
    foodsOfRecipe(day, recipe.id).some(({ vittaraCategory }) => String(vittaraCategory) === category.zets);
}

export function changeRecipe(day: PlannedDay, recipe: PlannedRecipe, placing: Placing, now: Date) {
  Object.assign(recipe, placing);
  // Earlier foods already have their new portions while later ones still have the old. Going from
  // 1 to 2 with two Bonavit foods alone on the day, the first finds 3 - 1 = 2 left and fits; the
  // second finds 3 - 2 = 1 and turns to Zets.
  for (const food of foodsOfRecipe(day, recipe.id)) changeFood(day, food, placing, now);
  refreshRecipe(day, recipe);
}

/**
 * Takes the foods of the recipes along, which would otherwise stay on the day and point to
 * nothing.
 */
export function removeRecipes(day: PlannedDay, ids: readonly string[]) {
  day.recipes = day.recipes.filter(({ id }) => !ids.includes(id));
  day.food = day.food.filter(({ plannedRecipeId }) => !ids.includes(String(plannedRecipeId)));
}

export function removeFoods(day: PlannedDay, ids: readonly string[]) {
  day.food = day.food.filter(({ id }) => !ids.includes(id));
  // The food removed may have been the last of its recipe that counted in Zets.
  for (const recipe of day.recipes) refreshRecipe(day, recipe);
}

/** Puts copies of one day's meals in the place of whatever another date holds. */
export function copyDay(
  state: FoodState,
  source: PlannedDay,
  target: { memberId: string; date: string; isPX: boolean },
  mealCategoryIds: readonly number[],
  now: Date,
): PlannedDay {
  // The source may be the very day that is replaced.
  const { food, recipes } = structuredClone(source);
  // No meals named means all meals.
  const isWanted = ({ mealCategoryId }: Placing) =>
    mealCategoryIds.length === 0 || mealCategoryIds.includes(mealCategoryId);
  // A day already on the target date keeps its id and is emptied; otherwise a new one is made.
  const day = dayOf(state, target.memberId, target.date);
  Object.assign(day, { isPX: target.isPX, food: [], recipes: [] });

  // Old ids to new ones, needed to tie copied foods to their copied recipes.
  const newIds = new Map<string, string>();
  const place = { plannedDayId: day.id, planDate: `${target.date}T00:00:00`, planDateUtc: day.planDateUtc };
  const copy = <Item extends PlannedFood | PlannedRecipe>(item: Item): Item => {
    const id = nextId(state);
    newIds.set(item.id, id);
    // The category is taken over as it was, not counted again. `nextMoment` sees the rows copied
    // so far, so each copy comes after the one before.
    return { ...item, ...place, id, dateCreatedUtc: nextMoment(day, now) };
  };
  const rows = [...recipes, ...food].filter(isWanted);
  // Copies get their moments in this order, so the rows have to be sorted first to be drawn as in
  // the source. ISO times of one form sort correctly as text.
  rows.sort((a, b) => a.dateCreatedUtc.localeCompare(b.dateCreatedUtc));
  for (const row of rows) {
    // Recipes are told apart by `recipeId`, which planned foods must not have.
    if ('recipeId' in row) day.recipes.push(copy(row));
    else day.food.push(copy(row));
  }
  // Waits until all rows have their new ids. A food whose recipe was not copied, or that had none,
  // gets '-1' and stands alone.
  for (const planned of day.food) {
    planned.plannedRecipeId = newIds.get(String(planned.plannedRecipeId)) ?? '-1';
  }
  return day;
}
