import type { WeighInGoal, WeighInRecord } from '@/auth/profile/records';
import { fieldHandlers, handleActionsAsync } from '@/store/handleActionsAsync';
import { LOCATION_CHANGE } from '@/store/slices/routeHistory';

export const weighInTypes = {
  GET_WEIGHT_AWARDS: 'weighInActions/GET_WEIGHT_AWARDS',
  CHANGE_MOOD: 'weighInActions/CHANGE_MOOD',
  CHANGE_STEP: 'weighInActions/CHANGE_STEP',
  CHANGE_WEIGH_IN_WEEK_NUMBER: 'weighInActions/CHANGE_WEIGH_IN_WEEK_NUMBER',
  COMPLETE_WEIGH_IN: 'weighInActions/COMPLETE_WEIGH_IN',
  CHANGE_COMMITMENT: 'weighInActions/CHANGE_COMMITMENT',
  ADD_GOAL: 'weighInActions/ADD_GOAL',
  REMOVE_GOAL: 'weighInActions/REMOVE_GOAL',
  GET_WEIGH_IN_WEEK_NUMBER: 'weighInActions/GET_WEIGH_IN_WEEK_NUMBER',
  POST_SAVE_WEIGHT: 'weighInActions/POST_SAVE_WEIGHT',
  GET_WEIGH_IN_RESPONSE: 'weighInActions/GET_WEIGH_IN_RESPONSE',
  GET_PERSONALIZED_SUPPORT_STATEMENTS_RESPONSE: 'weighInActions/GET_PERSONALIZED_SUPPORT_STATEMENTS_RESPONSE',
  GET_CURRENT_WEIGH_IN: 'weighInActions/GET_CURRENT_WEIGH_IN',
  GET_USER_WEIGH_IN_BY_ID: 'weighInActions/GET_USER_WEIGH_IN_BY_ID',
  CLEAR_WEIGH_IN_BY_ID: 'weighInActions/CLEAR_WEIGH_IN_BY_ID',
  POST_SAVE_MOOD: 'weighInActions/POST_SAVE_MOOD',
  POST_SAVE_GOALS: 'weighInActions/POST_SAVE_GOALS',
  POST_SAVE_COMMITMENT: 'weighInActions/POST_SAVE_COMMITMENT',
  POST_SHARE_WEIGH_IN: 'weighInActions/POST_SHARE_WEIGH_IN',
  SET_LIVE_EVENT_REDIRECT: 'weighInActions/SET_LIVE_EVENT_REDIRECT',
  SET_WEIGH_IN_TO_ADD: 'weighInActions/SET_WEIGH_IN_TO_ADD',
  VALIDATE_WEIGHT: 'weighInActions/VALIDATE_WEIGHT',
} as const;

const t = weighInTypes;

/** The answer of a refused weight or commitment, with the service's field errors; empty: no error. */
export type BmiError = { status?: number; data?: unknown } | never[] | undefined;

export type WeighInState = {
  weighInAwards?: WeighInRecord['awards'];
  weekNumber?: number;
  savedWeighIn?: WeighInRecord | null;
  bucket: string;
  /** -1: none chosen. */
  currentMood: number;
  personalFeedback?: { heading: string; textContent: string } | null;
  personalSupportFeedback?: { statements: { mood: number; description: string; articles: unknown[] }[] };
  saveMood: string;
  currentWeighInWeekNumber: number;
  goals?: WeighInGoal[];
  commitmentWeight: number;
  share?: unknown;
  currentStep: number;
  liveEventRedirect: { url: string; groupId: string } | null;
  weighInById?: WeighInRecord | null;
  weighInToAdd?: { weighingDateUTC: string; startOfUserWeekUtc: string };
  hasBmiError: BmiError;
};

type Answer<Field extends keyof WeighInState> = Promise<{ data: WeighInState[Field] }>;

declare module '@/store/actions' {
  interface Payloads {
    [t.GET_WEIGHT_AWARDS]: Answer<'weighInAwards'>;
    [t.CHANGE_MOOD]: number;
    [t.CHANGE_STEP]: number;
    [t.CHANGE_WEIGH_IN_WEEK_NUMBER]: number;
    [t.COMPLETE_WEIGH_IN]: undefined;
    [t.CHANGE_COMMITMENT]: number;
    [t.ADD_GOAL]: WeighInGoal | WeighInGoal[];
    [t.REMOVE_GOAL]: WeighInGoal['id'];
    [t.GET_WEIGH_IN_WEEK_NUMBER]: Answer<'weekNumber'>;
    [t.POST_SAVE_WEIGHT]: Promise<{ data: WeighInRecord }>;
    [t.GET_WEIGH_IN_RESPONSE]: Answer<'personalFeedback'>;
    [t.GET_PERSONALIZED_SUPPORT_STATEMENTS_RESPONSE]: Answer<'personalSupportFeedback'>;
    [t.GET_CURRENT_WEIGH_IN]: Answer<'savedWeighIn'> | { data: WeighInRecord | null };
    [t.GET_USER_WEIGH_IN_BY_ID]: Answer<'weighInById'>;
    [t.CLEAR_WEIGH_IN_BY_ID]: undefined;
    [t.POST_SAVE_MOOD]: Answer<'savedWeighIn'>;
    [t.POST_SAVE_GOALS]: Answer<'goals'>;
    [t.POST_SAVE_COMMITMENT]: Promise<unknown> | number;
    [t.POST_SHARE_WEIGH_IN]: Answer<'share'>;
    [t.SET_LIVE_EVENT_REDIRECT]: WeighInState['liveEventRedirect'];
    [t.SET_WEIGH_IN_TO_ADD]: WeighInState['weighInToAdd'];
    [t.VALIDATE_WEIGHT]: unknown;
  }
}

declare module '@/store/rootState' {
  interface RootState {
    weighIn: WeighInState;
  }
}

const noErrors: never[] = [];

/** A refusal brings the service's answer along. */
const refusalIn = (payload: unknown) => (payload as { response?: BmiError } | undefined)?.response;

const initialState: WeighInState = {
  weighInAwards: [],
  weekNumber: 0,
  savedWeighIn: null,
  bucket: '',
  currentMood: -1,
  personalFeedback: null,
  saveMood: '',
  currentWeighInWeekNumber: 0,
  goals: [],
  commitmentWeight: 0,
  share: '',
  currentStep: 0,
  liveEventRedirect: null,
  weighInById: null,
  hasBmiError: noErrors,
};

const { set, setData } = fieldHandlers<WeighInState>();

export const weighInReducer = handleActionsAsync<WeighInState>(
  {
    [t.GET_WEIGHT_AWARDS]: setData('weighInAwards'),
    [t.CHANGE_MOOD]: set('currentMood'),
    [t.CHANGE_STEP]: set('currentStep'),
    [t.CHANGE_WEIGH_IN_WEEK_NUMBER]: set('currentWeighInWeekNumber'),
    [t.COMPLETE_WEIGH_IN]: () => initialState,
    [t.CHANGE_COMMITMENT]: set('commitmentWeight'),
    [t.ADD_GOAL]: (state, { payload }) => ({
      ...state,
      goals: (state.goals ?? []).concat(payload),
    }),
    [t.REMOVE_GOAL]: (state, { payload }) => ({
      ...state,
      goals: (state.goals ?? []).filter(({ id }) => id !== payload),
    }),
    [t.GET_WEIGH_IN_WEEK_NUMBER]: { resolved: setData('weekNumber') },
    [t.POST_SAVE_WEIGHT]: {
      resolved: (state, { payload }) => ({
        ...state,
        savedWeighIn: payload.data,
        hasBmiError: noErrors,
      }),
    },
    [t.GET_WEIGH_IN_RESPONSE]: setData('personalFeedback'),
    [t.GET_PERSONALIZED_SUPPORT_STATEMENTS_RESPONSE]: setData('personalSupportFeedback'),
    // Only an answer replaces the saved weigh-in: a reload under way or failed must not lose it.
    [t.GET_CURRENT_WEIGH_IN]: (state, action) =>
      action.error || (action.meta?.isAsync && !action.meta.isFulfilled)
        ? state
        : { ...state, savedWeighIn: action.payload?.data },
    [t.GET_USER_WEIGH_IN_BY_ID]: setData('weighInById'),
    [t.CLEAR_WEIGH_IN_BY_ID]: (state) => ({ ...state, weighInById: null }),
    [t.POST_SAVE_MOOD]: { resolved: setData('savedWeighIn') },
    [t.POST_SAVE_GOALS]: setData('goals'),
    // The request's own halves only tell of errors; the weight comes afterwards, as a plain number.
    [t.POST_SAVE_COMMITMENT]: (state, { payload }) =>
      typeof payload === 'number'
        ? {
            ...state,
            hasBmiError: undefined,
            savedWeighIn: state.savedWeighIn && { ...state.savedWeighIn, commitment: payload },
          }
        : { ...state, hasBmiError: refusalIn(payload) },
    [t.POST_SHARE_WEIGH_IN]: (state, { payload }) => ({
      ...state,
      share: payload?.data,
      liveEventRedirect: null,
    }),
    [t.SET_LIVE_EVENT_REDIRECT]: set('liveEventRedirect'),
    [t.SET_WEIGH_IN_TO_ADD]: set('weighInToAdd'),
    [t.VALIDATE_WEIGHT]: (state, { payload }) => ({
      ...state,
      hasBmiError: refusalIn(payload),
    }),
    [LOCATION_CHANGE]: (state) =>
      state.hasBmiError === noErrors ? state : { ...state, hasBmiError: noErrors },
  },
  initialState,
);
