/*
 * Decides whether a lesson must come before the home prompts, and which one. The rejoin marker and
 * the profile's events are looked at first, and the club's switch is asked only if one of them
 * calls for a lesson.
 */
import { userAccountSelector } from '@/auth/account/accountSelectors';
import { userEventTypes } from '@/auth/account/memberTables';
import { userProfileSelector } from '@/auth/profile/profileSelectors';
import type { MemberProfile } from '@/auth/profile/records';
import { readRejoinMarker } from '@/auth/session/rejoinMarker';
import { getVittaraModuleAvailability } from '@/common/awards/learningContentActions';
import { debugLog } from '@/platform/reporting/debugLog';
import { messageOf } from '@/platform/reporting/messageOf';
import type { AppThunk } from '@/store/types';

const log = debugLog('main');

/**
 * True for a member who was made to start the lesson and hasn't completed it. A null profile, or
 * one without events, gives false.
 */
export const showLearningContentScreen = (profile: MemberProfile | null): boolean => {
  const has = (type: number) => !!profile?.userEvents?.some(({ userEventType }) => userEventType === type);
  return has(userEventTypes.HAS_BEEN_FORCED_TO_START_S2S) && !has(userEventTypes.HAS_COMPLETED_S2S);
};

type LearningRoute = { to: 'rejoining'; memberLapsedLessThan4Weeks: boolean } | { to: 'essentials' };

/** The lesson that comes before everything else, if there is one. Never rejects. */
export const findLearningRoute =
  (): AppThunk<Promise<LearningRoute | undefined>> => async (dispatch, getState) => {
    try {
      // The id ties the marker to the member, so that one left by somebody else is passed over.
      const marker = await readRejoinMarker(userAccountSelector(getState())?.id);
      // Most members are neither, and their prompts needn't wait for the club's switch.
      if (!marker && !showLearningContentScreen(userProfileSelector(getState()))) return undefined;
      if (!(await dispatch(getVittaraModuleAvailability())).data) return undefined;
      // With no marker, only the forced lesson can have passed the check above. A member with both
      // gets the rejoining route.
      if (!marker) return { to: 'essentials' };
      return { to: 'rejoining', memberLapsedLessThan4Weeks: marker.memberLapsedLessThan4Weeks };
    } catch (error) {
      // A failure counts as no lesson, so the start-up chain goes on to consent.
      log(`stepsToSuccess feature flag check failed: ${messageOf(error)}`);
      return undefined;
    }
  };
