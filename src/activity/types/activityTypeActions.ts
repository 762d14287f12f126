import { requireOwnId } from '@/auth/account/requireOwnId';
import { getMultiplePlannerActivityTypes } from '@/common/diary/plannerActivityActions';
import {
  ActivitySource,
  type ActivityType,
  activityTypeSchema,
  type PlannedActivity,
  PlannedActivityStatus,
  plannedActivitySchema,
  type RecentActivity,
} from '@/common/diary/records';
import { getFavourites } from '@/common/interactions/interactionActions';
import { RelatedEntityKind } from '@/common/interactions/interactionKinds';
import { apiGetCollection, GET_NEXT } from '@/gateway/apiGetCollection';
import { gatewayIds } from '@/gateway/gatewayIds';
import { accepting, apiDelete, apiPut } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import {
  activityTypesCollectionId,
  collectionIds,
  recentActivitiesCollectionId,
} from '@/store/collections/collectionIds';
import { collectionViewIds } from '@/store/collections/collectionViewIds';
import { type EntityId, setEntity } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk, RootState } from '@/store/types';
import { tellSuccess } from '@/ui/banner/bannerActions';
import { type CustomActivityValues, customTypeBody } from '../activities/plannerManageActivityActions';
import { log } from '../activities/records';

export const UPDATE_CUSTOM_ACTIVITY = 'plannerActions/UPDATE_CUSTOM_ACTIVITY';
export const DELETE_CUSTOM_ACTIVITY = 'plannerActions/DELETE_CUSTOM_ACTIVITY';
export const GET_ACTIVITY_TYPES = 'plannerActions/GET_ACTIVITY_TYPES';
export const GET_RECENT_ACTIVITY = 'appActivityActions/GET_RECENT_ACTIVITY';

const typesAnswer = s.page(s.feed(activityTypeSchema));

declare module '@/store/actions' {
  interface Payloads {
    [GET_ACTIVITY_TYPES]: Promise<s.Infer<typeof typesAnswer>>;
  }
}

const ACTIVITY = gatewayIds.GATEWAY_ACTIVITY_AUTH;
const { PLANNER_ACTIVITY_TYPE, SEARCH_PLANNER_ACTIVITY_TYPE, RECENT_PLANNER_ACTIVITY } = entityTypes;

/** A type may also be held as a search result and as a recent activity. */
const kindsHolding = ({ entities }: RootState, id: EntityId) => [
  PLANNER_ACTIVITY_TYPE,
  ...[SEARCH_PLANNER_ACTIVITY_TYPE, RECENT_PLANNER_ACTIVITY].filter((kind) => entities[kind]?.[id]),
];

/** Resolves with whether the change was saved. */
export const updateCustomActivityType =
  (values: CustomActivityValues, id: EntityId): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const body = customTypeBody(values);
    try {
      await dispatch(
        apiPut(UPDATE_CUSTOM_ACTIVITY, ACTIVITY, `/activity-types?id=${id}`, body, accepting(204)),
      );
    } catch (error) {
      log('Error changing an activity type', error);
      return false;
    }
    for (const kind of kindsHolding(getState(), id)) dispatch(setEntity(kind, id, { id, ...body }, true));
    dispatch(tellSuccess('plannerBanner.customActivityEdited', body.title));
    return true;
  };

/** Resolves with whether the type has gone. */
export const deleteCustomActivity =
  (id: EntityId): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    try {
      await dispatch(
        apiDelete(DELETE_CUSTOM_ACTIVITY, ACTIVITY, `/activity-types/${id}`, null, accepting(204)),
      );
    } catch (error) {
      log('Error deleting an activity type', error);
      return false;
    }
    for (const kind of kindsHolding(getState(), id)) dispatch(setEntity(kind, id, null));
    return true;
  };

/** All types, or with a `query` those that match it. Rejects after a failure, as the two below do. */
export const getActivityTypes =
  (
    { query }: { query: string },
    limit = 30,
    nextPage = false,
    bypassCache = false,
  ): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const profileId = requireOwnId(getState);
    const { SEARCH_PLANNER_ACTIVITIES, PLANNER_ACTIVITY_TYPES } = collectionViewIds;
    return dispatch(
      apiGetCollection(
        GET_ACTIVITY_TYPES,
        ACTIVITY,
        '/activity-types',
        activityTypesCollectionId({ limit, profileId, query }),
        { limit, offset: nextPage ? GET_NEXT : 0 },
        {
          requestData: { profileId, searchText: query, sort: 'Title' },
          answer: typesAnswer,
          // The service doesn't know the favourites, which may have come first.
          transformEntity: (type) => ({
            ...type,
            favourite: getState().entities.plannerActivityType?.[type.id]?.favourite,
          }),
          entityType: query ? SEARCH_PLANNER_ACTIVITY_TYPE : PLANNER_ACTIVITY_TYPE,
          caching: bypassCache ? false : undefined,
          updatePaginationView: {
            target: query ? SEARCH_PLANNER_ACTIVITIES : PLANNER_ACTIVITY_TYPES,
            extend: true,
          },
        },
      ),
    );
  };

export const getFavouriteActivityTypes =
  (): AppThunk<Promise<ActivityType[] | null>> => async (dispatch, getState) => {
    const { result } = await dispatch(getFavourites());
    // One may have been taken back since the list was asked for.
    const listed = new Set(getState().collections[collectionIds.FAVOURITES]?.refs.map((ref) => ref?.id));
    const ids = result.data
      .filter(({ id, subjectKind }) => listed.has(id) && subjectKind === RelatedEntityKind.PLANNER_ACTIVITY)
      .map(({ id }) => id);
    return ids.length > 0 ? dispatch(getMultiplePlannerActivityTypes(ids, true)) : null;
  };

/** A video's type id only tells its kind of exercise, which many videos share. */
const recentIdOf = ({ activitySource, activityMetadata, activityTypeId, id }: PlannedActivity) =>
  (activitySource === ActivitySource.VIDEO ? activityMetadata?.id : activityTypeId) ?? id;

const asRecent = (activity: PlannedActivity): RecentActivity => ({
  id: recentIdOf(activity),
  title: activity.activityTypeTitle,
  description: activity.activityTypeDescription,
  categories: activity.activityTypeCategories,
  profileId: null,
  createdDateUTC: activity.createdDateUTC,
  isSystem: activity.isSystem,
  isReadOnly: activity.isReadOnly ?? false,
  status: PlannedActivityStatus.COMMITTED,
  activityMetadata: activity.activityMetadata,
  activitySource: activity.activitySource,
});

/** What was logged twice stands twice in the list, under one id. */
export const getRecentActivities =
  (bypassCache = false): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const profileId = requireOwnId(getState);
    return dispatch(
      apiGetCollection(
        GET_RECENT_ACTIVITY,
        ACTIVITY,
        '/activities',
        recentActivitiesCollectionId({ userId: profileId }),
        { offset: 0, limit: 10 },
        {
          requestData: { profileId, excludeDeletedTypes: true },
          answer: s.page(s.feed(s.map(plannedActivitySchema, asRecent))),
          entityType: RECENT_PLANNER_ACTIVITY,
          caching: bypassCache ? false : undefined,
          updatePaginationView: { target: collectionViewIds.RECENT_PLANNER_ACTIVITIES, extend: true },
        },
      ),
    );
  };
