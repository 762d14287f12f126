import { getAccount } from '@/auth/account/accountActions';
import { hasCompletedProfileSelector, userAccountSelector } from '@/auth/account/accountSelectors';
import { accountStandingSelector } from '@/auth/account/accountStateProvider';
import { requireGroupMembershipDetails } from '@/auth/account/groupAccountActions';
import { isRefusal } from '@/auth/identity/identityError';
import { getProfile } from '@/auth/profile/profileActions';
import {
  checkIsFirstTimeLoggingIn,
  clearStoredUserId,
  setShouldShowFirstTimeScreen,
} from '@/auth/session/firstLogin';
import { getAuthenticationHelper } from '@/auth/session/getAuthenticationHelper';
import { hasRefreshToken } from '@/auth/session/refreshTokenStore';
import {
  clearUserData,
  logoutUser,
  takeAccountTypeFromToken,
  updateAccountType,
} from '@/auth/session/sessionActions';
import { loginErrorCodes } from '@/auth/signIn/loginErrorCodes';
import { isFinalRefusal } from '@/gateway/GatewayError';
import { doneOrOverdue, PATIENCE } from '@/platform/patience';
import { captureErrorReport, setCrashReporterUser } from '@/platform/reporting/crashReporter';
import { debugLog } from '@/platform/reporting/debugLog';
import { messageOf } from '@/platform/reporting/messageOf';
import { memberAliasEvent, memberTypeEvent, quickActionEvent } from '@/platform/sessionRecording';
import { isInUseElsewhere } from '@/platform/storage/otherTabs';
import { getInitialQuickAction } from '@/platform/system/quickActions';
import type { AppThunk } from '@/store/types';

const log = debugLog('SplashScreen');

export type Destination =
  | { to: 'landing' }
  | { to: 'splash' }
  | { to: 'tabs'; isFirstTimeLoggingIn: boolean }
  | { to: 'statusCheck'; isGroupMember: boolean; isOnlineMember: boolean };

/** `wrongClock`: the member is signed in, but until the clock is right the phone takes no token. */
type SignIn = 'signedIn' | 'signedOut' | 'wrongClock';

/** Signs in with the stored refresh token. Rejects when nobody can say whether the member is signed in. */
const signInAgain = async (): Promise<SignIn> => {
  const helper = getAuthenticationHelper();
  if (await helper.getInitialLoad()) {
    log('1. First time login - going to public screen');
    setShouldShowFirstTimeScreen(true);
    return 'signedOut';
  }
  log('2. Not the first time we have logged in. Checking refresh token');
  const refresh_token = await hasRefreshToken();
  if (!refresh_token) {
    log('3. No refresh token, redirecting to login');
    return 'signedOut';
  }
  log('4. Using refresh token to obtain access token');
  try {
    // biome-ignore lint/correctness/useHookAtTopLevel: a method of the helper, no hook
    const isRenewed = Boolean(await helper.useRefreshToken({ refresh_token }));
    log(isRenewed ? '5. We have refreshed the token and are now logged in' : '6. The new token was not kept');
    return isRenewed ? 'signedIn' : 'signedOut';
  } catch (error) {
    const isClockWrong = messageOf(error) === loginErrorCodes.JWT_NOT_ACTIVE;
    // Asking again would never help: it is for the member to put the clock right. Few starts need its words.
    if (isClockWrong) (await import('@/auth/signIn/tellWrongClock')).tellWrongClock();
    else if (!isRefusal(error)) throw error;
    log('6. Failed to use refresh token:', error, '- redirecting to login');
    return isClockWrong ? 'wrongClock' : 'signedOut';
  }
};

const reportToRecorder = async (memberTrackingId: string | null | undefined, memberType: unknown) => {
  memberAliasEvent(memberTrackingId);
  memberTypeEvent(memberType);
  quickActionEvent(await getInitialQuickAction());
};

/** Asks once more each time the answer is overdue. The first to arrive counts. */
const untilAnswered = <T>(ask: () => Promise<T>): Promise<T> => {
  let timer: ReturnType<typeof setInterval>;
  return new Promise<T>((resolve, reject) => {
    const askOnce = () => void ask().then(resolve, reject);
    askOnce();
    // Not before: a moment early, the next one would join the first, which may never be answered.
    timer = setInterval(askOnce, PATIENCE);
  }).finally(() => clearInterval(timer));
};

const findDestination =
  (): AppThunk<Promise<Destination>> =>
  async (dispatch, getState): Promise<Destination> => {
    await untilAnswered(() => dispatch(getAccount(true)));
    // The app can be entered without the profile.
    await doneOrOverdue(dispatch(getProfile(true)));

    const state = getState();
    const account = userAccountSelector(state);
    const { isGroupMember, isOnlineMember, memberTypeString } = accountStandingSelector(state);
    if (!account || !(isGroupMember || isOnlineMember)) {
      captureErrorReport({
        errorMessage:
          'Splashscreen state not suitable to be allowed to continue the goToNextPage flow, logging user out:',
        errorObject: { userAccountIsUndefined: !account, isGroupMember, isOnlineMember },
      });
      await dispatch(logoutUser());
      return { to: 'splash' };
    }

    setCrashReporterUser(String(account.id));
    await reportToRecorder(state.tracking.persistentData.memberId, account.memberType);
    // The token of a lapsed member names no kind.
    if (getState().app.accountType === 'public') dispatch(updateAccountType(memberTypeString));

    if (!hasCompletedProfileSelector(state)) {
      if (isOnlineMember) await clearStoredUserId();
      return { to: 'statusCheck', isGroupMember, isOnlineMember };
    }
    if (isGroupMember) await untilAnswered(() => dispatch(requireGroupMembershipDetails()));
    return { to: 'tabs', isFirstTimeLoggingIn: await checkIsFirstTimeLoggingIn(account.id) };
  };

/**
 * Finds out where the member starts. Rejects when the services give no answer, which says nothing about
 * the member: whoever calls tries again later.
 */
export const startSession =
  (): AppThunk<Promise<Destination>> =>
  async (dispatch, getState): Promise<Destination> => {
    const signIn = await signInAgain();
    if (signIn !== 'signedIn') {
      log('We are not logged in');
      // Whoever was in during this run has more in the store than another member's sign-in replaces.
      const wasIn = Boolean(getState().authentication.accessToken);
      // A session that ended without a sign-out has left everything in place; one in another tab still needs it.
      const isLeftOver = getState().lastMember.id || (await hasRefreshToken());
      if (wasIn || (signIn === 'signedOut' && isLeftOver && !(await isInUseElsewhere())))
        await dispatch(clearUserData());
      return { to: 'landing' };
    }
    // Before anything is asked for: the wait may outlast the token.
    dispatch(takeAccountTypeFromToken());
    try {
      return await dispatch(findDestination());
    } catch (errorObject) {
      if (!isFinalRefusal(errorObject)) throw errorObject;
      captureErrorReport({ errorMessage: 'Refused at the start, logging user out:', errorObject });
      await dispatch(logoutUser());
      return { to: 'splash' };
    }
  };
