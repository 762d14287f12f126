import { creatorOf } from '../actions';
import { handleActionsAsync } from '../handleActionsAsync';

const SET_INIT_MODE = 'initActions/SET_INIT_MODE';

/** Screens run their own first fetches; the other mode leaves them to whoever prepared the state. */
export const MODE_INIT_SELF = 'MODE_INIT_SELF';
const MODE_PREPARE = 'MODE_PREPARE';

export type InitState = { mode: typeof MODE_INIT_SELF | typeof MODE_PREPARE };

declare module '../actions' {
  interface Payloads {
    [SET_INIT_MODE]: InitState['mode'];
  }
}

export const setInitMode = creatorOf(SET_INIT_MODE);

export const initReducer = handleActionsAsync<InitState>(
  { [SET_INIT_MODE]: (_state, { payload }) => ({ mode: payload }) },
  { mode: MODE_PREPARE },
);
