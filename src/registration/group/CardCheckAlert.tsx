import { clearValidation } from '@/forms/state/enhancedFormActionTypes';
import { useFormName } from '@/forms/state/FormContext';
import { getMessage } from '@/messages/catalogue';
import { useAppDispatch } from '@/store/hooks';
import { AlertDialog } from '@/ui/dialogs/AlertDialog';
import { useFieldError } from '../controls/EntryField';
import { FLOW_FIELD } from '../controls/StepFailure';
import { useWaysOut } from '../controls/useWaysOut';
import type { LoginRedirect } from '../controls/WizardFrame';
import { groupRegistrationFlow as flows } from './groupRegistrationFlow';

type Alert = {
  about: 'existingAccount' | 'recoverAccount' | 'contactUs';
  wayOut: keyof ReturnType<typeof useWaysOut>;
  canStay?: boolean;
};

const existingAccount: Alert = { about: 'existingAccount', wayOut: 'toLogin' };
const contactUs: Alert = { about: 'contactUs', wayOut: 'toContactUs' };

const alerts: Partial<Record<string, Alert>> = {
  [flows.EXISTING_ACCOUNT_VALID_ONLINE_SUBSCRIPTION]: existingAccount,
  [flows.EXISTING_ACCOUNT_NO_VALID_ONLINE_OR_GROUP]: existingAccount,
  [flows.EXISTING_ACCOUNT_NEW_CARD]: existingAccount,
  [flows.CARD_ASSOCIATED_WITH_ANOTHER_EMAIL_ADDRESS]: { about: 'recoverAccount', wayOut: 'toRecovery' },
  [flows.CONTACT_SUPPORT]: contactUs,
};

/** Most likely a slip in the number or the PIN, which can be mended on the spot. */
const anyOtherFlow: Alert = { ...contactUs, canStay: true };

/** Tells why a card doesn't lead to a new account, and where to go instead. */
export const CardCheckAlert = (redirect: LoginRedirect) => {
  const dispatch = useAppDispatch();
  const form = useFormName();
  const waysOut = useWaysOut(redirect);
  const flowToRedirectTo = useFieldError(FLOW_FIELD)?.code;
  if (flowToRedirectTo === undefined) return null;

  const { about, wayOut, canStay } = alerts[flowToRedirectTo] ?? anyOtherFlow;
  const hide = () => void dispatch(clearValidation(form, FLOW_FIELD));
  return (
    <AlertDialog
      visible
      title={getMessage(`groupRegistrationCardCheck.${about}AlertTitle`)}
      description={getMessage(`groupRegistrationCardCheck.${about}AlertDescription`)}
      okButtonText={getMessage(`groupRegistrationCardCheck.${about}AlertOkButton`)}
      onOkPress={() => {
        hide();
        waysOut[wayOut]();
      }}
      cancelButtonText={getMessage('searchResults.tryAgain')}
      onCancelPress={canStay ? hide : undefined}
    />
  );
};
