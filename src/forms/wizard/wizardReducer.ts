import { isAction } from '@/store/actions';
import { handleActionsAsync } from '@/store/handleActionsAsync';
import type { StoreAction } from '@/store/types';
import type { FieldMessage } from '@/ui/inputs/fieldProps';
import type { FormValues } from '../rules/types';
import {
  DESTROY_WIZARD_FORM,
  REGISTER_WIZARD_FORM,
  SUBMIT_WIZARD_FORM,
  TRIGGER_WIZARD_FORM_SUBMIT,
  WIZARD_GOTO_STEP,
  WIZARD_STEP_MOUNT,
  WIZARD_STEP_SUBMIT,
  type WizardStep,
} from './wizardFormActionTypes';

export type WizardEntry = {
  steps: WizardStep[];
  activeStepIndex: number | null;
  submittedValues: FormValues;
  generalError?: FieldMessage;
  /** Counts how often the last step asked for the whole wizard's submission. */
  submitRequests: number;
};

export type WizardState = Record<string, WizardEntry | undefined>;

const changeStep = (entry: WizardEntry, stepIndex: number, changes: Partial<WizardStep>): WizardEntry => ({
  ...entry,
  steps: entry.steps.map((step, index) => (index === stepIndex ? { ...step, ...changes } : step)),
});

const newEntry: WizardEntry = { steps: [], activeStepIndex: null, submittedValues: {}, submitRequests: 0 };

const reduceEntry = handleActionsAsync<WizardEntry>(
  {
    [WIZARD_GOTO_STEP]: (entry, { payload }) => ({ ...entry, activeStepIndex: payload.newStepIndex }),
    [WIZARD_STEP_MOUNT]: (entry, { payload, meta }) =>
      changeStep(entry, payload.stepIndex, { form: meta?.form }),
    [WIZARD_STEP_SUBMIT]: (entry, { payload: { stepIndex, formValues } }) => ({
      ...changeStep(entry, stepIndex, { submitted: true, submittedKeys: Object.keys(formValues) }),
      submittedValues: { ...entry.submittedValues, ...formValues },
    }),
    [TRIGGER_WIZARD_FORM_SUBMIT]: (entry) => ({ ...entry, submitRequests: entry.submitRequests + 1 }),
    [SUBMIT_WIZARD_FORM]: (entry, { payload, error }) => {
      const failure = error ? (payload as { error?: { message?: FieldMessage } } | undefined) : undefined;
      return { ...entry, generalError: failure?.error?.message };
    },
  },
  newEntry,
);

export const wizardReducer = (state: WizardState = {}, action: StoreAction): WizardState => {
  const wizardName = action.meta?.wizardName as string | undefined;
  if (!wizardName) return state;
  if (isAction(action, REGISTER_WIZARD_FORM)) {
    return { ...state, [wizardName]: { ...newEntry, steps: action.payload.steps } };
  }
  if (action.type === DESTROY_WIZARD_FORM) {
    const { [wizardName]: _destroyed, ...others } = state;
    return others;
  }
  const entry = state[wizardName];
  if (!entry) return state;
  const next = reduceEntry(entry, action);
  return next === entry ? state : { ...state, [wizardName]: next };
};
