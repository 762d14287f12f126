import type { FeatureScreens, UnsettledProps } from '@/navigation/screens';
import { NotHereYet } from '@/ui/loading/NotHereYet';

declare module '@/navigation/screens' {
  interface Screens {
    AWARDS: UnsettledProps;
    PROGRESS_CHART: UnsettledProps;
    AMEND_WEIGH_IN: UnsettledProps;
    AMEND_START_WEIGHT: UnsettledProps;
    AMEND_TARGET_WEIGHT: UnsettledProps;
    ADD_COMMITMENT: UnsettledProps;
  }
}

export const screens: FeatureScreens<'progress'> = {
  AWARDS: NotHereYet,
  PROGRESS_CHART: NotHereYet,
  AMEND_WEIGH_IN: NotHereYet,
  AMEND_START_WEIGHT: NotHereYet,
  AMEND_TARGET_WEIGHT: NotHereYet,
  ADD_COMMITMENT: NotHereYet,
};
