import type { FeatureScreens, PropsOf, UnsettledProps } from '@/navigation/screens';
import { HomeTodoListContainer } from './goals/HomeTodoListContainer';
import { WeighInTodoListContainer } from './goals/WeighInTodoListContainer';
import { HomePlaceholder } from './HomePlaceholder';

declare module '@/navigation/screens' {
  interface Screens {
    HOME: UnsettledProps;
    HOME_ADD_GOALS: PropsOf<typeof HomeTodoListContainer>;
    WEIGH_IN_ADD_GOALS: PropsOf<typeof WeighInTodoListContainer>;
  }
}

export const screens: FeatureScreens<'home'> = {
  HOME: HomePlaceholder,
  HOME_ADD_GOALS: HomeTodoListContainer,
  WEIGH_IN_ADD_GOALS: WeighInTodoListContainer,
};
