import { createSelector } from 'reselect';
import { type Handled, handleActionsAsync } from '../handleActionsAsync';

export const LOCATION_CHANGE = '@@router/LOCATION_CHANGE';

/** A screen the member has seen, as page tracking tells it. */
export type AppLocation = { pathname: string; search: string; pageTitle: string; pageGroup: string };

export type RoutingState = { locationBeforeTransitions: AppLocation | null };

/** Readers look at the newest entries only, and the list is saved after each screen: keep it short. */
const KEPT_LOCATIONS = 50;

const noHistory: AppLocation[] = [];

/** Newest first. */
export const routeHistoryReducer = handleActionsAsync<AppLocation[]>(
  {
    [LOCATION_CHANGE]: (state, { payload }: Handled<AppLocation>) =>
      [payload, ...state].slice(0, KEPT_LOCATIONS),
  },
  noHistory,
);

export const routingReducer = handleActionsAsync<RoutingState>(
  {
    [LOCATION_CHANGE]: (_state, { payload }: Handled<AppLocation>) => ({
      locationBeforeTransitions: payload,
    }),
  },
  { locationBeforeTransitions: null },
);

export const hasValidBackRoute = createSelector(
  (history: AppLocation[]) => history,
  ([newest, ...older]) =>
    newest !== undefined && older.some(({ pathname }) => !pathname.startsWith(newest.pathname)),
);
