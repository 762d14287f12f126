// Nothing calls these.
import type { AppThunk, RootState } from '@/store/types';

/** The path of the screen last shown. */
export const currentRoute = (state: RootState) => state.routing.locationBeforeTransitions?.pathname;

export const matchRoute = (path: string, state: RootState) => currentRoute(state) === path;

export const matchRouteThunk =
  (path: string): AppThunk<boolean> =>
  (_dispatch, getState) =>
    matchRoute(path, getState());

export const getCurrentPage = (): AppThunk<string | undefined> => (_dispatch, getState) =>
  currentRoute(getState());
