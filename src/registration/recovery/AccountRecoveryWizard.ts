import { screenIds } from '@/config/screenIds';
import { formNames } from '@/forms/tables/formNames';
import { createWizard } from '../controls/createWizard';
import { AccountRecoveryConfirmation } from './AccountRecoveryConfirmation';
import { AccountRecoveryDateOfBirthContainer } from './AccountRecoveryDateOfBirth';
import { AccountRecoverySecurityQuestionContainer } from './AccountRecoverySecurityQuestion';

/** Tells whoever holds a card, and can prove to be its member, under which address it is registered. */
export const AccountRecoveryWizard = createWizard(formNames.ACCOUNT_RECOVERY, [
  [
    screenIds.ACCOUNT_RECOVERY_DATE_OF_BIRTH,
    formNames.ACCOUNT_RECOVERY_DATE_OF_BIRTH,
    AccountRecoveryDateOfBirthContainer,
  ],
  [
    screenIds.ACCOUNT_RECOVERY_SECURITY_QUESTION,
    formNames.ACCOUNT_RECOVERY_SECURITY_QUESTION,
    AccountRecoverySecurityQuestionContainer,
  ],
  [
    screenIds.ACCOUNT_RECOVERY_CONFIRMATION,
    formNames.ACCOUNT_RECOVERY_CONFIRMATION,
    AccountRecoveryConfirmation,
  ],
]);
