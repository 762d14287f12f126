import { screenIds } from '@/config/screenIds';
import { formNames } from '@/forms/tables/formNames';
import { createWizard } from '../controls/createWizard';
import { OnlineRegistrationMedicalCheckContainer } from '../medical/OnlineRegistrationMedicalCheck';
import { OnlineRegistrationPersonalDetailsContainer } from './OnlineRegistrationPersonalDetails';
import { VerifyEmailContainer } from './VerifyEmail';

export const OnlineRegistrationWizard = createWizard(formNames.ONLINE_REGISTRATION, [
  [
    screenIds.ONLINE_REGISTRATION_MEDICAL_DETAILS,
    formNames.MEDICAL_CHECK,
    OnlineRegistrationMedicalCheckContainer,
  ],
  [
    screenIds.ONLINE_REGISTRATION_PERSONAL_DETAILS,
    formNames.PERSONAL_DETAILS,
    OnlineRegistrationPersonalDetailsContainer,
  ],
]);

/** Nothing opens it yet, and it sends nothing. */
export const OnlinePreRegistrationWizard = createWizard(formNames.ONLINE_PRE_REGISTRATION, [
  [
    screenIds.ONLINE_REGISTRATION_MEDICAL_DETAILS,
    formNames.MEDICAL_CHECK,
    OnlineRegistrationMedicalCheckContainer,
  ],
  [screenIds.VERIFY_EMAIL, formNames.VERIFY_EMAIL, VerifyEmailContainer],
]);
