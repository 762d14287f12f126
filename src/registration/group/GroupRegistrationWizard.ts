import { screenIds } from '@/config/screenIds';
import { formNames } from '@/forms/tables/formNames';
import { createWizard } from '../controls/createWizard';
import { GroupRegistrationMedicalCheckContainer } from '../medical/GroupRegistrationMedicalCheck';
import { GroupRegistrationCardCheckContainer } from './GroupRegistrationCardCheck';
import { GroupRegistrationPersonalDetailsContainer } from './GroupRegistrationPersonalDetails';

export const GroupRegistrationWizard = createWizard(formNames.GROUP_REGISTRATION, [
  [screenIds.GROUP_REGISTRATION_CARD_CHECK, formNames.CARD_CHECK, GroupRegistrationCardCheckContainer],
  [
    screenIds.GROUP_REGISTRATION_MEDICAL_CHECK,
    formNames.MEDICAL_CHECK,
    GroupRegistrationMedicalCheckContainer,
  ],
  [
    screenIds.GROUP_REGISTRATION_PERSONAL_DETAILS,
    formNames.PERSONAL_DETAILS,
    GroupRegistrationPersonalDetailsContainer,
  ],
]);
