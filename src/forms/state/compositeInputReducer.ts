import { handleActionsAsync } from '@/store/handleActionsAsync';
import {
  type CompositeInputRecord,
  REGISTER_COMPOSITE_INPUT,
  UNREGISTER_COMPOSITE_INPUT,
} from './compositeInputActionTypes';

/** The composite inputs on screen, by form and field. */
export type CompositeInputState = Record<string, Record<string, CompositeInputRecord> | undefined>;

export const compositeInputReducer = handleActionsAsync<CompositeInputState>(
  {
    [REGISTER_COMPOSITE_INPUT]: (state, { payload, meta: { form = '', field = '' } = {} }) => ({
      ...state,
      [form]: { ...state[form], [field]: payload },
    }),
    [UNREGISTER_COMPOSITE_INPUT]: (state, { meta: { form = '', field = '' } = {} }) => {
      const { [field]: _gone, ...others } = state[form] ?? {};
      return { ...state, [form]: others };
    },
  },
  {},
);
