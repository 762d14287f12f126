import type { FeatureScreens, UnsettledProps } from '@/navigation/screens';
import { NotHereYet } from '@/ui/loading/NotHereYet';

declare module '@/navigation/screens' {
  interface Screens {
    SUBSCRIBE: UnsettledProps;
    ONLINE_PRE_REGISTRATION: UnsettledProps;
    ONLINE_REGISTRATION: UnsettledProps;
    GROUP_REGISTRATION: UnsettledProps;
    GROUP_REGISTRATION_CARD_CHECK: UnsettledProps;
    ACCOUNT_CREATION_SUCCESS: UnsettledProps;
    ACCOUNT_RECOVERY: UnsettledProps;
  }
}

export const screens: FeatureScreens<'registration'> = {
  SUBSCRIBE: NotHereYet,
  ONLINE_PRE_REGISTRATION: NotHereYet,
  ONLINE_REGISTRATION: NotHereYet,
  GROUP_REGISTRATION: NotHereYet,
  GROUP_REGISTRATION_CARD_CHECK: NotHereYet,
  ACCOUNT_CREATION_SUCCESS: NotHereYet,
  ACCOUNT_RECOVERY: NotHereYet,
};
