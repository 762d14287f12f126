import type { FeatureScreens, PropsOf } from '@/navigation/screens';
import { FirstWeighIn, type FirstWeighInProps } from './journey/FirstWeighIn';
import { MembershipCancelled, Refund } from './journey/Refund';
import type { WeighInOrigin } from './weekly/useCloseWeighIn';
import { PregnantWeighInContainer, WeighInContainer } from './weekly/WeighInContainer';

declare module '@/navigation/screens' {
  interface Screens {
    WEIGH_IN: WeighInOrigin;
    PREGNANT_WEIGH_IN: WeighInOrigin;
    FIRST_WEIGH_IN: FirstWeighInProps;
    REFUND: PropsOf<typeof Refund>;
    MEMBERSHIP_CANCELLED: PropsOf<typeof MembershipCancelled>;
  }
}

export const screens: FeatureScreens<'weighin'> = {
  WEIGH_IN: WeighInContainer,
  PREGNANT_WEIGH_IN: PregnantWeighInContainer,
  FIRST_WEIGH_IN: FirstWeighIn,
  REFUND: Refund,
  MEMBERSHIP_CANCELLED: MembershipCancelled,
};
