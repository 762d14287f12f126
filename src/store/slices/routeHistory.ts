import { createSelector } from 'reselect';
import * as v from 'valibot';
import { handleActionsAsync } from '../handleActionsAsync';
import { savedAs } from '../savedSlices';

export const LOCATION_CHANGE = '@@router/LOCATION_CHANGE';

/** A screen the member has seen, as page tracking tells it. */
const location = v.object({
  pathname: v.string(),
  search: v.string(),
  pageTitle: v.optional(v.string()),
  pageGroup: v.optional(v.string()),
});
export type PageLocation = v.InferOutput<typeof location>;

export type RoutingState = { locationBeforeTransitions: PageLocation | null };

export const savedRouteHistory = savedAs(1, v.array(location));
export const savedRouting = savedAs(1, v.object({ locationBeforeTransitions: v.nullable(location) }));

declare module '../actions' {
  interface Payloads {
    [LOCATION_CHANGE]: PageLocation;
  }
}

/** Readers look at the newest entries only, and the list is saved after each screen: keep it short. */
const KEPT_LOCATIONS = 50;

const noHistory: PageLocation[] = [];

/** Newest first. */
export const routeHistoryReducer = handleActionsAsync<PageLocation[]>(
  {
    [LOCATION_CHANGE]: (state, { payload }) => [payload, ...state].slice(0, KEPT_LOCATIONS),
  },
  noHistory,
);

export const routingReducer = handleActionsAsync<RoutingState>(
  {
    [LOCATION_CHANGE]: (_state, { payload }) => ({
      locationBeforeTransitions: payload,
    }),
  },
  { locationBeforeTransitions: null },
);

export const hasValidBackRoute = createSelector(
  (history: PageLocation[]) => history,
  ([newest, ...older]) =>
    newest !== undefined && older.some(({ pathname }) => !pathname.startsWith(newest.pathname)),
);
