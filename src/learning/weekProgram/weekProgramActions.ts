// No screen calls these.
import { changeInitialUserState } from '@/auth/account/accountActions';
import { userAccountSelector } from '@/auth/account/accountSelectors';
import { unread } from '@/common/interactions/interactionActions';
import { InteractionType } from '@/common/interactions/interactionKinds';
import { marketConfig } from '@/config/marketConfig';
import { apiGetCollection, collectionCachingNoPagination } from '@/gateway/apiGetCollection';
import { gatewayIds } from '@/gateway/gatewayIds';
import { apiGet, apiPost } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { debugLog } from '@/platform/reporting/debugLog';
import { createAction } from '@/store/actions';
import { collectionIds } from '@/store/collections/collectionIds';
import { dedupeAsyncThunk } from '@/store/dedupeAsyncThunk';
import { entityTypes } from '@/store/entities/entityTypes';
import { LOCATION_CHANGE } from '@/store/slices/routeHistory';
import type { AppThunk } from '@/store/types';
import {
  type CurrentWeek,
  GET_CURRENT_WEEK,
  GET_WEEK_META_DATA,
  GET_WEEK_PROGRAM,
  START_NEW_WEEK,
} from './twelveWeekProgram';

const log = debugLog('weekActions');
const { GATEWAY_COMMUNITY_AUTH: COMMUNITY, GATEWAY_CONTENT_V2_AUTH: CONTENT } = gatewayIds;

/**
 * The last week with a programme, though a member's own week number can run past it.
 */
const LAST_WEEK = 12;

const weekMetaDataSchema = s.record({ id: s.id });

declare module '@/store/entities/entityTypes' {
  interface Entities {
    weekMetadata: s.Infer<typeof weekMetaDataSchema>;
  }
}

/**
 * Calls made while a request is under way share it, and later ones are served from the cached
 * collection.
 */
export const getWeekMetaData = dedupeAsyncThunk(() =>
  apiGetCollection(
    GET_WEEK_META_DATA,
    CONTENT,
    '/12-week-program',
    collectionIds.WEEKS_META_DATA,
    {},
    {
      answer: s.page(s.feed(weekMetaDataSchema)),
      entityType: entityTypes.WEEK_META_DATA,
      caching: collectionCachingNoPagination,
    },
  ),
);

/**
 * Answers from the store once the week is known, so only the first read, or the first after a new
 * start, reaches the service.
 */
export const getCurrentWeek = (): AppThunk<Promise<CurrentWeek>> => async (dispatch, getState) => {
  const { weekNumber, dayOfTheWeek } = getState().twelveWeekProgram;
  if (weekNumber !== null) return { index: weekNumber, dayOfTheWeek };
  // Either field may be missing. Without an index the store stays at null, so the next call asks
  // again.
  const answer = s.record({}, { index: s.number, dayOfTheWeek: s.number });
  return dispatch(apiGet(GET_CURRENT_WEEK, COMMUNITY, '/profiles/me/weeks/current', null, { answer }));
};

/**
 * The number goes into the path as given; `getCurrentWeekProgram` is what limits it to the last
 * week.
 */
export const getWeekProgram = (weekNumber: number) =>
  apiGet(
    GET_WEEK_PROGRAM,
    CONTENT,
    `/12-week-program/${weekNumber}`,
    null,
    { answer: s.anything },
    { weekNumber },
  );

/** Resolves with nothing on a failure. */
export const getCurrentWeekProgram = (): AppThunk<Promise<unknown>> => async (dispatch) => {
  try {
    const { index = 0 } = await dispatch(getCurrentWeek());
    // The `await` keeps a failed programme request inside this `try`; a bare `return` would let
    // the rejection through to the caller. Week 14 asks for programme 12, and a missing index for
    // programme 0.
    return await dispatch(getWeekProgram(Math.min(index, LAST_WEEK)));
  } catch (error) {
    log(`Error to request current week, ${error}`);
    return undefined;
  }
};

/** The new week begins with nothing marked as read. */
export const startNewWeek = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // Taken before the request, because a successful start resets the stored week to null and the
  // check for week 0 below needs the old number.
  const { weekNumber } = getState().twelveWeekProgram;
  const account = userAccountSelector(getState());
  // Week 13 passes and week 14 doesn't. A week that hasn't been read counts as 0 here and passes
  // too.
  if ((weekNumber ?? 0) > LAST_WEEK + 1) return;
  // A refusal rejects here, so the reads, the account and the route stay as they were.
  await dispatch(apiPost(START_NEW_WEEK, COMMUNITY, '/profiles/me/weeks/start'));
  const reads = getState().interactions.interactions[InteractionType.READ]?.done ?? [];
  if (reads.length > 0) await dispatch(unread(reads.map(String)));
  // The store has just been emptied, so this fetches the new week as well as its programme. It
  // resolves even on a failure, and the steps below still run.
  await dispatch(getCurrentWeekProgram());
  dispatch(changeInitialUserState('programWeeksStarted', 1, account?.initialUserState));
  // Null stops here too: a week that was never read doesn't lead to the redirect.
  if (weekNumber !== 0) return;
  // No screen goes by this path, so only the route history moves.
  dispatch(createAction(LOCATION_CHANGE, { pathname: marketConfig.startNewWeekRedirect, search: '' }));
};
