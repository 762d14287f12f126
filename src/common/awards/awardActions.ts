/*
 * Thunks that fetch, claim and check awards through the gateway. `getAllAwards` starts two
 * independent loads: `getAwards` fills the member's collection, and `getLearningContentAwards`
 * reads the module progress before it can ask for the matching awards. `awardsSelector` later
 * joins both from the store. Claiming and checking work for the signed-in member.
 */
import { requireOwnId, resolveId } from '@/auth/account/requireOwnId';
import { awardSchema } from '@/auth/profile/records';
import { plannerNativeTypes } from '@/common/diary/plannerNativeSlice';
import { apiGetCollection } from '@/gateway/apiGetCollection';
import { statusOf } from '@/gateway/GatewayError';
import { gatewayIds } from '@/gateway/gatewayIds';
import { accepting, apiGet, apiHead, apiPost } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { debugLog } from '@/platform/reporting/debugLog';
import { creatorOf } from '@/store/actions';
import { awardsCollectionId } from '@/store/collections/collectionIds';
import type { EntityId } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import { AwardMap } from './awardCatalogue';
import { LEARNING_CONTENT_AWARDS, UPDATE_AWARD_TAB } from './awardsSlice';
import { getAllProgress } from './learningContentActions';
import { learningAwardSchema } from './records';

/**
 * `AwardsPreviewContainer` builds its loading selector from this same constant.
 */
export const GET_AWARDS = 'awardActions/GET_AWARDS';
export const POST_AWARDS = 'awardActions/POST_AWARDS';
export const CHECK_IF_STRIDON_AWARD_AWARDED = 'plannerManageActivityActions/CHECK_IF_STRIDON_AWARD_AWARDED';

const { GATEWAY_COMMUNITY_AUTH, GATEWAY_COMMUNITY_V2_AUTH, GATEWAY_CONTENT_V2_AUTH } = gatewayIds;
const log = debugLog('AppActions');

/**
 * The payload is an award type, or null to list awards of all types.
 */
export const updateAwardTab = creatorOf(UPDATE_AWARD_TAB);
export const setIfStridonAwardAwarded = creatorOf(plannerNativeTypes.SET_IF_STRIDON_AWARD_AWARDED);

/** Never rejects; false after a failure, when the list stays as it was. */
export const getAwards =
  (user: EntityId = 'me', limit = 250): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    try {
      // The collection is named by the resolved id, since `awardsSelector` looks it up by the
      // member's real id and would miss one named "me". Resolving inside the `try` turns an error
      // there into false as well.
      const collectionId = awardsCollectionId({ userId: resolveId(getState, user) });
      await dispatch(
        apiGetCollection(
          GET_AWARDS,
          GATEWAY_COMMUNITY_AUTH,
          `/profiles/${user}/awards`,
          collectionId,
          {},
          {
            answer: s.page(s.feed(awardSchema)),
            entityType: entityTypes.AWARD,
            requestData: { limit },
            caching: false,
          },
        ),
      );
      return true;
    } catch (error) {
      log('Error getting awards', error);
      return false;
    }
  };

/** The signed-in member's awards for the learning modules that they have completed. */
export const getLearningContentAwards = (): AppThunk => (dispatch) => {
  dispatch(getAllProgress())
    .then(({ data }) => {
      // Progress on modules 12 (complete) and 13 (not complete) gives `moduleIds=12`.
      const moduleIds = data.filter(({ isComplete }) => isComplete).map(({ moduleId }) => moduleId);
      // With nothing completed there is nothing to search for, so no request goes out.
      if (moduleIds.length === 0) return;
      const path = `/learning-content-awards/search?moduleIds=${moduleIds.join(',')}`;
      const answer = s.wrapped(s.feed(learningAwardSchema));
      return dispatch(apiGet(LEARNING_CONTENT_AWARDS, GATEWAY_CONTENT_V2_AUTH, path, null, { answer }));
    })
    .catch((error) => log('Error getting learning awards', error));
};

/** What a list of awards needs; it doesn't wait for those for learning. */
export const getAllAwards =
  (userId?: EntityId | null): AppThunk<Promise<boolean>> =>
  (dispatch) => {
    // Not awaited: it logs its own failures, and the promise returned here tells only of the
    // club's list. It asks for the signed-in member's learning awards even when `userId` names
    // somebody else; the selector keeps them off that list.
    dispatch(getLearningContentAwards());
    return dispatch(getAwards(userId || 'me'));
  };

/** The new award is listed after the next `getAwards`. */
export const postAward =
  (awardTypeId: number): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    // Unlike `getAwards`, this passes failures on, so a caller has to handle the rejection.
    const path = `/profiles/${requireOwnId(getState)}/awards`;
    return dispatch(apiPost(POST_AWARDS, GATEWAY_COMMUNITY_V2_AUTH, path, { awardTypeId }, accepting(204)));
  };

/** Sets `hasStridonAward`, but only on a clear yes or no. */
export const checkIfStridonAwardAwarded = (): AppThunk => (dispatch, getState) => {
  // Being async, this turns an error thrown by `requireOwnId` into a rejection, which the handler
  // below receives.
  const ask = async () => {
    const path = `/profiles/${requireOwnId(getState)}/awards?awardTypeId=${AwardMap.STRIDON}`;
    await dispatch(
      apiHead(CHECK_IF_STRIDON_AWARD_AWARDED, GATEWAY_COMMUNITY_V2_AUTH, path, null, accepting(204)),
    );
  };
  // A 204 sets true and a 404 sets false. Another answer, such as 200 or 500, leaves the flag as
  // it was, because it doesn't tell whether the award is held.
  ask().then(
    () => dispatch(setIfStridonAwardAwarded(true)),
    (error) => statusOf(error) === 404 && dispatch(setIfStridonAwardAwarded(false)),
  );
};
