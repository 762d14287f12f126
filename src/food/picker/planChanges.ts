import { deleteCustomFood } from '@/common/diary/customFoodActions';
import { addOnDay, type Change, onDay } from '@/common/diary/dayChanges';
import { addFood, deleteFood, updateFood } from '@/common/diary/foodActions';
import { getCustomFoods } from '@/common/diary/foodListActions';
import { customFoodsQuery } from '@/common/diary/foodListQueries';
import { updateItemAdded } from '@/common/diary/plannerActions';
import { addRecipe, deleteRecipe, updateRecipe } from '@/common/diary/recipeActions';
import { isRecipe, type PlannedFood } from '@/common/diary/records';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { collectionClearAll } from '@/store/collections/collectionActions';
import { foodCustomResultsCollectionId } from '@/store/collections/collectionIds';
import { tellFailure } from '@/ui/banner/bannerActions';
import { type DetailItem, type RecipeItem, recipeIdOf, titleOf } from '../detailItem';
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

export const planFood = (item: DetailItem, { portion, mealCategoryId, planDate }: Placing): Change =>
  raisingTotals(
    addOnDay(
      planDate,
      addFood(item.portionId ?? 0, mealCategoryId, portion, item.customFoodId, foodName(item), planDate),
      (planned) =>
        !isRecipe(planned) && planned.mealCategoryId === mealCategoryId && isSameFood(planned, item),
      foodName(item),
    ),
  );

export const changeFood = (item: DetailItem, { portion, mealCategoryId, planDate }: Placing): Change =>
  raisingTotals(onDay(planDate, updateFood(String(item.id), mealCategoryId, portion, foodName(item))));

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
    dispatch(collectionClearAll(foodCustomResultsCollectionId(customFoodsQuery)));
    void dispatch(getCustomFoods(customFoodsQuery, false, true));
    return true;
  };

const adding =
  (item: RecipeItem, { portion, mealCategoryId, planDate }: Placing): Change =>
  async (dispatch) => {
    const { slug, characteristics } = item;
    try {
      await dispatch(
        addRecipe(
          recipeIdOf(item) ?? 0,
          mealCategoryId,
          slug,
          characteristics,
          portion,
          planDate,
          titleOf(item),
        ),
      );
      return true;
    } catch (errorObject) {
      captureErrorReport({ errorMessage: 'Error with addRecipe', errorObject });
      return false;
    }
  };

export const planRecipe = (item: RecipeItem, placing: Placing): Change =>
  raisingTotals(
    addOnDay(
      placing.planDate,
      adding(item, placing),
      (planned) =>
        isRecipe(planned) &&
        planned.mealCategoryId === placing.mealCategoryId &&
        String(planned.recipeId) === String(recipeIdOf(item)),
      titleOf(item),
    ),
  );

export const changeRecipe = (item: RecipeItem, { portion, mealCategoryId, planDate }: Placing): Change =>
  raisingTotals(onDay(planDate, updateRecipe(String(item.id), mealCategoryId, portion, titleOf(item))));

export const removeRecipe = (item: RecipeItem, date: string): Change =>
  onDay(date, deleteRecipe(date, String(item.id), titleOf(item)));
