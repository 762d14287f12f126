import { screenIds } from '@/config/screenIds';
import type { ServerErrorBody } from '@/forms/state/serverErrors';
import { kindOf, nobodySignedIn } from '@/gateway/GatewayError';
import type { GetMessage } from '@/messages/catalogue';
import type { ScreenProps } from '@/navigation/localeAndNavigation';
import { doneOrOverdue } from '@/platform/patience';
import { captureErrorReport, setCrashReporterUser } from '@/platform/reporting/crashReporter';
import { memberAliasEvent, memberTypeEvent } from '@/platform/sessionRecording';
import type { AppThunk } from '@/store/types';
import { getAccount } from '../account/accountActions';
import { hasCompletedProfileSelector, userAccountSelector } from '../account/accountSelectors';
import { accountStandingSelector } from '../account/accountStateProvider';
import { requireGroupMembershipDetails } from '../account/groupAccountActions';
import type { Credentials } from '../identity/userManager';
import { getProfile } from '../profile/profileActions';
import { successfulLogin } from '../session/authentication';
import {
  checkIsFirstTimeLoggingIn,
  clearStoredUserId,
  setShouldShowFirstTimeScreen,
} from '../session/firstLogin';
import { getAuthenticationHelper } from '../session/getAuthenticationHelper';
import { cancelSignIn, takeAccountTypeFromToken, takePhoneOver } from '../session/sessionActions';
import { loginErrorCodes } from './loginErrorCodes';
import { getLoginErrorOptions } from './loginErrorOptions';
import { renderLoginErrorAlert } from './renderLoginErrorAlert';

/** Says to the form why it was refused, in the way in which services do. */
class LoginRefusal extends Error {
  readonly response: { data: { error: ServerErrorBody } };

  constructor(error: ServerErrorBody) {
    super('Login refused');
    this.response = { data: { error } };
  }
}

const refuse = (code: string, getMessage: GetMessage): LoginRefusal => {
  const options = getLoginErrorOptions(code);
  if (options.errorMessage) {
    return new LoginRefusal({ fields: [{ field: 'password', message: { locale: options.errorMessage } }] });
  }
  renderLoginErrorAlert(options, getMessage);
  return new LoginRefusal({ code, message: { locale: options.title } });
};

export type EntranceScreen = Pick<ScreenProps, 'goToTabBarScreen' | 'goToSingleScreen' | 'getMessage'>;

/** One sign-in. `leave` lets the form go that has given it up. */
type Attempt = { stage: 'trying' | 'entering' | 'over'; leave: () => void };
let latest: Attempt | undefined;
const isOver = ({ stage }: Attempt) => stage === 'over';

/** Shows the member's own screens, or what is still to be answered before that. */
const navigateToHome =
  ({ goToTabBarScreen, goToSingleScreen }: EntranceScreen, attempt: Attempt): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const requireForm = () => {
      if (isOver(attempt)) throw nobodySignedIn();
    };
    await dispatch(getAccount());
    // The app can be entered without the profile.
    await doneOrOverdue(dispatch(getProfile()));
    requireForm();

    const account = userAccountSelector(getState());
    if (account?.id) {
      memberAliasEvent(getState().tracking.persistentData.memberId);
      memberTypeEvent(account.memberType);
    }
    const { isGroupMember, isOnlineMember } = accountStandingSelector(getState());
    if (!hasCompletedProfileSelector(getState())) {
      attempt.stage = 'entering';
      await clearStoredUserId();
      const situation = { isGroupMember, isOnlineMember, shouldCheckAccountStatus: false };
      await goToSingleScreen(screenIds.ACCOUNT_STATUS_CHECK, situation);
      return;
    }
    // Before the first login is noted: when this fails, the next attempt is still the first.
    if (isGroupMember) await dispatch(requireGroupMembershipDetails());
    requireForm();
    attempt.stage = 'entering';
    const isFirstTimeLoggingIn = await checkIsFirstTimeLoggingIn(account?.id);
    setShouldShowFirstTimeScreen(true);
    await goToTabBarScreen(isFirstTimeLoggingIn);
  };

/** For a form that is left, closed or covered: who leaves it believes that nobody is signed in. */
export const giveUpSignIn = (): AppThunk<Promise<void>> => async (dispatch) => {
  const attempt = latest;
  if (attempt?.stage !== 'trying') return;
  attempt.stage = 'over';
  attempt.leave();
  await dispatch(cancelSignIn());
};

const tryToSignIn =
  (credentials: Credentials, screen: EntranceScreen, attempt: Attempt): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const helper = getAuthenticationHelper();
    // The first launch removes an old token; it must not remove the one about to come.
    await helper.getInitialLoad().catch((errorObject) => {
      captureErrorReport({ errorMessage: 'Error preparing to log in', errorObject });
      throw refuse(loginErrorCodes.DEFAULT, screen.getMessage);
    });
    // A start with a wrong clock signs nobody out.
    const last = getState().lastMember.id;
    const outcome = await helper.login(credentials);
    if (isOver(attempt)) return;
    if (!outcome.isSignedIn) throw refuse(outcome.code, screen.getMessage);
    if (last && last !== getState().lastMember.id) await takePhoneOver();

    helper.clearInitialLoadPromise();
    dispatch(takeAccountTypeFromToken());
    const account = userAccountSelector(getState());
    if (account) {
      dispatch(successfulLogin(account));
      setCrashReporterUser(account.id);
    }
    try {
      await dispatch(navigateToHome(screen, attempt));
    } catch (errorObject) {
      if (isOver(attempt)) return;
      captureErrorReport({ errorMessage: 'Problem navigating to home', errorObject });
      // Told that logging in has failed, nobody expects the next start to open the account.
      await dispatch(cancelSignIn());
      // The form stays as it was filled in, so that logging in again is the way on.
      const isUnreachable = kindOf(errorObject) === 'noNetwork';
      const code = isUnreachable ? loginErrorCodes.NETWORK_REQUEST_FAILED : loginErrorCodes.DEFAULT;
      throw refuse(code, screen.getMessage);
    }
  };

/** Resolves once the member is in or has left the form; rejects with a refusal that the form can show. */
export const signIn =
  (credentials: Credentials, screen: EntranceScreen): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(giveUpSignIn());
    const attempt: Attempt = { stage: 'trying', leave: () => {} };
    const left = new Promise<void>((resolve) => {
      attempt.leave = resolve;
    });
    latest = attempt;
    try {
      await Promise.race([dispatch(tryToSignIn(credentials, screen, attempt)), left]);
    } finally {
      attempt.stage = 'over';
    }
  };
