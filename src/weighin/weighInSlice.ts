import { JOURNEY_RESTARTED } from '@/auth/account/accountApiActions';
import type { WeighInGoal, WeighInRecord } from '@/auth/profile/records';
import type { ServiceRefusal } from '@/gateway/GatewayError';
import type { Handled } from '@/store/actions';
import { fieldHandlers, handleActionsAsync } from '@/store/handleActionsAsync';
import { LOCATION_CHANGE } from '@/store/slices/routeHistory';
import type { MissedWeek, PersonalFeedback, PersonalSupportFeedback } from './records';

export const weighInTypes = {
  VALIDATE_WEIGHT: 'weighInActions/VALIDATE_WEIGHT',
  GET_CURRENT_WEIGH_IN: 'weighInActions/GET_CURRENT_WEIGH_IN',
  GET_USER_WEIGH_INS: 'weighInActions/GET_USER_WEIGH_INS',
  GET_USER_WEIGH_IN_HISTORY: 'weighInActions/GET_USER_WEIGH_IN_HISTORY',
  GET_USER_WEIGH_IN_BY_ID: 'weighInActions/GET_USER_WEIGH_IN_BY_ID',
  POST_SAVE_WEIGHT: 'weighInActions/POST_SAVE_WEIGHT',
  POST_UPDATE_WEIGHT: 'weighInActions/POST_UPDATE_WEIGHT',
  AMEND_TARGET_WEIGHT: 'weighInActions/AMEND_TARGET_WEIGHT',
  AMEND_START_WEIGHT: 'weighInActions/AMEND_START_WEIGHT',
  POST_ADD_WEIGHT: 'weighInActions/POST_ADD_WEIGHT',
  POST_SAVE_MOOD: 'weighInActions/POST_SAVE_MOOD',
  POST_SAVE_GOALS: 'weighInActions/POST_SAVE_GOALS',
  POST_SAVE_COMMITMENT: 'weighInActions/POST_SAVE_COMMITMENT',
  POST_ADD_COMMITMENT: 'weighInActions/POST_ADD_COMMITMENT',
  POST_SHARE_WEIGH_IN: 'weighInActions/POST_SHARE_WEIGH_IN',
  GET_WEIGH_IN_RESPONSE: 'weighInActions/GET_WEIGH_IN_RESPONSE',
  GET_PERSONALIZED_SUPPORT_STATEMENTS_RESPONSE: 'weighInActions/GET_PERSONALIZED_SUPPORT_STATEMENTS_RESPONSE',
  CHANGE_WEIGH_IN_WEEK_NUMBER: 'weighInActions/CHANGE_WEIGH_IN_WEEK_NUMBER',
  CHANGE_COMMITMENT: 'weighInActions/CHANGE_COMMITMENT',
  SET_WEIGH_IN_TO_ADD: 'weighInActions/SET_WEIGH_IN_TO_ADD',
  SKIP_WEIGH_IN: 'weighInActions/SKIP_WEIGH_IN',
} as const;

const t = weighInTypes;

/** The answer to a refused weight or commitment. */
type BmiError = { status?: number; data?: { error?: ServiceRefusal } | null };

type WeighInState = {
  /** This week's, as the service last gave it. */
  savedWeighIn: WeighInRecord | null;
  /** The requests for it that are under way, and know of what was saved. Entities have `changesMeanwhile`. */
  readings: string[];
  personalFeedback: PersonalFeedback | null;
  personalSupportFeedback?: PersonalSupportFeedback;
  hasBmiError?: BmiError;
  /** The request whose verdict is waited for; an earlier one's is about another weight. */
  awaitedCheck?: string;
  commitmentWeight: number;
  /** The week selected in the progress chart. */
  currentWeighInWeekNumber: number;
  /** The past weigh-in being amended. */
  weighInById: WeighInRecord | null;
  /** The request for the one to amend: an earlier one's answer is another weigh-in. */
  awaitedWeighIn?: string;
  weighInToAdd?: MissedWeek;
};

type Answer<Field extends keyof WeighInState> = Promise<{ data: WeighInState[Field] }>;

declare module '@/store/actions' {
  interface Payloads {
    [t.VALIDATE_WEIGHT]: Promise<unknown>;
    [t.GET_CURRENT_WEIGH_IN]: Answer<'savedWeighIn'>;
    [t.GET_USER_WEIGH_IN_BY_ID]: Answer<'weighInById'>;
    [t.POST_SAVE_WEIGHT]: Promise<{ data: WeighInRecord }>;
    [t.POST_UPDATE_WEIGHT]: Promise<unknown>;
    [t.AMEND_TARGET_WEIGHT]: Promise<unknown>;
    [t.AMEND_START_WEIGHT]: Promise<unknown>;
    [t.POST_ADD_WEIGHT]: Promise<unknown>;
    [t.POST_SAVE_MOOD]: Promise<{ data: WeighInRecord }>;
    [t.POST_SAVE_GOALS]: Promise<unknown>;
    [t.POST_SAVE_COMMITMENT]: Promise<unknown>;
    [t.POST_SHARE_WEIGH_IN]: Promise<unknown>;
    [t.GET_WEIGH_IN_RESPONSE]: Answer<'personalFeedback'>;
    [t.GET_PERSONALIZED_SUPPORT_STATEMENTS_RESPONSE]: Answer<'personalSupportFeedback'>;
    [t.CHANGE_WEIGH_IN_WEEK_NUMBER]: number;
    [t.CHANGE_COMMITMENT]: number;
    [t.SET_WEIGH_IN_TO_ADD]: MissedWeek | undefined;
    [t.SKIP_WEIGH_IN]: undefined;
  }
}

declare module '@/store/rootState' {
  interface RootState {
    weighIn: WeighInState;
  }
}

const initialState: WeighInState = {
  savedWeighIn: null,
  readings: [],
  personalFeedback: null,
  commitmentWeight: 0,
  currentWeighInWeekNumber: 0,
  weighInById: null,
};

const { set, setData } = fieldHandlers<WeighInState>();

/** The feedback texts are about one result, and go with it. */
const withWeighIn = (state: WeighInState, savedWeighIn: WeighInRecord | null): WeighInState =>
  savedWeighIn?.id === state.savedWeighIn?.id && savedWeighIn?.bucket === state.savedWeighIn?.bucket
    ? { ...state, savedWeighIn }
    : { ...state, savedWeighIn, personalFeedback: null, personalSupportFeedback: undefined };

const takeSaved = (state: WeighInState, { payload }: Handled<{ data: WeighInRecord }>) => ({
  ...withWeighIn(state, payload.data),
  readings: [],
});

const current = {
  pending: (state: WeighInState, { meta }: Handled<unknown>): WeighInState => ({
    ...state,
    readings: [...state.readings, meta?.asyncId ?? ''],
  }),
  resolved: (
    state: WeighInState,
    { payload, meta }: Handled<{ data: WeighInRecord | null }>,
  ): WeighInState => {
    const place = state.readings.indexOf(meta?.asyncId ?? '');
    if (place < 0) return state;
    return { ...withWeighIn(state, payload.data), readings: state.readings.slice(place + 1) };
  },
};

/** These writes are answered without a body: what was sent is what is saved. */
const takeSent =
  <Body>(saved: (sent: Body) => Partial<WeighInRecord>) =>
  (state: WeighInState, { meta }: Handled<unknown>): WeighInState => ({
    ...state,
    readings: [],
    savedWeighIn: state.savedWeighIn && { ...state.savedWeighIn, ...saved(meta?.api?.data as Body) },
  });

const verdict = {
  pending: (state: WeighInState, { meta }: Handled<unknown>) => ({
    ...state,
    hasBmiError: undefined,
    awaitedCheck: meta?.asyncId,
  }),
  rejected: (state: WeighInState, { payload, meta }: Handled<unknown>) =>
    meta?.asyncId === state.awaitedCheck
      ? { ...state, hasBmiError: (payload as { response?: BmiError } | undefined)?.response }
      : state,
};

export const weighInReducer = handleActionsAsync<WeighInState>(
  {
    [t.CHANGE_WEIGH_IN_WEEK_NUMBER]: set('currentWeighInWeekNumber'),
    [t.CHANGE_COMMITMENT]: set('commitmentWeight'),
    [t.SET_WEIGH_IN_TO_ADD]: set('weighInToAdd'),
    [t.POST_ADD_WEIGHT]: { resolved: (state) => ({ ...state, weighInToAdd: undefined }) },
    [t.GET_USER_WEIGH_IN_BY_ID]: {
      pending: (state, { meta }) => ({ ...state, awaitedWeighIn: meta?.asyncId }),
      resolved: (state, action) =>
        action.meta?.asyncId === state.awaitedWeighIn ? setData('weighInById')(state, action) : state,
    },
    [t.GET_WEIGH_IN_RESPONSE]: { resolved: setData('personalFeedback') },
    [t.GET_PERSONALIZED_SUPPORT_STATEMENTS_RESPONSE]: { resolved: setData('personalSupportFeedback') },
    [t.VALIDATE_WEIGHT]: verdict,
    [t.POST_UPDATE_WEIGHT]: verdict,
    [t.GET_CURRENT_WEIGH_IN]: current,
    [t.POST_SAVE_WEIGHT]: {
      resolved: (state, action) => ({
        ...takeSaved(state, action),
        hasBmiError: undefined,
        awaitedCheck: undefined,
      }),
    },
    [t.POST_SAVE_MOOD]: { resolved: takeSaved },
    [t.POST_SAVE_GOALS]: { resolved: takeSent(({ goals }: { goals: WeighInGoal[] }) => ({ goals })) },
    [t.POST_SAVE_COMMITMENT]: {
      ...verdict,
      resolved: takeSent(({ weight }: { weight: number }) => ({ commitment: weight })),
    },
    [JOURNEY_RESTARTED]: () => initialState,
    [LOCATION_CHANGE]: (state) => (state.hasBmiError ? { ...state, hasBmiError: undefined } : state),
  },
  initialState,
);
