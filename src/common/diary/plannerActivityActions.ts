import { requireOwnId } from '@/auth/account/requireOwnId';
import {
  addEntitiesFromApiData,
  apiGetCollection,
  collectionCachingNoPagination,
} from '@/gateway/apiGetCollection';
import { apiGetEntity } from '@/gateway/apiGetEntity';
import { gatewayIds } from '@/gateway/gatewayIds';
import { apiGet } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { fromAnswer, withMeanwhile } from '@/store/changesMeanwhile';
import { activitiesCollectionId } from '@/store/collections/collectionIds';
import { collectionViewIds } from '@/store/collections/collectionViewIds';
import { type EntityMap, removeEntities } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import { nextDay } from './dates';
import { activitiesOn } from './daySelectors';
import {
  type ActivityType,
  activityTypeSchema,
  debug,
  type PlannedActivity,
  plannedActivitySchema,
} from './records';

const GET_PLANNER_ACTIVITY = 'plannerActivitySummaryActions/GET_PLANNER_ACTIVITY';
const GET_PLANNER_ACTIVITY_TYPE = 'plannerActivitySummaryActions/GET_PLANNER_ACTIVITY_TYPE';

const ACTIVITY = gatewayIds.GATEWAY_ACTIVITY_AUTH;
const { PLANNER_ACTIVITY, PLANNER_ACTIVITY_TYPE } = entityTypes;

const DAY_LIMIT = 100;

/** What was held of a date, and its newest answer lacks, has been removed, as on another phone. */
const forgetRemoved =
  (date: string, held: EntityMap<'plannerActivity'>, answer: PlannedActivity[]): AppThunk =>
  (dispatch, getState) => {
    const listed = new Set(answer.map(({ id }) => id));
    const gone = activitiesOn(date, getState().entities.plannerActivity ?? {})
      .map(({ id }) => id)
      .filter((id) => held[id] && !listed.has(id));
    if (gone.length > 0) dispatch(fromAnswer(removeEntities(gone, PLANNER_ACTIVITY)));
  };

/** Without a date: all of the member's activities. */
export const getPlannerDayActivity =
  (date: string | false, alwaysFetch = false): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const profileId = requireOwnId(getState);
    const range = date && { startDate: date, endDate: nextDay(date) };
    const held = getState().entities.plannerActivity ?? {};
    try {
      const read = await dispatch(
        apiGetCollection(
          GET_PLANNER_ACTIVITY,
          ACTIVITY,
          '/activities',
          activitiesCollectionId({ userId: profileId }),
          { offset: 0, limit: DAY_LIMIT },
          {
            requestData: { profileId, ...range },
            answer: s.page(s.list(plannedActivitySchema)),
            entityType: PLANNER_ACTIVITY,
            caching: alwaysFetch ? false : collectionCachingNoPagination,
            updatePaginationView: { target: collectionViewIds.PLANNER_ACTIVITIES, extend: true },
          },
        ),
      );
      const { fromCache, result, meanwhile } = read;
      const isNewest = !fromCache && !meanwhile?.isOutdated;
      if (date && isNewest && result.data.length < DAY_LIMIT)
        dispatch(forgetRemoved(date, held, result.data));
      return read;
    } catch (error) {
      debug((error as Error).message || 'Error when requesting planned day activities');
      return undefined;
    }
  };

const asFavourite = (isFavourite: boolean) => (type: ActivityType) =>
  isFavourite ? { ...type, favourite: true } : type;

export const getPlannerActivityType = (activityTypeId: string | number, isFavourite = false) =>
  apiGetEntity(
    GET_PLANNER_ACTIVITY_TYPE,
    ACTIVITY,
    `/activity-types/${activityTypeId}`,
    PLANNER_ACTIVITY_TYPE,
    activityTypeId,
    { answer: s.wrapped(activityTypeSchema), caching: false, transformEntity: asFavourite(isFavourite) },
  );

export const getMultiplePlannerActivityTypes =
  (activityTypeIds: (string | number)[], isFavourite: boolean): AppThunk<Promise<ActivityType[]>> =>
  async (dispatch, getState) => {
    const query = { profileId: requireOwnId(getState), activityTypeIds };
    const { answer, meanwhile } = await withMeanwhile(
      JSON.stringify([PLANNER_ACTIVITY_TYPE, query]),
      dispatch(
        apiGet(GET_PLANNER_ACTIVITY_TYPE, ACTIVITY, '/activity-types', query, {
          answer: s.page(s.feed(activityTypeSchema)),
        }),
      ),
    );
    const mark = asFavourite(isFavourite);
    dispatch(addEntitiesFromApiData(answer.data, PLANNER_ACTIVITY_TYPE, undefined, mark, meanwhile));
    return answer.data;
  };
