/*
 * Reads and changes planned days on the food and activity services and keeps the entity store in
 * step. A day and its totals are stored under their date, so either can be reloaded by date alone.
 * Each read of them registers with a freshness tracker as it begins, and an answer that has been
 * overtaken is discarded by throwing a marker error. Changes go to the service first and reach the
 * store only after it has accepted them, and then the data that depends on them is read again.
 */
import { requireOwnId } from '../auth/requireOwnId';
import {
  apiGetCollection,
  type CollectionFetchResult,
  collectionCachingNoPagination,
} from '../gateway/apiGetCollection';
import { apiGetEntity } from '../gateway/apiGetEntity';
import { statusOf } from '../gateway/GatewayError';
import { gatewayIds } from '../gateway/gatewayIds';
import { accepting, apiDelete, apiGet, apiPatch, apiPost } from '../gateway/requests';
import { dayjs } from '../platform/dates';
import { activitiesCollectionId, mealCategoryCollectionId } from '../store/collections/collectionIds';
import { collectionViewIds } from '../store/collections/collectionViewIds';
import { type Entity, removeEntities, setEntity } from '../store/entities/entityActions';
import { entityTypes } from '../store/entities/entityTypes';
import type { AppThunk, RootState } from '../store/types';
import { dayFreshness, totalsFreshness } from './freshness';
import { activeDateOf, today } from './plannerActions';
import { type DayTotals, debug, FORMAT_DATE, type MealCategory, type PlannedDay } from './records';

export const GET_USER_MEAL_CATEGORIES = 'plannerFoodSummaryActions/GET_USER_MEAL_CATEGORIES';
export const GET_PLANNED_DAY_FOOD = 'plannerFoodSummaryActions/GET_PLANNED_DAY_FOOD';
export const GET_PLANNED_DAY_FOOD_STATS = 'plannerFoodSummaryActions/GET_PLANNED_DAY_FOOD_STATS';
export const CREATE_PLANNED_DAY = 'plannerFoodSummaryActions/CREATE_PLANNED_DAY';
export const DELETE_DAY = 'plannerFoodSummaryActions/DELETE_DAY';
export const UPDATE_PLAN_TYPE = 'plannerFoodSummaryActions/UPDATE_PLAN_TYPE';
export const UPDATE_MEAL_TYPES = 'profileActions/UPDATE_MEAL_TYPES';
export const GET_PLANNER_ACTIVITY = 'plannerActivitySummaryActions/GET_PLANNER_ACTIVITY';
export const GET_PLANNER_ACTIVITY_TYPE = 'plannerActivitySummaryActions/GET_PLANNER_ACTIVITY_TYPE';

const { GATEWAY_FOOD_AUTH: FOOD, GATEWAY_ACTIVITY_AUTH: ACTIVITY } = gatewayIds;
const { PLANNED_DAY, PLANNED_DAY_OVERVIEW, MEAL_CATEGORY, PLANNER_ACTIVITY, PLANNER_ACTIVITY_TYPE } =
  entityTypes;

/**
 * The limit also goes into the collection id, so callers that mean the same stored list have to
 * pass the same limit.
 */
export const MEAL_CATEGORY_LIMIT = 12;
/** The food service answers with the record or list itself. */
const asData = <T>(data: T) => ({ data });

/** The day on show is always asked for; any other date only until it is stored. */
const cachingFor = (state: RootState, date: string) => (date === activeDateOf(state) ? false : undefined);
/**
 * One shared object, so that a catch can recognise it by identity and tell an outdated answer from
 * a real failure.
 */
const overtaken = new Error('A newer answer or change stands');
const unlessOvertaken =
  (isNews: () => boolean) =>
  <T>(data: T) => {
    // Throwing while the response is being transformed keeps the outdated data from being returned
    // as a result.
    if (!isNews()) throw overtaken;
    return { data };
  };

export const getUserMealCategories =
  (limit = MEAL_CATEGORY_LIMIT): AppThunk<Promise<CollectionFetchResult<MealCategory>>> =>
  (dispatch, getState) => {
    // This thunk isn't async, so an error from requireOwnId is thrown straight at the caller, and
    // a failed request rejects. The reads of a day below resolve with undefined instead when their
    // request fails.
    const userId = requireOwnId(getState);
    return dispatch(
      apiGetCollection<MealCategory>(
        GET_USER_MEAL_CATEGORIES,
        FOOD,
        `/mealcategories/${userId}`,
        mealCategoryCollectionId({ userId, limit }),
        { limit },
        { entityType: MEAL_CATEGORY, transformResponse: asData<MealCategory[]> },
      ),
    );
  };

export type LoadedDay = { entity: PlannedDay; fromCache: boolean };

/** Null when there is nothing to read, undefined when it couldn't be read. */
export const getPlannerDayFood =
  (date: string): AppThunk<Promise<LoadedDay | null | undefined>> =>
  async (dispatch, getState) => {
    // Stands outside the try, so an error from requireOwnId rejects the promise and isn't taken
    // for a day that couldn't be read.
    const path = `/members/${requireOwnId(getState)}/days/date/${date}`;
    const caching = cachingFor(getState(), date);
    // Has to run before the request goes out: it marks the start of this read, and isNews later
    // tells whether something newer has come up for the same date.
    const isNews = dayFreshness.begin(date);
    try {
      return await dispatch(
        apiGetEntity<PlannedDay>(GET_PLANNED_DAY_FOOD, FOOD, path, PLANNED_DAY, date, {
          requestData: { includeFood: true },
          caching,
          transformResponse: unlessOvertaken(isNews),
        }),
      );
    } catch (error) {
      debug('Error requesting planned day,', (error as Error).message);
      const isUnplanned = statusOf(error) === 404;
      // A 404 means that nothing is planned, so a day stored earlier is dropped. That happens only
      // while this read is still current, or it could remove a day that was stored after the
      // request began.
      if (isUnplanned && isNews()) dispatch(removeEntities(date, PLANNED_DAY));
      // An overtaken read is no failure, as something newer stands in its place, so it gives null
      // just like a 404. A lost connection or a status of 500 gives undefined, which reloadDay
      // turns into false.
      return isUnplanned || error === overtaken ? null : undefined;
    }
  };

export const getPlannerDayFoodStats =
  (date: string): AppThunk<Promise<{ entity: DayTotals; fromCache: boolean } | undefined>> =>
  async (dispatch, getState) => {
    const path = `/members/${requireOwnId(getState)}/plannedfoods/totalbydate/${date}`;
    try {
      return await dispatch(
        apiGetEntity<DayTotals>(GET_PLANNED_DAY_FOOD_STATS, FOOD, path, PLANNED_DAY_OVERVIEW, date, {
          caching: cachingFor(getState(), date),
          transformResponse: unlessOvertaken(totalsFreshness.begin(date)),
          // Puts the requested date on the totals, whatever the answer itself holds under that
          // name.
          transformEntity: (totals) => ({ ...totals, date }),
        }),
      );
    } catch (error) {
      debug((error as Error).message || 'Error when requesting planned day overview');
      // An overtaken answer ends here too, so callers can't tell it from a failed request.
      return undefined;
    }
  };

/** Both parts of a day that change with its foods. Resolves with whether its foods could be read. */
export const reloadDay =
  (date: string): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    // The two requests don't depend on each other, so they run side by side. Each thunk catches
    // its own request errors, so one failing doesn't cut the other short.
    const [day] = await Promise.all([
      dispatch(getPlannerDayFood(date)),
      dispatch(getPlannerDayFoodStats(date)),
    ]);
    // Null counts as read, so a date without a plan gives true. Totals that failed to load don't
    // show in the result.
    return day !== undefined;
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
    // Nothing is caught here: a refused creation rejects, and the reload below doesn't run.
    await dispatch(
      apiPost(CREATE_PLANNED_DAY, FOOD, `/members/${requireOwnId(getState)}/days`, body, accepting(201)),
    );
    return dispatch(reloadDay(planDate));
  };

/** Resolves with whether the day has gone. */
export const deleteDay =
  (date: string, dayId: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    // requireOwnId is called inside this try, so its error also gives false, with the stored day
    // left as it was.
    try {
      await dispatch(apiDelete(DELETE_DAY, FOOD, `/members/${requireOwnId(getState)}/days/${dayId}`));
    } catch (error) {
      debug('Error deleting day', error);
      return false;
    }
    // It has gone, whether or not the date can be read again.
    dayFreshness.overtake(date);
    // Comes after the overtake above, so that a read still under way can't put the deleted day
    // back.
    dispatch(removeEntities(date, PLANNED_DAY));
    // Brings the totals up to date as well. Its result is ignored, since the deletion has already
    // succeeded.
    await dispatch(reloadDay(date));
    return true;
  };

export const updatePlanType =
  (dayId: string, isPX: boolean): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    // Taken before the request, so that moving to another day meanwhile doesn't put the change on
    // the wrong date. The store is changed by date and not by id, so dayId has to belong to the
    // day on show.
    const date = activeDateOf(getState());
    const path = `/members/${requireOwnId(getState)}/days/${dayId}`;
    await dispatch(apiPatch(UPDATE_PLAN_TYPE, FOOD, path, { isPX }, accepting(200)));
    // A read that began before the change may still carry the former plan type, so it is marked as
    // outdated before the store is updated.
    dayFreshness.overtake(date);
    dispatch(setEntity(PLANNED_DAY, date, { isPX }, true));
    // Only the totals are read again; the foods stay as stored. If that read fails the promise
    // still resolves, with undefined.
    return dispatch(getPlannerDayFoodStats(date));
  };

/** Resolves with whether the service took the name. */
export const updateMealTypes =
  (mealCategoryId: number, name: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const path = `/mealcategories/memberId/${requireOwnId(getState)}`;
    try {
      await dispatch(apiPatch(UPDATE_MEAL_TYPES, FOOD, path, { mealCategoryId, name }, accepting(200)));
    } catch (error) {
      debug('Error Updating meal category', (error as Error).message);
      return false;
    }
    // Reached only when the service took the name, so a refused one doesn't get into the store.
    dispatch(setEntity(MEAL_CATEGORY, mealCategoryId, { name }, true));
    await dispatch(getUserMealCategories());
    return true;
  };

/** Without a date: all of the member's activities. */
export const getPlannerDayActivity =
  (date: string | false, alwaysFetch = false): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const profileId = requireOwnId(getState);
    // For 31 March the range runs from that day to 1 April. Without a date it is false, and
    // spreading false adds nothing, so the request then carries the profile id alone.
    const range = date && { startDate: date, endDate: dayjs(date).add(1, 'day').format(FORMAT_DATE) };
    try {
      // One request asks for at most 100 activities, starting with the first, and no further page
      // is requested here. The collection id names the member but no date, so the answers for
      // different days share one collection.
      return await dispatch(
        apiGetCollection(
          GET_PLANNER_ACTIVITY,
          ACTIVITY,
          '/activities',
          activitiesCollectionId({ userId: profileId }),
          { offset: 0, limit: 100 },
          {
            requestData: { profileId, ...range },
            entityType: PLANNER_ACTIVITY,
            caching: alwaysFetch ? false : collectionCachingNoPagination,
            updatePaginationView: { target: collectionViewIds.PLANNER_ACTIVITIES, extend: true },
          },
        ),
      );
    } catch (error) {
      debug((error as Error).message || 'Error when requesting planned day activities');
      return undefined;
    }
  };

/**
 * Adds the mark but doesn't take one away: with false the type comes back unchanged, including a
 * favourite value it already had.
 */
const asFavourite = (isFavourite: boolean) => (type: Entity) =>
  isFavourite ? { ...type, favourite: true } : type;

/**
 * Asks the service on each call, as caching is off. Errors aren't caught, so the caller has to
 * deal with a failed request.
 */
export const getPlannerActivityType = (activityTypeId: string | number, isFavourite = false) =>
  apiGetEntity(
    GET_PLANNER_ACTIVITY_TYPE,
    ACTIVITY,
    `/activity-types/${activityTypeId}`,
    PLANNER_ACTIVITY_TYPE,
    activityTypeId,
    { caching: false, transformEntity: asFavourite(isFavourite) },
  );

export const getMultiplePlannerActivityTypes =
  (activityTypeIds: (string | number)[], isFavourite: boolean): AppThunk<Promise<Entity[]>> =>
  async (dispatch, getState) => {
    // All ids travel in one request, so a failure rejects for the whole list and stores none of
    // the types.
    const query = { profileId: requireOwnId(getState), activityTypeIds };
    const { data } = await dispatch(
      apiGet<{ data: Entity[] }>(GET_PLANNER_ACTIVITY_TYPE, ACTIVITY, '/activity-types', query),
    );
    // Each type is stored under its own id and entity type, as getPlannerActivityType does for a
    // single one, so both ways of loading fill the same part of the store.
    for (const type of data) {
      dispatch(setEntity(PLANNER_ACTIVITY_TYPE, type.id as string, asFavourite(isFavourite)(type)));
    }
    // This is the list as the service sent it; the favourite mark is put on copies that go to the
    // store.
    return data;
  };

/** Everything that the planner shows of a date. Resolves with whether its foods could be read. */
export const loadPlannedDay =
  (date: string = today()): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    // The activities are fetched with caching off, at the same time as the foods. If their request
    // fails it resolves with undefined, so the day still loads and the result speaks for the foods
    // alone.
    const [isRead] = await Promise.all([
      dispatch(reloadDay(date)),
      dispatch(getPlannerDayActivity(date, true)),
    ]);
    return isRead;
  };
