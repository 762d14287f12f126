import { userAccountSelector } from '@/auth/account/accountSelectors';
import { getPlannerActivityType } from '@/common/diary/plannerActivityActions';
import { apiGetCollection } from '@/gateway/apiGetCollection';
import { gatewayIds } from '@/gateway/gatewayIds';
import { accepting, apiDelete, apiGet, apiPost } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { doneOrOverdue } from '@/platform/patience';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { debugLog } from '@/platform/reporting/debugLog';
import { createAction } from '@/store/actions';
import { withMeanwhile } from '@/store/changesMeanwhile';
import { collectionRemoveRefs, collectionUnshift } from '@/store/collections/collectionActions';
import { COLLECTION_WILDCARD, collectionIds } from '@/store/collections/collectionIds';
import { dedupeAsyncThunk } from '@/store/dedupeAsyncThunk';
import { getEntity } from '@/store/entities/entitiesReducer';
import { type EntityId, setEntity } from '@/store/entities/entityActions';
import { type EntityType, entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import {
  getBookmarkTileTypeFromSubjectKind,
  getEntityTypeFromRelatedEntityKind,
  InteractionType,
  type RelatedEntityKind,
} from './interactionKinds';
import { ADD_INTERACTION, ADD_INTERACTIONS, GET_USER_INTERACTIONS, REMOVE_INTERACTION } from './interactions';
import { type InteractionMarks, markedSubjectSchema } from './records';

export const LIKE = 'interactionActions/LIKE';
export const BOOKMARK = 'interactionActions/BOOKMARK';
export const PIN = 'interactionActions/PIN';
const READS = 'interactionActions/READS';
export const FAVOURITE = 'interactionActions/FAVOURITES';
const GET_FAVOURITES = 'interactionActions/GET_FAVOURITES';
const GET_LIKES_FOR_ARTICLE = 'interactionActions/GET_LIKES_FOR_ARTICLE';
const REQUEST_USER_INTERACTIONS = 'interactionActions/REQUEST_USER_INTERACTIONS';

const COMMUNITY = gatewayIds.GATEWAY_COMMUNITY_AUTH;
const accepted = accepting(204);
const log = debugLog('interactionActions');

/** A send or an undo. `like`, `bookmark` and `favourite` keep a failure to themselves; the others reject. */
type Operation = (id: string, kind: RelatedEntityKind, title?: string) => AppThunk<Promise<void>>;

type Subject = { id: string | string[]; kind?: RelatedEntityKind; title?: string };

/** Tells the slice, and analytics, of an interaction for as long as its request takes. */
const tracked =
  (type: typeof ADD_INTERACTION | typeof REMOVE_INTERACTION) =>
  (interactionType: InteractionType, subject: Subject, request: Promise<unknown>) => ({
    type,
    payload: request,
    meta: {
      interactionType,
      interactionSubjectId: subject.id,
      interactionSubjectKind: subject.kind,
      interactionSubjectTitle: subject.title ?? '',
    },
  });
const adding = tracked(ADD_INTERACTION);
const removing = tracked(REMOVE_INTERACTION);

const add = (actionType: string, list: InteractionType, subjectId: string, subjectKind: RelatedEntityKind) =>
  apiPost(actionType, COMMUNITY, `/profiles/me/${list}`, { subjectId, subjectKind }, accepted);

const remove = (actionType: string, list: InteractionType, subjectId: string) =>
  apiDelete(actionType, COMMUNITY, `/profiles/me/${list}/${subjectId}`, undefined, accepted);

/** Changes a subject only where it is stored. */
const mark =
  (
    entityType: EntityType | undefined,
    id: EntityId,
    change: (stored: InteractionMarks) => InteractionMarks,
  ): AppThunk =>
  (dispatch, getState) => {
    // Some subjects' records are declared by later rooms; all take these marks as a recipe does.
    const type = entityType as typeof entityTypes.RECIPE | undefined;
    const stored = type && getEntity(getState().entities, type, id);
    if (stored) dispatch(setEntity(type, id, change(stored), (held, marks) => ({ ...held, ...marks })));
  };

/** Begins no list that hasn't been read, yet holds for one that is being read. */
const ifListed = (collectionId: string) => collectionId + COLLECTION_WILDCARD;

const dropFrom = (collectionId: string, id: string) => collectionRemoveRefs(ifListed(collectionId), [{ id }]);

export const like: Operation = (id, kind, title) => async (dispatch, getState) => {
  const count = () => {
    const { id: userId, userName, avatar, firstName } = userAccountSelector(getState()) ?? {};
    const lastLike = { id: null, userId, userInfo: { userName, avatarUrl: avatar, firstName } };
    const type = getEntityTypeFromRelatedEntityKind(kind);
    dispatch(mark(type, id, ({ likesCount = 0 }) => ({ likesCount: likesCount + 1, lastLike })));
  };
  try {
    const request = dispatch(add(LIKE, InteractionType.LIKE, id, kind));
    await dispatch(adding(InteractionType.LIKE, { id, kind, title }, request.then(count)));
  } catch (errorObject) {
    captureErrorReport({ errorMessage: 'Error getting likes', errorObject });
  }
};

export const unlike: Operation = (id, kind) => async (dispatch) => {
  const count = () => {
    const type = getEntityTypeFromRelatedEntityKind(kind);
    dispatch(
      mark(type, id, ({ likesCount = 0 }) => ({ likesCount: Math.max(0, likesCount - 1), lastLike: null })),
    );
  };
  const request = dispatch(remove(LIKE, InteractionType.LIKE, id));
  await dispatch(removing(InteractionType.LIKE, { id }, request.then(count)));
};

export const bookmark: Operation = (id, kind, title) => async (dispatch) => {
  try {
    const request = dispatch(add(BOOKMARK, InteractionType.BOOKMARK, id, kind));
    await dispatch(adding(InteractionType.BOOKMARK, { id, kind, title }, request));
  } catch (errorObject) {
    return captureErrorReport({ errorMessage: 'Error getting bookmarks', errorObject });
  }
  // A list that was read meanwhile may name it already.
  dispatch(dropFrom(collectionIds.BOOKMARKS, id));
  const type = getBookmarkTileTypeFromSubjectKind(kind) ?? entityTypes.NO_BOOKMARK_TILE;
  dispatch(collectionUnshift(ifListed(collectionIds.BOOKMARKS), { id, type }));
};

export const unbookmark: Operation = (id, kind) => async (dispatch) => {
  const request = dispatch(remove(BOOKMARK, InteractionType.BOOKMARK, id));
  await dispatch(removing(InteractionType.BOOKMARK, { id, kind }, request));
  dispatch(dropFrom(collectionIds.BOOKMARKS, id));
};

const pinning =
  (
    interactionType: InteractionType,
    flag: 'isPinned' | 'isCommunityGroupPinned',
    isPinned: boolean,
  ): Operation =>
  (id, kind) =>
  async (dispatch) => {
    const [send, track] = isPinned ? [apiPost, adding] : [apiDelete, removing];
    const request = dispatch(send(PIN, COMMUNITY, `/posts/${id}/pin`, undefined, accepted));
    await dispatch(track(interactionType, { id, kind }, request));
    dispatch(mark(getEntityTypeFromRelatedEntityKind(kind), id, () => ({ [flag]: isPinned })));
  };

export const pin = pinning(InteractionType.PIN, 'isPinned', true);
export const unpin = pinning(InteractionType.PIN, 'isPinned', false);
export const pinToGroup = pinning(InteractionType.PIN_TO_GROUP, 'isCommunityGroupPinned', true);
export const unpinFromGroup = pinning(InteractionType.PIN_TO_GROUP, 'isCommunityGroupPinned', false);

export const favourite: Operation = (id, kind, title) => async (dispatch) => {
  try {
    const request = dispatch(add(FAVOURITE, InteractionType.FAVOURITE, id, kind));
    await dispatch(adding(InteractionType.FAVOURITE, { id, kind, title }, request));
    // Before the reload, too, which may fail although the favourite stands.
    dispatch(mark(entityTypes.PLANNER_ACTIVITY_TYPE, id, () => ({ favourite: true })));
    await doneOrOverdue(dispatch(getPlannerActivityType(id, true)));
  } catch (error) {
    log(`Unable to set favourite for ${id}`, error);
  }
};

export const unfavourite: Operation = (id, kind) => async (dispatch) => {
  const request = dispatch(remove(FAVOURITE, InteractionType.FAVOURITE, id));
  await dispatch(removing(InteractionType.FAVOURITE, { id, kind }, request));
  dispatch(dropFrom(collectionIds.FAVOURITES, id));
  dispatch(mark(entityTypes.PLANNER_ACTIVITY_TYPE, id, () => ({ favourite: false })));
};

export const read: Operation = (id, kind) => async (dispatch) => {
  const request = dispatch(add(READS, InteractionType.READ, id, kind));
  await dispatch(adding(InteractionType.READ, { id, kind }, request));
};

export const unread =
  (idOrIds: string | string[]): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const ids = [idOrIds].flat();
    const request = dispatch(remove(READS, InteractionType.READ, ids.join(',')));
    await dispatch(removing(InteractionType.READ, { id: ids }, request));
  };

export const getFavourites = () =>
  apiGetCollection(
    GET_FAVOURITES,
    COMMUNITY,
    '/profiles/me/favourites',
    collectionIds.FAVOURITES,
    {},
    {
      answer: s.page(s.feed(markedSubjectSchema)),
      entityType: entityTypes.USER_FAVOURITE,
      caching: false,
      storeEntities: false,
    },
  );

/** Brings a stored article's count up to date. Never rejects. */
export const getLikesForArticle =
  (entityType: EntityType, articleId: EntityId): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      const { answer, meanwhile } = await withMeanwhile(
        JSON.stringify([GET_LIKES_FOR_ARTICLE, articleId]),
        dispatch(
          apiGet(
            GET_LIKES_FOR_ARTICLE,
            COMMUNITY,
            '/aggregators/count',
            { articleId, types: [0] },
            {
              answer: s.wrapped(s.record({ likes: s.number })),
            },
          ),
        ),
      );
      // She may have liked it since, and nothing tells whether that is counted.
      if (meanwhile.changes.some(({ meta }) => meta?.entityId === articleId))
        return await dispatch(getLikesForArticle(entityType, articleId));
      dispatch(mark(entityType, articleId, () => ({ likesCount: answer.data.likes })));
    } catch (error) {
      log(`Unable to get likes for article ${articleId}`, error);
    }
  };

export const addInteractions = (interactionType: string, interactions: string[]) =>
  createAction(ADD_INTERACTIONS, { interactions }, { interactionType });

const loadInteractions = (): AppThunk<Promise<void>> => async (dispatch) => {
  const { data } = await dispatch(
    apiGet(REQUEST_USER_INTERACTIONS, COMMUNITY, '/aggregators/interactioninfo', null, {
      answer: s.wrapped(s.dictionary(s.orElse(s.feed(s.map(s.id, String)), []))),
    }),
  );
  for (const [interactionType, interactions] of Object.entries(data)) {
    dispatch(addInteractions(interactionType, interactions));
  }
};

const requestUserInteractions = dedupeAsyncThunk(
  (): AppThunk<Promise<void>> => async (dispatch, getState) => {
    if (getState().interactions.loadedInitial) return;
    try {
      await dispatch({ type: GET_USER_INTERACTIONS, payload: dispatch(loadInteractions()) });
    } catch (errorObject) {
      captureErrorReport({ errorMessage: 'Error getting interactions', errorObject });
      throw errorObject;
    }
  },
);

/** Everything the member has liked, bookmarked …, read once after signing in. Never rejects. */
export const getUserInteractions = (): AppThunk<Promise<void>> => (dispatch) =>
  dispatch(requestUserInteractions()).catch(() => undefined);
