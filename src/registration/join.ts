import { createAccount, type RegistrationValues } from '@/auth/account/accountApiActions';
import { userIdSelector } from '@/auth/account/accountSelectors';
import { getAuthenticationHelper } from '@/auth/session/getAuthenticationHelper';
import { screenIds } from '@/config/screenIds';
import { mayHaveArrived } from '@/gateway/GatewayError';
import { dismissAllModals, setNavigationStackRoot } from '@/navigation/moves';
import { reportAs } from '@/platform/reporting/reportAs';
import type { AppThunk } from '@/store/types';

/** Those without an answer: the account may have been made all the same. */
let tries: { email: unknown }[] = [];

/** Creates the account and says so, also when the wizard was closed meanwhile: the account exists all the same. */
export const join =
  (values: RegistrationValues, isGroupRegister = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { email, password } = values;
    const thisTry = { email };
    tries = [...tries, thisTry];
    try {
      await dispatch(createAccount(values, isGroupRegister));
    } catch (error) {
      if (mayHaveArrived(error)) throw error;
      const others = tries.filter((each) => each !== thisTry);
      const credentials = { username: String(email), password: String(password) };
      // Refused, perhaps, for the very account that another try has made.
      const isMade =
        others.some((each) => each.email === email) &&
        (await getAuthenticationHelper().areValid(credentials));
      if (!isMade) {
        tries = tries.filter((each) => each !== thisTry);
        throw error;
      }
    }
    const isToldAlready = !tries.includes(thisTry);
    tries = tries.filter((each) => each.email !== email);
    // A very late answer must not pull away whoever has signed in since.
    if (isToldAlready || userIdSelector(getState())) return;
    // Past the screen's gate, which would drop the move just after another tap.
    dismissAllModals()
      .then(() => setNavigationStackRoot({ page: screenIds.ACCOUNT_CREATION_SUCCESS }))
      .catch(reportAs('Error showing that the account was created'));
  };
