import { type Handled, handleActionsAsync } from '../handleActionsAsync';

const SET_INIT_MODE = 'initActions/SET_INIT_MODE';

/** Screens run their own first fetches; the other mode leaves them to whoever prepared the state. */
export const MODE_INIT_SELF = 'MODE_INIT_SELF';
export const MODE_PREPARE = 'MODE_PREPARE';

export type InitState = { mode: typeof MODE_INIT_SELF | typeof MODE_PREPARE };

export const setInitMode = (payload: InitState['mode']) => ({ type: SET_INIT_MODE, payload });

export const initReducer = handleActionsAsync<InitState>(
  { [SET_INIT_MODE]: (_state, { payload }: Handled<InitState['mode']>) => ({ mode: payload }) },
  { mode: MODE_PREPARE },
);
