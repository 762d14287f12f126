import { kindOf } from '@/gateway/GatewayError';
import { gatewayIds } from '@/gateway/gatewayIds';
import { accepting, apiDelete, apiGet, apiPost } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { dedupeAsyncThunk } from '@/store/dedupeAsyncThunk';
import type { AppThunk } from '@/store/types';
import { tellFailure } from '@/ui/banner/bannerActions';
import { InteractionType, type RelatedEntityKind } from './interactionKinds';
import { ADD_INTERACTION, ADD_INTERACTIONS, GET_USER_INTERACTIONS, REMOVE_INTERACTION } from './interactions';

export const BOOKMARK = 'interactionActions/BOOKMARK';
export const REQUEST_USER_INTERACTIONS = 'interactionActions/REQUEST_USER_INTERACTIONS';

const COMMUNITY = gatewayIds.GATEWAY_COMMUNITY_AUTH;
const accepted = accepting(204);

export type Subject = { id: string; kind: RelatedEntityKind; title?: string };

/** Tells the store of an interaction that is on its way. Never rejects: a refused one is taken back and told. */
const track =
  (type: string, subject: Subject, request: AppThunk<Promise<unknown>>): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const meta = {
      interactionType: InteractionType.BOOKMARK,
      interactionSubjectId: subject.id,
      interactionSubjectKind: subject.kind,
      interactionSubjectTitle: subject.title ?? '',
    };
    try {
      await dispatch({ type, payload: dispatch(request), meta });
    } catch (errorObject) {
      captureErrorReport({ errorMessage: 'Error getting bookmarks', errorObject });
      if (kindOf(errorObject) !== 'stale') dispatch(tellFailure());
    }
  };

export const bookmark = (subject: Subject) =>
  track(
    ADD_INTERACTION,
    subject,
    apiPost(
      BOOKMARK,
      COMMUNITY,
      '/profiles/me/bookmarks',
      { subjectId: subject.id, subjectKind: subject.kind },
      accepted,
    ),
  );

export const unbookmark = (subject: Subject) =>
  track(
    REMOVE_INTERACTION,
    subject,
    apiDelete(BOOKMARK, COMMUNITY, `/profiles/me/bookmarks/${subject.id}`, undefined, accepted),
  );

const loadInteractions = (): AppThunk<Promise<void>> => async (dispatch) => {
  const { data } = await dispatch(
    apiGet(REQUEST_USER_INTERACTIONS, COMMUNITY, '/aggregators/interactioninfo', null, {
      answer: s.wrapped(s.dictionary(s.orElse(s.feed(s.id), []))),
    }),
  );
  for (const [interactionType, interactions] of Object.entries(data)) {
    dispatch({
      type: ADD_INTERACTIONS,
      payload: { interactions },
      meta: { interactionType },
    });
  }
};

/** Everything the member has liked, bookmarked …, read once after signing in. Never rejects. */
export const getUserInteractions = dedupeAsyncThunk(
  (): AppThunk<Promise<void>> => async (dispatch, getState) => {
    if (getState().interactions.loadedInitial) return;
    try {
      await dispatch({ type: GET_USER_INTERACTIONS, payload: dispatch(loadInteractions()) });
    } catch (errorObject) {
      captureErrorReport({ errorMessage: 'Error getting interactions', errorObject });
    }
  },
);
