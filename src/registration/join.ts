import { createAccount, type RegistrationValues } from '@/auth/account/accountApiActions';
import { userIdSelector } from '@/auth/account/accountSelectors';
import { screenIds } from '@/config/screenIds';
import { dismissAllModals, setNavigationStackRoot } from '@/navigation/moves';
import { reportAs } from '@/platform/reporting/reportAs';
import type { AppThunk } from '@/store/types';

/** Creates the account and says so, also when the wizard was closed meanwhile: the account exists all the same. */
export const join =
  (values: RegistrationValues, isGroupRegister = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(createAccount(values, isGroupRegister));
    // A very late answer must not pull away whoever has signed in since.
    if (userIdSelector(getState())) return;
    // Past the screen's gate, which would drop the move just after another tap.
    dismissAllModals()
      .then(() => setNavigationStackRoot({ page: screenIds.ACCOUNT_CREATION_SUCCESS }))
      .catch(reportAs('Error showing that the account was created'));
  };
