import type { FeatureScreens, PropsOf, UnsettledProps } from '@/navigation/screens';
import { NotHereYet } from '@/ui/loading/NotHereYet';
import { MoreContainer } from './more/MoreContainer';

declare module '@/navigation/screens' {
  interface Screens {
    MORE: PropsOf<typeof MoreContainer>;
    SETTINGS: UnsettledProps;
    CONTACT_US: UnsettledProps;
    NOTIFICATIONS: UnsettledProps;
    DELETE_ACCOUNT_REASON: UnsettledProps;
    DELETE_ACCOUNT_ROUTES: UnsettledProps;
    CONFIRM_DELETE_ACCOUNT: UnsettledProps;
  }
}

export const screens: FeatureScreens<'account'> = {
  MORE: MoreContainer,
  SETTINGS: NotHereYet,
  CONTACT_US: NotHereYet,
  NOTIFICATIONS: NotHereYet,
  DELETE_ACCOUNT_REASON: NotHereYet,
  DELETE_ACCOUNT_ROUTES: NotHereYet,
  CONFIRM_DELETE_ACCOUNT: NotHereYet,
};
