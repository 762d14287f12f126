import type { StoreAction } from '@/store/types';
import { type WizardState, wizardReducer } from '../wizard/wizardReducer';
import { type CompositeInputState, compositeInputReducer } from './compositeInputReducer';
import { formValidation, type ValidationState } from './formValidation';

/** What the form layer knows of forms besides their values. */
export type EnhancedFormState = {
  validation: ValidationState;
  compositeInput: CompositeInputState;
  wizard: WizardState;
};

declare module '@/store/rootState' {
  interface RootState {
    enhancedForm: EnhancedFormState;
  }
}

export const enhancedFormReducer = (
  state: EnhancedFormState | undefined,
  action: StoreAction,
): EnhancedFormState => {
  const next = {
    validation: formValidation(state?.validation, action),
    compositeInput: compositeInputReducer(state?.compositeInput, action),
    wizard: wizardReducer(state?.wizard, action),
  };
  const unchanged =
    next.validation === state?.validation &&
    next.compositeInput === state.compositeInput &&
    next.wizard === state.wizard;
  return unchanged ? state : next;
};
