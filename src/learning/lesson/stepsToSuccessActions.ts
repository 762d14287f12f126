/*
 * Fetches a lesson's module and a member's progress, saves a finished chapter and records the
 * finished lesson. The module is fetched first, since its id is needed to read progress and its
 * stored copy to save any. Reads and saves turn a failure into a logged undefined, which callers
 * must tell apart from an empty record.
 */
import { userEventTypes } from '@/auth/account/memberTables';
import { postUserEvent } from '@/auth/profile/mobileProfileActions';
import { userProfileSelector } from '@/auth/profile/profileSelectors';
import { getLearningContentAwards } from '@/common/awards/awardActions';
import { getModuleProgress, setProgress } from '@/common/awards/learningContentActions';
import type { LearningModuleProgress } from '@/common/awards/records';
import { apiGetEntity } from '@/gateway/apiGetEntity';
import { statusOf } from '@/gateway/GatewayError';
import { gatewayIds } from '@/gateway/gatewayIds';
import * as s from '@/gateway/schema';
import { debugLog } from '@/platform/reporting/debugLog';
import { messageOf } from '@/platform/reporting/messageOf';
import { getEntity } from '@/store/entities/entitiesReducer';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import { withChapterComplete } from './pageList';
import { type LearningModule, learningModuleSchema } from './records';

const log = debugLog('stepsToSuccessActions');

export const GET_STEPS_TO_SUCCESS_PAGES = 'stepsToSuccess/GET_STEPS_TO_SUCCESS_PAGES';

/** Resolves with nothing when the module can't be had. */
export const getStepsToSuccessPages =
  (slug: string): AppThunk<Promise<{ entity: LearningModule } | undefined>> =>
  async (dispatch) => {
    try {
      // The await matters: without it a rejected request would leave this function uncaught, and
      // callers would get an error in place of undefined.
      return await dispatch(
        apiGetEntity(
          GET_STEPS_TO_SUCCESS_PAGES,
          gatewayIds.GATEWAY_CONTENT_V2_AUTH,
          `/learning-content/modules/${slug}`,
          entityTypes.STEPS_TO_SUCCESS,
          slug,
          { answer: s.wrapped(learningModuleSchema) },
        ),
      );
    } catch (error) {
      log(`Failed to get steps to success pages - ${messageOf(error)}`);
      return undefined;
    }
  };

/** An empty record for a member who hasn't begun; nothing when the service didn't say. */
export const getProgressForModule =
  (moduleId: LearningModule['id']): AppThunk<Promise<LearningModuleProgress | undefined>> =>
  async (dispatch) => {
    const notBegun = { moduleId, chapters: [], isComplete: false };
    try {
      // An answer without data counts as not begun, the same as a 404 below.
      return (await dispatch(getModuleProgress(moduleId))).data ?? notBegun;
    } catch (error) {
      // Only a 404 proves that there is no progress. After any other failure an empty record would
      // be dangerous, since the next save would replace whatever the service really holds.
      if (statusOf(error) === 404) return notBegun;
      log(`Error getting progress: ${messageOf(error)}`);
      return undefined;
    }
  };

/** Marks a chapter complete. Resolves with the record that the service then holds, or with nothing on a failure. */
export const updateStepsToSuccessProgress =
  (
    slug: string,
    chapterId: number,
    progress: LearningModuleProgress,
  ): AppThunk<Promise<LearningModuleProgress | undefined>> =>
  async (dispatch, getState) => {
    // A chapter that is already complete costs no request, and the caller gets its own record
    // back. To send such a chapter again, the caller must first pass it in as incomplete.
    if (progress.chapters.some((entry) => entry.chapterId === chapterId && entry.isComplete)) return progress;
    // The module comes from the store, so getStepsToSuccessPages must have succeeded for this slug
    // beforehand.
    const module = getEntity(getState().entities, entityTypes.STEPS_TO_SUCCESS, slug);
    if (!module) return undefined;

    // Only the chapters are sent. Whether the whole module is complete is read from the service's
    // answer.
    const { chapters } = withChapterComplete(progress, module, chapterId);
    try {
      return (await dispatch(setProgress({ moduleId: module.id, chapters }))).data;
    } catch (error) {
      log(`Error setting progress: ${messageOf(error)}`);
      return undefined;
    }
  };

export type Completion = 'firstTime' | 'again';

/** Tells the profile that the lesson is done, unless it knows. */
export const recordCompletion = (): AppThunk<Promise<Completion>> => async (dispatch, getState) => {
  const { HAS_COMPLETED_S2S } = userEventTypes;
  const events = userProfileSelector(getState())?.userEvents;
  // A profile that isn't loaded has no events to match, so it leads to a post and 'firstTime'.
  if (events?.some(({ userEventType }) => userEventType === HAS_COMPLETED_S2S)) return 'again';
  // Awaited so that the awards are asked for after the event has been posted. The awards
  // themselves aren't waited for.
  await dispatch(postUserEvent(HAS_COMPLETED_S2S));
  dispatch(getLearningContentAwards());
  return 'firstTime';
};
