import { deleteCustomFood } from '@/common/diary/customFoodActions';
import { type Change, onDay, removeItem } from '@/common/diary/dayChanges';
import { deleteFood, postFood, updateFood } from '@/common/diary/foodActions';
import { getCustomFoods } from '@/common/diary/foodListActions';
import { customFoodsQuery } from '@/common/diary/foodListQueries';
import { rowKeyOf } from '@/common/diary/mealSections';
import { getPlannerDayFood, readDay } from '@/common/diary/plannedDayActions';
import { updateItemAdded } from '@/common/diary/plannerActions';
import { addRecipe, deleteRecipe, updateRecipe } from '@/common/diary/recipeActions';
import {
  isRecipe,
  isTopLevel,
  type PlannedDay,
  type PlannedFood,
  type PlannedItem,
} from '@/common/diary/records';
import { type Attempt, isSince, sendOnce } from '@/gateway/sendOnce';
import { doneOrOverdue } from '@/platform/patience';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { collectionRemoveRefs } from '@/store/collections/collectionActions';
import { foodCustomResultsCollectionId } from '@/store/collections/collectionIds';
import type { AppThunk, RootState } from '@/store/types';
import { tellFailure, tellSuccess } from '@/ui/banner/bannerActions';
import { type DetailItem, plannedPortion, type RecipeItem, recipeIdOf, titleOf } from '../detailItem';
import type { Placing } from '../portions/bonavitPayloads';

const foodName = (food: DetailItem) => food.displayName || titleOf(food);
const isSameFood = (planned: PlannedFood, food: DetailItem) =>
  food.customFoodId
    ? planned.customFoodId === food.customFoodId
    : String(planned.portionId) === String(food.portionId);

/** The next totals of the day may be worth a warning. */
const raisingTotals =
  (change: Change): Change =>
  async (dispatch) => {
    const outcome = dispatch(change);
    dispatch(updateItemAdded(true));
    const isTaken = await outcome;
    if (!isTaken) dispatch(updateItemAdded(false));
    return isTaken;
  };

type Planning<Item> = {
  /** Rejects when the service doesn't take it. */
  add: (item: Item, placing: Placing) => AppThunk<Promise<unknown>>;
  change: (id: string, placing: Placing) => AppThunk<Promise<boolean>>;
  isSame: (planned: PlannedItem, item: Item) => boolean;
  nameOf: (item: Item) => string;
  reportAs: string;
};
type Draft<Item> = { item: Item; placing: Placing };

const itemsOf = (day?: PlannedDay | null): PlannedItem[] => (day ? [...day.food, ...day.recipes] : []);

/** Null for a day that is known to be empty. */
const storedDay = ({ entities }: RootState, date: string) => entities.plannedDay?.[date];

/** The day may hold the same food from before: what was there, or else is older, is no answer to the attempt. */
const isNew = (planned: PlannedItem, date: string, attempt: Attempt<unknown>) => {
  const day = storedDay(attempt.before, date);
  if (day === undefined) return isSince(planned.dateCreatedUtc, attempt);
  return !itemsOf(day).some((old) => rowKeyOf(old) === rowKeyOf(planned));
};

/** For one opening of a picker: plans an item once, also when an answer is lost between two tries. */
const createPlanner = <Item>({ add, change, isSame, nameOf, reportAs }: Planning<Item>) => {
  const plan = sendOnce<Draft<Item>, PlannedItem, unknown>({
    create: ({ item, placing }) => add(item, placing),
    read:
      ({ placing }) =>
      async (dispatch) =>
        itemsOf(await dispatch(readDay(placing.planDate))),
    isFrom: (planned, attempt) => {
      const { item, placing } = attempt.draft;
      // With another portion it is what the member has planned since.
      const isAsSent =
        planned.mealCategoryId === placing.mealCategoryId &&
        plannedPortion(planned) === placing.portion &&
        isSame(planned, item);
      return isAsSent && isNew(planned, placing.planDate, attempt);
    },
    adopt: (planned, { item, placing }, { draft }) => {
      const { mealCategoryId, multiplePortionOrFractionOfZetValue: portion, id } = planned;
      const oldDate = draft.placing.planDate;
      return async (dispatch) => {
        if (oldDate !== placing.planDate) {
          if (!(await dispatch(removeItem(planned, oldDate))))
            throw new Error('The earlier try still stands');
          return dispatch(add(item, placing));
        }
        const isAsChosen = mealCategoryId === placing.mealCategoryId && portion === placing.portion;
        if (!isAsChosen && !(await dispatch(change(id, placing)))) throw new Error('The earlier try stands');
        dispatch(tellSuccess('plannerBanner.itemAdded', nameOf(item)));
      };
    },
  });

  return (item: Item, placing: Placing): Change =>
    raisingTotals(
      onDay(placing.planDate, async (dispatch, getState) => {
        const { planDate } = placing;
        try {
          // What the day held before tells an add that has arrived from an older one.
          if (storedDay(getState(), planDate) === undefined) {
            await doneOrOverdue(dispatch(getPlannerDayFood(planDate)));
          }
          await dispatch(plan({ item, placing }));
          return true;
        } catch (errorObject) {
          captureErrorReport({ errorMessage: reportAs, errorObject });
          return false;
        }
      }),
    );
};

export const createFoodPlanner = () =>
  createPlanner<DetailItem>({
    add: (item, { portion, mealCategoryId, planDate }) =>
      postFood(item.portionId ?? 0, mealCategoryId, portion, item.customFoodId, foodName(item), planDate),
    change: (id, { portion, mealCategoryId, planDate }) =>
      updateFood(id, mealCategoryId, portion, '', planDate),
    isSame: (planned, item) => !isRecipe(planned) && isTopLevel(planned) && isSameFood(planned, item),
    nameOf: foodName,
    reportAs: 'Error with addFood',
  });

export const changeFood = (item: DetailItem, { portion, mealCategoryId, planDate }: Placing): Change =>
  raisingTotals(
    onDay(planDate, updateFood(String(item.id), mealCategoryId, portion, foodName(item), planDate)),
  );

export const removeFood = (item: DetailItem, date: string): Change =>
  onDay(date, deleteFood(date, String(item.id), item.plannedDayId, foodName(item)));

export const removeCustomFood =
  ({ customFoodId }: DetailItem): Change =>
  async (dispatch) => {
    try {
      await dispatch(deleteCustomFood(String(customFoodId)));
    } catch (errorObject) {
      captureErrorReport({ errorMessage: 'Error with deleteCustomFood', errorObject });
      dispatch(tellFailure());
      return false;
    }
    dispatch(
      collectionRemoveRefs(foodCustomResultsCollectionId(customFoodsQuery), [{ id: String(customFoodId) }]),
    );
    void dispatch(getCustomFoods(customFoodsQuery, false, true));
    return true;
  };

export const createRecipePlanner = () =>
  createPlanner<RecipeItem>({
    add: (item, { portion, mealCategoryId, planDate }) =>
      addRecipe(
        recipeIdOf(item) ?? 0,
        mealCategoryId,
        item.slug,
        item.characteristics,
        portion,
        planDate,
        titleOf(item),
      ),
    change: (id, { portion, mealCategoryId, planDate }) =>
      updateRecipe(id, mealCategoryId, portion, '', planDate),
    isSame: (planned, item) => isRecipe(planned) && String(planned.recipeId) === String(recipeIdOf(item)),
    nameOf: titleOf,
    reportAs: 'Error with addRecipe',
  });

export const changeRecipe = (item: RecipeItem, { portion, mealCategoryId, planDate }: Placing): Change =>
  raisingTotals(
    onDay(planDate, updateRecipe(String(item.id), mealCategoryId, portion, titleOf(item), planDate)),
  );

export const removeRecipe = (item: RecipeItem, date: string): Change =>
  onDay(date, deleteRecipe(date, String(item.id), titleOf(item)));
