import type { FeatureScreens, UnsettledProps } from '@/navigation/screens';
import { NotHereYet } from '@/ui/loading/NotHereYet';
import { MorePlaceholder } from './MorePlaceholder';

declare module '@/navigation/screens' {
  interface Screens {
    MORE: UnsettledProps;
    SETTINGS: UnsettledProps;
    CONTACT_US: UnsettledProps;
    NOTIFICATIONS: UnsettledProps;
    DELETE_ACCOUNT_REASON: UnsettledProps;
    DELETE_ACCOUNT_ROUTES: UnsettledProps;
    CONFIRM_DELETE_ACCOUNT: UnsettledProps;
  }
}

export const screens: FeatureScreens<'account'> = {
  MORE: MorePlaceholder,
  SETTINGS: NotHereYet,
  CONTACT_US: NotHereYet,
  NOTIFICATIONS: NotHereYet,
  DELETE_ACCOUNT_REASON: NotHereYet,
  DELETE_ACCOUNT_ROUTES: NotHereYet,
  CONFIRM_DELETE_ACCOUNT: NotHereYet,
};
