import type { FeatureScreens, UnsettledProps } from '@/navigation/screens';
import { NotHereYet } from '@/ui/loading/NotHereYet';

declare module '@/navigation/screens' {
  interface Screens {
    WEIGH_IN: UnsettledProps;
    PREGNANT_WEIGH_IN: UnsettledProps;
    FIRST_WEIGH_IN: UnsettledProps;
    REFUND: UnsettledProps;
    MEMBERSHIP_CANCELLED: UnsettledProps;
  }
}

export const screens: FeatureScreens<'weighin'> = {
  WEIGH_IN: NotHereYet,
  PREGNANT_WEIGH_IN: NotHereYet,
  FIRST_WEIGH_IN: NotHereYet,
  REFUND: NotHereYet,
  MEMBERSHIP_CANCELLED: NotHereYet,
};
