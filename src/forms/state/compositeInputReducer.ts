import type { StoreAction } from '@/store/types';
import {
  type CompositeInputRecord,
  REGISTER_COMPOSITE_INPUT,
  UNREGISTER_COMPOSITE_INPUT,
} from './compositeInputActionTypes';

/** The composite inputs on screen, by form and field. */
export type CompositeInputState = Record<string, Record<string, CompositeInputRecord> | undefined>;

export const compositeInputReducer = (
  state: CompositeInputState = {},
  { type, payload, meta }: StoreAction,
): CompositeInputState => {
  const { form = '', field = '' } = meta ?? {};
  switch (type) {
    case REGISTER_COMPOSITE_INPUT:
      return { ...state, [form]: { ...state[form], [field]: payload as CompositeInputRecord } };
    case UNREGISTER_COMPOSITE_INPUT: {
      const { [field]: _gone, ...others } = state[form] ?? {};
      return { ...state, [form]: others };
    }
    default:
      return state;
  }
};
