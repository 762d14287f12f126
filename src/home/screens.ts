/*
 * Maps the home feature's screen names to their components and adds their props to the app's
 * Screens type. A new screen needs the same key in both places.
 */
import type { FeatureScreens, PropsOf } from '@/navigation/screens';
import { HomeTodoListContainer } from './goals/HomeTodoListContainer';
import { WeighInTodoListContainer } from './goals/WeighInTodoListContainer';
import { HomeContainer } from './HomeContainer';

declare module '@/navigation/screens' {
  interface Screens {
    HOME: PropsOf<typeof HomeContainer>;
    HOME_ADD_GOALS: PropsOf<typeof HomeTodoListContainer>;
    WEIGH_IN_ADD_GOALS: PropsOf<typeof WeighInTodoListContainer>;
  }
}

export const screens: FeatureScreens<'home'> = {
  HOME: HomeContainer,
  HOME_ADD_GOALS: HomeTodoListContainer,
  WEIGH_IN_ADD_GOALS: WeighInTodoListContainer,
};
