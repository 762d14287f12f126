import { apiGetCollection, type PaginationParams } from '@/gateway/apiGetCollection';
import { gatewayIds } from '@/gateway/gatewayIds';
import { accepting, apiPatch } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { debugLog } from '@/platform/reporting/debugLog';
import { createAction } from '@/store/actions';
import { fromAnswer } from '@/store/changesMeanwhile';
import { collectionIds } from '@/store/collections/collectionIds';
import { getEntity } from '@/store/entities/entitiesReducer';
import { removeEntities, updateEntities } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppDispatch, AppThunk, GetState } from '@/store/types';
import {
  GET_NOTIFICATIONS,
  NOTIFICATION_MODAL_OPENED,
  UPDATE_NOTIFICATION_COUNT,
} from '../notificationCounts';
import { notificationSchema } from './records';

export const MARK_NOTIFICATION_READ = 'notificationActions/MARK_NOTIFICATION_READ';
export const MARK_ALL_NOTIFICATIONS_READ = 'notificationActions/MARK_ALL_NOTIFICATIONS_READ';

const { GATEWAY_MESSAGE_AUTH } = gatewayIds;
const { NOTIFICATION } = entityTypes;
const log = debugLog('notificationActions');

const answer = s.map(
  s.record(
    {
      data: s.record({
        notifications: s.feed(notificationSchema),
        totalRead: s.number,
        totalUnread: s.number,
      }),
    },
    { pagination: s.record({}, { total: s.number }) },
  ),
  ({ data: { notifications, ...totals }, pagination }) => ({ data: notifications, totals, pagination }),
);

/** How often something has been marked, for a page on its way: the totals that come with it may not know of it. */
let markings = 0;

export const notificationModalOpened = () => createAction(NOTIFICATION_MODAL_OPENED, undefined);

export const getNotifications = (loadMore = false, limit = 10, sinceId = '', untilId = '') => {
  const paging: PaginationParams = loadMore
    ? { limit, untilId, from: { param: 'sinceId', key: 'id' } }
    : { limit, sinceId, untilId };
  // One that is asked for by its id must not take the place of the list's pages.
  const collectionId = untilId ? `${collectionIds.NOTIFICATIONS}/pushed` : collectionIds.NOTIFICATIONS;
  return (dispatch: AppDispatch, getState: GetState) => {
    const markingsBefore = markings;
    const withOwnTotals = s.map(answer, (page) => {
      const { collections, notifications } = getState();
      // Before the first answer they are those of the last run.
      const areKnown = Object.keys(collections).some((id) => id.startsWith(collectionIds.NOTIFICATIONS));
      return areKnown && markings > markingsBefore ? { ...page, totals: notifications } : page;
    });
    return dispatch(
      apiGetCollection(GET_NOTIFICATIONS, GATEWAY_MESSAGE_AUTH, '/notifications', collectionId, paging, {
        answer: withOwnTotals,
        requestData: { userId: 'me' },
        entityType: NOTIFICATION,
        caching: false,
      }),
    );
  };
};

/** Answers with those that it has changed. One that isn't held counts as changed. */
const setRead =
  (ids: string[], isRead: boolean): AppThunk<string[]> =>
  (dispatch, getState) => {
    const { entities, notifications } = getState();
    const changed = ids.filter((id) => getEntity(entities, NOTIFICATION, id)?.isRead !== isRead);
    if (changed.length === 0) return changed;
    markings += 1;
    for (const id of changed) dispatch(updateEntities(NOTIFICATION, { isRead }, { id }));
    const step = isRead ? changed.length : -changed.length;
    dispatch(
      createAction(UPDATE_NOTIFICATION_COUNT, {
        totalRead: Math.max(0, notifications.totalRead + step),
        totalUnread: Math.max(0, notifications.totalUnread - step),
      }),
    );
    return changed;
  };

/** Shows at once, and is taken back when the service refuses. Never rejects. */
export const markNotificationsRead =
  (idOrIds: string | string[]): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const ids = [idOrIds].flat();
    const changed = dispatch(setRead(ids, true));
    try {
      const path = `/notifications/${ids.map(encodeURIComponent).join(',')}`;
      const body = { isRead: true, userId: 'me' };
      await dispatch(apiPatch(MARK_NOTIFICATION_READ, GATEWAY_MESSAGE_AUTH, path, body, accepting(204)));
      // A page that was read meanwhile may have brought them back as unread.
      const held = ids.filter((id) => getEntity(getState().entities, NOTIFICATION, id));
      dispatch(setRead(held, true));
    } catch (error) {
      log('Error marking notifications as read', error);
      dispatch(setRead(changed, false));
    }
  };

export const markAllNotificationsRead = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const path = '/notifications/mark-all-as-read?userId=me';
  await dispatch(apiPatch(MARK_ALL_NOTIFICATIONS_READ, GATEWAY_MESSAGE_AUTH, path, null, accepting(204)));
  markings += 1;
  const { totalRead, totalUnread } = getState().notifications;
  dispatch(updateEntities(NOTIFICATION, { isRead: true }, { isRead: false }));
  dispatch(createAction(UPDATE_NOTIFICATION_COUNT, { totalRead: totalRead + totalUnread, totalUnread: 0 }));
};

/** After the first page was read anew: forgets what it doesn't hold, such as a blocked member's doings. */
export const removeBlockedMemberNotifications = (): AppThunk => (dispatch, getState) => {
  const { entities, collections } = getState();
  const listed = new Set(collections[collectionIds.NOTIFICATIONS]?.refs.map((ref) => String(ref?.id)));
  const gone = Object.keys(entities.notification ?? {}).filter((id) => !listed.has(id));
  if (gone.length > 0) dispatch(fromAnswer(removeEntities(gone, NOTIFICATION)));
};
