import * as v from 'valibot';
import { GET_ACCOUNT } from '@/auth/account/accountActions';
import { SET_AUTH_TOKENS } from '@/auth/session/authentication';
import { decodeToken } from '@/platform/jsonWebToken';
import { createAction } from '@/store/actions';
import { handleActionsAsync } from '@/store/handleActionsAsync';
import { savedAs } from '@/store/savedSlices';
import { LOCATION_CHANGE } from '@/store/slices/routeHistory';
import type { AppThunk } from '@/store/types';

export const SET_TRACKING_PERSISTENT_DATA = 'trackingActions/SET_TRACKING_PERSISTENT_DATA';
export const SET_TRACKING_PAGE_DATA = 'trackingActions/SET_TRACKING_PAGE_DATA';
export const PAGE_LOAD_COMPLETE = 'trackingActions/PAGE_LOAD_COMPLETE';
export const PAGE_RENDER_COMPLETE = 'trackingActions/PAGE_RENDER_COMPLETE';

export const DataLayerKeys = {
  MEMBER_ID: 'memberId',
  MEMBER_WEEK_NUMBER: 'memberWeekNumber',
  MEMBER_WEEK_DAYS: 'memberWeekDays',
} as const;

type TrackingData = Record<string, unknown>;
const trackingData = v.record(v.string(), v.unknown());
const page = v.object({ pathname: v.optional(v.string()), data: v.optional(trackingData) });
type PageData = v.InferOutput<typeof page>;

/** The values that every analytics event carries. */
const stateShape = v.object({
  persistentData: v.looseObject({ memberId: v.optional(v.string()) }),
  pageData: v.array(page),
  pageLoadComplete: v.boolean(),
});
export type TrackingState = v.InferOutput<typeof stateShape>;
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

const DAY = 24 * 60 * 60 * 1000;

const withPersistent = (state: TrackingState, data: TrackingData): TrackingState => ({
  ...state,
  persistentData: { ...state.persistentData, ...data },
});

export const trackingReducer = handleActionsAsync<TrackingState>(
  {
    [SET_TRACKING_PERSISTENT_DATA]: (state, { payload: { persistentData, merge } }) =>
      merge ? withPersistent(state, persistentData) : { ...state, persistentData },
    [SET_AUTH_TOKENS]: (state, { payload }) =>
      payload.accessToken
        ? withPersistent(state, { [DataLayerKeys.MEMBER_ID]: decodeToken(payload.accessToken).aua })
        : state,
    [SET_TRACKING_PAGE_DATA]: (state, { payload }) => {
      const { pathname, pageData, merge } = payload;
      if (!state.pageData.some((page) => page.pathname === pathname)) {
        return { ...state, pageData: [...state.pageData, { pathname, data: pageData }] };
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
    [LOCATION_CHANGE]: (state) => (state.pageLoadComplete ? { ...state, pageLoadComplete: false } : state),
    [PAGE_LOAD_COMPLETE]: (state) => ({ ...state, pageLoadComplete: true }),
    [GET_ACCOUNT]: {
      resolved: (state, { payload }) => {
        const created = payload.data?.createdDateUTC;
        const age = created ? Date.now() - new Date(created).getTime() : 0;
        return withPersistent(state, {
          [DataLayerKeys.MEMBER_WEEK_NUMBER]: Math.floor(age / (7 * DAY)),
          [DataLayerKeys.MEMBER_WEEK_DAYS]: Math.floor(age / DAY),
        });
      },
    },
  },
  { persistentData: {}, pageData: [], pageLoadComplete: false },
);
