import * as v from 'valibot';
import { GET_ACCOUNT } from '@/auth/account/accountActions';
import { SET_AUTH_TOKENS } from '@/auth/session/authentication';
import { instantOf } from '@/platform/dates';
import { decodeToken } from '@/platform/jsonWebToken';
import { createAction } from '@/store/actions';
import { handleActionsAsync } from '@/store/handleActionsAsync';
import { savedAs } from '@/store/savedSlices';
import { LOCATION_CHANGE } from '@/store/slices/routeHistory';
import type { AppThunk, RootState } from '@/store/types';
import { DataLayerKeys } from './dataLayerConstants';

export const SET_TRACKING_PERSISTENT_DATA = 'trackingActions/SET_TRACKING_PERSISTENT_DATA';
export const SET_TRACKING_PAGE_DATA = 'trackingActions/SET_TRACKING_PAGE_DATA';
export const PAGE_LOAD_COMPLETE = 'trackingActions/PAGE_LOAD_COMPLETE';
export const PAGE_RENDER_COMPLETE = 'trackingActions/PAGE_RENDER_COMPLETE';

export type TrackingData = Record<string, unknown>;
const trackingData = v.record(v.string(), v.unknown());
const page = v.object({ pathname: v.optional(v.string()), data: v.optional(trackingData) });
type PageData = v.InferOutput<typeof page>;

/** The values that every analytics event carries. */
const stateShape = v.object({
  persistentData: v.looseObject({ memberId: v.nullish(v.string()) }),
  pageData: v.array(page),
  pageLoadComplete: v.boolean(),
});
type TrackingState = v.InferOutput<typeof stateShape>;
export const savedTracking = savedAs(1, stateShape);

declare module '@/store/actions' {
  interface Payloads {
    [SET_TRACKING_PERSISTENT_DATA]: { persistentData: TrackingData; merge: boolean };
    [SET_TRACKING_PAGE_DATA]: { pathname?: string; pageData?: TrackingData; merge: boolean };
    [PAGE_LOAD_COMPLETE]: { location: unknown };
    [PAGE_RENDER_COMPLETE]: undefined;
    [GET_ACCOUNT]: Promise<{ data?: { createdDateUTC?: string | null } }>;
  }
}

declare module '@/store/rootState' {
  interface RootState {
    tracking: TrackingState;
  }
}

export const setTrackingPersistentData = (persistentData: TrackingData, merge = true) =>
  createAction(SET_TRACKING_PERSISTENT_DATA, { persistentData, merge });

/** Page data belongs to the screen that is being shown. */
export const setTrackingPageData =
  (pageData?: TrackingData, merge = false): AppThunk =>
  (dispatch, getState) => {
    const pathname = getState().routeHistory[0]?.pathname;
    dispatch({ type: SET_TRACKING_PAGE_DATA, payload: { pathname, pageData, merge } });
  };

export const pageLoadComplete = (location: unknown) => createAction(PAGE_LOAD_COMPLETE, { location });
export const pageRenderComplete = () => createAction(PAGE_RENDER_COMPLETE);

/** Every post seen has a path of its own, and the slice is saved: only the newest are kept. */
const KEPT_PAGES = 50;

/** What a screen has told of the page at this path. */
export const pageDataOf = (state: Pick<RootState, 'tracking'> | undefined, pathname: unknown): TrackingData =>
  state?.tracking.pageData.find((page) => page.pathname === pathname)?.data ?? {};

const claimsOf = (accessToken: string) => {
  try {
    return decodeToken(accessToken);
  } catch {
    return undefined;
  }
};

const DAY = 24 * 60 * 60 * 1000;

const withPersistent = (state: TrackingState, data: TrackingData): TrackingState => ({
  ...state,
  persistentData: { ...state.persistentData, ...data },
});

export const trackingReducer = handleActionsAsync<TrackingState>(
  {
    [SET_TRACKING_PERSISTENT_DATA]: (state, { payload: { persistentData, merge } }) =>
      merge ? withPersistent(state, persistentData) : { ...state, persistentData },
    [SET_AUTH_TOKENS]: (state, { payload }) => {
      const claims = payload.userInfo ?? claimsOf(payload.accessToken);
      return claims ? withPersistent(state, { [DataLayerKeys.MEMBER_ID]: claims.aua }) : state;
    },
    [SET_TRACKING_PAGE_DATA]: (state, { payload }) => {
      const { pathname, pageData, merge } = payload;
      if (!state.pageData.some((page) => page.pathname === pathname)) {
        return { ...state, pageData: [...state.pageData, { pathname, data: pageData }].slice(-KEPT_PAGES) };
      }
      if (!pageData) return state;
      const change = (page: PageData) => ({
        pathname,
        data: merge ? { ...page.data, ...pageData } : pageData,
      });
      return {
        ...state,
        pageData: state.pageData.map((page) => (page.pathname === pathname ? change(page) : page)),
      };
    },
    [LOCATION_CHANGE]: (state, { payload }) => {
      const isOverPage = payload.search.includes('modal') && state.pageData.length > 0;
      return isOverPage || !state.pageLoadComplete ? state : { ...state, pageLoadComplete: false };
    },
    [PAGE_LOAD_COMPLETE]: (state) => ({ ...state, pageLoadComplete: true }),
    [GET_ACCOUNT]: {
      resolved: (state, { payload }) => {
        const created = payload.data?.createdDateUTC;
        const age = created ? Date.now() - instantOf(created) : 0;
        return withPersistent(state, {
          [DataLayerKeys.MEMBER_WEEK_NUMBER]: Math.floor(age / (7 * DAY)),
          [DataLayerKeys.MEMBER_WEEK_DAYS]: Math.floor(age / DAY),
        });
      },
    },
  },
  { persistentData: {}, pageData: [], pageLoadComplete: false },
);
