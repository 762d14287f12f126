import type { FeatureScreens, PropsOf } from '@/navigation/screens';
import { ContactUsContainer } from './contact/ContactUsContainer';
import { ConfirmDeleteAccount } from './deletion/ConfirmDeleteAccount';
import { DeleteAccountReason } from './deletion/DeleteAccountReason';
import { DeleteAccountRoutesContainer } from './deletion/DeleteAccountRoutesContainer';
import { MoreContainer } from './more/MoreContainer';
import { NotificationsContainer } from './notifications/NotificationsContainer';
import { SettingsContainer } from './settings/SettingsContainer';

declare module '@/navigation/screens' {
  interface Screens {
    MORE: PropsOf<typeof MoreContainer>;
    SETTINGS: PropsOf<typeof SettingsContainer>;
    CONTACT_US: PropsOf<typeof ContactUsContainer>;
    NOTIFICATIONS: PropsOf<typeof NotificationsContainer>;
    DELETE_ACCOUNT_REASON: PropsOf<typeof DeleteAccountReason>;
    DELETE_ACCOUNT_ROUTES: PropsOf<typeof DeleteAccountRoutesContainer>;
    CONFIRM_DELETE_ACCOUNT: PropsOf<typeof ConfirmDeleteAccount>;
  }
}

export const screens: FeatureScreens<'account'> = {
  MORE: MoreContainer,
  SETTINGS: SettingsContainer,
  CONTACT_US: ContactUsContainer,
  NOTIFICATIONS: NotificationsContainer,
  DELETE_ACCOUNT_REASON: DeleteAccountReason,
  DELETE_ACCOUNT_ROUTES: DeleteAccountRoutesContainer,
  CONFIRM_DELETE_ACCOUNT: ConfirmDeleteAccount,
};
