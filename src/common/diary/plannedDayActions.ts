import { requireOwnId } from '@/auth/account/requireOwnId';
import { apiGetEntity } from '@/gateway/apiGetEntity';
import { statusOf } from '@/gateway/GatewayError';
import { gatewayIds } from '@/gateway/gatewayIds';
import { accepting, apiDelete, apiPatch, apiPost } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { sendThenLook } from '@/gateway/sendOnce';
import { doneOrOverdue } from '@/platform/patience';
import { fromAnswer } from '@/store/changesMeanwhile';
import { removeEntities, setEntity } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk, RootState } from '@/store/types';
import { tellFailure } from '@/ui/banner/bannerActions';
import { changeStoredDay } from './changeStoredDay';
import { today } from './dates';
import { plannedDayByDateSelector } from './daySelectors';
import { dayFreshness, totalsFreshness } from './freshness';
import { activeDateOf } from './plannerActions';
import { getPlannerDayActivity } from './plannerActivityActions';
import { type DayTotals, dayTotalsSchema, debug, type PlannedDay, plannedDaySchema } from './records';

const GET_PLANNED_DAY_FOOD = 'plannerFoodSummaryActions/GET_PLANNED_DAY_FOOD';
const GET_PLANNED_DAY_FOOD_STATS = 'plannerFoodSummaryActions/GET_PLANNED_DAY_FOOD_STATS';
const CREATE_PLANNED_DAY = 'plannerFoodSummaryActions/CREATE_PLANNED_DAY';
const DELETE_DAY = 'plannerFoodSummaryActions/DELETE_DAY';
const UPDATE_PLAN_TYPE = 'plannerFoodSummaryActions/UPDATE_PLAN_TYPE';

const FOOD = gatewayIds.GATEWAY_FOOD_AUTH;
const { PLANNED_DAY, PLANNED_DAY_OVERVIEW } = entityTypes;

/** The day on show is always asked for; any other date only until it is stored. */
const cachingFor = (state: RootState, date: string) => (date === activeDateOf(state) ? false : undefined);
const overtaken = new Error('A newer answer or change stands');
const unlessOvertaken =
  (isNews: () => boolean) =>
  <T>(answer: T) => {
    if (!isNews()) throw overtaken;
    return answer;
  };

type LoadedDay = { entity: PlannedDay; fromCache: boolean };

/** Null when there is nothing to read, undefined when it couldn't be read. */
export const getPlannerDayFood =
  (date: string, alwaysFetch = false): AppThunk<Promise<LoadedDay | null | undefined>> =>
  async (dispatch, getState) => {
    const path = `/members/${requireOwnId(getState)}/days/date/${date}`;
    const caching = alwaysFetch ? false : cachingFor(getState(), date);
    const isNews = dayFreshness.begin(date);
    try {
      return await dispatch(
        apiGetEntity(GET_PLANNED_DAY_FOOD, FOOD, path, PLANNED_DAY, date, {
          answer: s.bare(plannedDaySchema),
          requestData: { includeFood: true },
          caching,
          transformResponse: unlessOvertaken(isNews),
        }),
      );
    } catch (error) {
      debug('Error requesting planned day,', (error as Error).message);
      const isUnplanned = statusOf(error) === 404;
      // Known to be empty, unlike one that was never read.
      if (isUnplanned && isNews()) dispatch(fromAnswer(setEntity(PLANNED_DAY, date, null)));
      return isUnplanned || error === overtaken ? null : undefined;
    }
  };

/** The date's plan as the service now holds it. Rejects when it can't be read. */
export const readDay =
  (date: string): AppThunk<Promise<PlannedDay | undefined>> =>
  async (dispatch, getState) => {
    const isRead = (await dispatch(getPlannerDayFood(date, true))) !== undefined;
    if (!isRead) throw new Error('The day could not be read');
    return plannedDayByDateSelector(date)(getState()) ?? undefined;
  };

/** Asks for a change of a date's plan. Where the answer is lost, `find` tells from the day whether it was made. */
export const changeDay = <Result>(
  date: string,
  request: AppThunk<Promise<Result>>,
  find: (day: PlannedDay | undefined) => Result | undefined,
): AppThunk<Promise<Result>> =>
  sendThenLook(request, async (dispatch) => find(await dispatch(readDay(date))));

/** Null when a newer answer stands, undefined when they couldn't be read. */
export const getPlannerDayFoodStats =
  (
    date: string,
  ): AppThunk<Promise<{ entity: Omit<DayTotals, 'date'>; fromCache: boolean } | null | undefined>> =>
  async (dispatch, getState) => {
    const path = `/members/${requireOwnId(getState)}/plannedfoods/totalbydate/${date}`;
    try {
      return await dispatch(
        apiGetEntity(GET_PLANNED_DAY_FOOD_STATS, FOOD, path, PLANNED_DAY_OVERVIEW, date, {
          answer: s.bare(dayTotalsSchema),
          caching: cachingFor(getState(), date),
          transformResponse: unlessOvertaken(totalsFreshness.begin(date)),
          transformEntity: (totals) => ({ ...totals, date }),
        }),
      );
    } catch (error) {
      debug((error as Error).message || 'Error when requesting planned day overview');
      return error === overtaken ? null : undefined;
    }
  };

/** By date. Where the day is being read again or has been, an earlier failure tells nothing. */
const latestReadings = new Map<string, symbol>();

/** Both parts of a day that change with its foods. Resolves with whether they could be read. */
const reloadDay =
  (date: string): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    latestReadings.set(date, Symbol(date));
    const parts = await Promise.all([
      dispatch(getPlannerDayFood(date)),
      dispatch(getPlannerDayFoodStats(date)),
    ]);
    return !parts.includes(undefined);
  };

/**
 * After a change, whatever has come of it. Never rejects. A day that can't be read loses its totals, which may no
 * longer hold; the planner then says so.
 */
export const rereadDay =
  (date: string): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    // Until it has been read, it isn't known any more to be empty; an answer that is on its way may tell.
    if (getState().entities.plannedDay?.[date] === null)
      dispatch(fromAnswer(removeEntities(date, PLANNED_DAY)));
    const reread = async () => {
      const reading = dispatch(reloadDay(date));
      const latest = latestReadings.get(date);
      const isRead = await reading.catch(() => false);
      if (isRead || latestReadings.get(date) !== latest) return;
      totalsFreshness.overtake(date);
      dispatch(fromAnswer(removeEntities(date, PLANNED_DAY_OVERVIEW)));
    };
    return doneOrOverdue(reread());
  };

/** With a day to reuse its meals are copied: those listed, or all of them for an empty list. */
export const createPlannedDay =
  (
    planDate: string,
    isPX: boolean,
    plannedDayToReuseId: string | null = null,
    mealCategoryIdsToReuse?: number[],
  ): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const body = { isPX, planDate, plannedDayToReuseId, mealCategoryIdsToReuse };
    const path = `/members/${requireOwnId(getState)}/days`;
    const request = apiPost(CREATE_PLANNED_DAY, FOOD, path, body, accepting(201));
    // A copy takes the place of a day, and so doesn't show by there being one.
    const isMade = (day?: PlannedDay) => (!plannedDayToReuseId && day?.isPX === isPX) || undefined;
    await dispatch(changeDay(planDate, request, isMade));
    return dispatch(rereadDay(planDate));
  };

/** Resolves with whether the day has gone. */
export const deleteDay =
  (date: string, dayId: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    try {
      const request = apiDelete(DELETE_DAY, FOOD, `/members/${requireOwnId(getState)}/days/${dayId}`);
      await dispatch(changeDay(date, request, (day) => day?.id !== dayId || undefined));
    } catch (error) {
      debug('Error deleting day', error);
      return false;
    }
    // It has gone, whether or not the date can be read again.
    dayFreshness.overtake(date);
    dispatch(removeEntities(date, PLANNED_DAY));
    await dispatch(rereadDay(date));
    return true;
  };

export const updatePlanType =
  (dayId: string, isPX: boolean, planDate = ''): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const date = planDate || activeDateOf(getState());
    const path = `/members/${requireOwnId(getState)}/days/${dayId}`;
    const request = apiPatch(UPDATE_PLAN_TYPE, FOOD, path, { isPX }, accepting(200));
    await dispatch(changeDay(date, request, (day) => day?.isPX === isPX || undefined));
    dispatch(changeStoredDay(date, isPX, (day) => ({ ...day, isPX })));
    return dispatch(rereadDay(date));
  };

/** Everything that the planner shows of a date. Resolves with whether its foods and totals could be read. */
export const loadPlannedDay =
  (date: string = today()): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const [isRead, activities] = await Promise.all([
      dispatch(reloadDay(date)),
      dispatch(getPlannerDayActivity(date, true)),
    ]);
    // Without them the day can be shown, but it looks like one without any.
    if (isRead && !activities) dispatch(tellFailure());
    return isRead;
  };
