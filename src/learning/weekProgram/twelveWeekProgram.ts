/*
 * Names the actions of the week programme, types their payloads and keeps the member's week in the
 * store. An answer to `GET_CURRENT_WEEK` fills the state, and a successful `START_NEW_WEEK`
 * empties it again, which makes the next reader ask the service.
 */
import { handleActionsAsync } from '@/store/handleActionsAsync';

export const GET_WEEK_META_DATA = 'weekProgramActions/GET_WEEK_META_DATA';
export const GET_CURRENT_WEEK = 'weekActions/GET_CURRENT_WEEK';
export const GET_WEEK_PROGRAM = 'weekActions/GET_WEEK_PROGRAM';
export const START_NEW_WEEK = 'weekActions/START_NEW_WEEK';

export type CurrentWeek = { index?: number; dayOfTheWeek?: number };

/** Null until the member's week has been read. */
type TwelveWeekProgram = { weekNumber: number | null; dayOfTheWeek?: number };

declare module '@/store/actions' {
  interface Payloads {
    [GET_CURRENT_WEEK]: Promise<CurrentWeek>;
    [GET_WEEK_PROGRAM]: Promise<unknown>;
    [START_NEW_WEEK]: Promise<unknown>;
  }
}

declare module '@/store/rootState' {
  interface RootState {
    twelveWeekProgram: TwelveWeekProgram;
  }
}

const unread: TwelveWeekProgram = { weekNumber: null };

export const twelveWeekProgramReducer = handleActionsAsync<TwelveWeekProgram>(
  {
    [GET_CURRENT_WEEK]: {
      // Week 0 is a real week and stays 0; only a missing index becomes null, which counts as not
      // yet read.
      resolved: (_state, { payload }) => ({
        weekNumber: payload.index ?? null,
        dayOfTheWeek: payload.dayOfTheWeek,
      }),
    },
    [START_NEW_WEEK]: { resolved: () => unread },
  },
  unread,
);
