import type { FeatureScreens, UnsettledProps } from '@/navigation/screens';
import { NotHereYet } from '@/ui/loading/NotHereYet';
import { HomePlaceholder } from './HomePlaceholder';

declare module '@/navigation/screens' {
  interface Screens {
    HOME: UnsettledProps;
    HOME_ADD_GOALS: UnsettledProps;
    WEIGH_IN_ADD_GOALS: UnsettledProps;
  }
}

export const screens: FeatureScreens<'home'> = {
  HOME: HomePlaceholder,
  HOME_ADD_GOALS: NotHereYet,
  WEIGH_IN_ADD_GOALS: NotHereYet,
};
