import type { FeatureScreens } from '@/navigation/screens';
import { AccountCreationSuccess } from './AccountCreationSuccess';
import type { LoginRedirect } from './controls/WizardFrame';
import { GroupRegistrationCardCheckContainer } from './group/GroupRegistrationCardCheck';
import { GroupRegistrationWizard } from './group/GroupRegistrationWizard';
import { OnlinePreRegistrationWizard, OnlineRegistrationWizard } from './online/onlineWizards';
import { AccountRecoveryWizard } from './recovery/AccountRecoveryWizard';
import { Subscribe } from './Subscribe';

declare module '@/navigation/screens' {
  interface Screens {
    SUBSCRIBE: LoginRedirect;
    ONLINE_PRE_REGISTRATION: LoginRedirect;
    ONLINE_REGISTRATION: LoginRedirect;
    GROUP_REGISTRATION: LoginRedirect;
    GROUP_REGISTRATION_CARD_CHECK: LoginRedirect;
    ACCOUNT_CREATION_SUCCESS: Record<never, never>;
    ACCOUNT_RECOVERY: LoginRedirect;
  }
}

export const screens: FeatureScreens<'registration'> = {
  SUBSCRIBE: Subscribe,
  ONLINE_PRE_REGISTRATION: OnlinePreRegistrationWizard,
  ONLINE_REGISTRATION: OnlineRegistrationWizard,
  GROUP_REGISTRATION: GroupRegistrationWizard,
  GROUP_REGISTRATION_CARD_CHECK: GroupRegistrationCardCheckContainer,
  ACCOUNT_CREATION_SUCCESS: AccountCreationSuccess,
  ACCOUNT_RECOVERY: AccountRecoveryWizard,
};
