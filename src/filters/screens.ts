import type { FeatureScreens, UnsettledProps } from '@/navigation/screens';
import { NotHereYet } from '@/ui/loading/NotHereYet';

declare module '@/navigation/screens' {
  interface Screens {
    FILTER: UnsettledProps;
  }
}

export const screens: FeatureScreens<'filters'> = {
  FILTER: NotHereYet,
};
