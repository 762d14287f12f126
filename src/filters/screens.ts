import type { FeatureScreens } from '@/navigation/screens';
import { FilterContainer, type FilterContainerProps } from './FilterContainer';

declare module '@/navigation/screens' {
  interface Screens {
    FILTER: FilterContainerProps;
  }
}

export const screens: FeatureScreens<'filters'> = {
  FILTER: FilterContainer,
};
