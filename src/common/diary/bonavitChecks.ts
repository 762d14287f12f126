import { requireOwnId } from '@/auth/account/requireOwnId';
import { gatewayIds } from '@/gateway/gatewayIds';
import { accepting, apiPost } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { dayjs } from '@/platform/dates';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import type { AppThunk, RootState } from '@/store/types';
import { dateKeyOf } from './dates';
import { plannedDayIdOf } from './plannerActions';
import type { FoodFields, PlannedFood } from './records';

export const VALIDATE_HEALTHY_PORTION_ALLOWED = 'plannerFoodActions/VALIDATE_HEALTHY_PORTION_ALLOWED';
export const VALIDATE_BONAVIT = 'plannerFoodActions/VALIDATE_BONAVIT';
export const VALIDATE_RECIPE_BONAVIT = 'plannerRecipeActions/VALIDATE_RECIPE_BONAVIT';

type Placed = { planDate?: string; plannedDayId?: string | 0 };

/** A day id of 0 means that the caller knows none: the one looked up here holds. */
const withDayId = <Fields extends Placed>(state: RootState, { plannedDayId, ...fields }: Fields) => ({
  plannedDayId: plannedDayId || plannedDayIdOf(state, dateKeyOf(fields.planDate)),
  ...fields,
});

/** Never rejects: without an answer there is nothing to go by. */
const ask =
  <T>(
    type: string,
    check: string,
    body: object,
    answer: s.Schema<T>,
    errorMessage: string,
  ): AppThunk<Promise<T | undefined>> =>
  async (dispatch, getState) => {
    try {
      const path = `/members/${requireOwnId(getState)}/${check}`;
      return await dispatch(
        apiPost(type, gatewayIds.GATEWAY_FOOD_AUTH, path, body, accepting(200, s.orEmpty(answer))),
      );
    } catch (errorObject) {
      captureErrorReport({ errorMessage, errorObject });
      return undefined;
    }
  };

const healthyPortionSchema = s.record(
  {},
  {
    isBonavit: s.flag,
    portionUsed: s.vital(s.number),
    totalPortionSizeAllowed: s.vital(s.number),
    maxPortionSizeAllowedForUpdate: s.vital(s.number),
  },
);
export type HealthyPortion = Required<s.Infer<typeof healthyPortionSchema>>;

export const validateHealthyPortionAllowed =
  (food: FoodFields & Pick<PlannedFood, 'planDate' | 'plannedDayId'>): AppThunk<Promise<HealthyPortion>> =>
  async (dispatch, getState) => {
    const answer = await dispatch(
      ask(
        VALIDATE_HEALTHY_PORTION_ALLOWED,
        'plannedfoods/validate-healthy-portion-allowed',
        withDayId(getState(), food),
        healthyPortionSchema,
        'Error with validateBonavitTotals',
      ),
    );
    return {
      isBonavit: answer?.isBonavit || false,
      portionUsed: answer?.portionUsed || 0,
      totalPortionSizeAllowed: answer?.totalPortionSizeAllowed || 0,
      maxPortionSizeAllowedForUpdate: answer?.maxPortionSizeAllowedForUpdate || 0,
    };
  };

export type BonavitCheck = {
  planDate: string;
  mealCategoryId: number;
  multiplePortionOrFractionOfZetValue: number;
  plannedDayId?: string | 0;
  [field: string]: unknown;
};

/** Whether the day still takes the food as a Bonavit choice. */
export const validateBonavit =
  (food: BonavitCheck): AppThunk<Promise<{ isValid: boolean }>> =>
  async (dispatch, getState) => {
    const body = withDayId(getState(), food);
    const answer = await dispatch(
      ask(VALIDATE_BONAVIT, 'plannedfoods/validate-bonavit', body, s.flag, 'Error with validateBonavit'),
    );
    return { isValid: answer === true };
  };

export type RecipeBonavitCheck = {
  recipeId: string | number;
  slug?: string;
  characteristics?: number;
  /** A date-time text in UTC. */
  planDate: string;
  planDateUtc?: string;
  mealCategoryId: number;
  multiplePortionOrFractionOfZetValue: number;
  plannedDayId?: string | 0;
};

export const validateRecipeBonavit =
  (recipe: RecipeBonavitCheck): AppThunk<Promise<{ isValid: boolean }>> =>
  async (dispatch, getState) => {
    const planDateUtc = recipe.planDateUtc ?? dayjs(recipe.planDate).toISOString();
    const answer = await dispatch(
      ask(
        VALIDATE_RECIPE_BONAVIT,
        'planned-recipes/validate-bonavits',
        { ...withDayId(getState(), recipe), planDateUtc },
        s.flag,
        'Error with validatePlannedRecipeBonavit',
      ),
    );
    return { isValid: answer === true };
  };
