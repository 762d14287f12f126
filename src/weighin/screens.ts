import type { FeatureScreens, UnsettledProps } from '@/navigation/screens';
import { NotHereYet } from '@/ui/loading/NotHereYet';
import type { WeighInOrigin } from './weekly/useCloseWeighIn';
import { PregnantWeighInContainer, WeighInContainer } from './weekly/WeighInContainer';

declare module '@/navigation/screens' {
  interface Screens {
    WEIGH_IN: WeighInOrigin;
    PREGNANT_WEIGH_IN: WeighInOrigin;
    FIRST_WEIGH_IN: UnsettledProps;
    REFUND: UnsettledProps;
    MEMBERSHIP_CANCELLED: UnsettledProps;
  }
}

export const screens: FeatureScreens<'weighin'> = {
  WEIGH_IN: WeighInContainer,
  PREGNANT_WEIGH_IN: PregnantWeighInContainer,
  FIRST_WEIGH_IN: NotHereYet,
  REFUND: NotHereYet,
  MEMBERSHIP_CANCELLED: NotHereYet,
};
