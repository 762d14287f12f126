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

const reduceEntry = (entry: WizardEntry, { type, payload, error, meta }: StoreAction): WizardEntry => {
  switch (type) {
    case WIZARD_GOTO_STEP:
      return { ...entry, activeStepIndex: (payload as { newStepIndex: number }).newStepIndex };
    case WIZARD_STEP_MOUNT:
      return changeStep(entry, (payload as { stepIndex: number }).stepIndex, { form: meta?.form });
    case WIZARD_STEP_SUBMIT: {
      const { stepIndex, formValues } = payload as { stepIndex: number; formValues: FormValues };
      const submitted = { submitted: true, submittedKeys: Object.keys(formValues) };
      return {
        ...changeStep(entry, stepIndex, submitted),
        submittedValues: { ...entry.submittedValues, ...formValues },
      };
    }
    case TRIGGER_WIZARD_FORM_SUBMIT:
      return { ...entry, submitRequests: entry.submitRequests + 1 };
    case SUBMIT_WIZARD_FORM: {
      const failure = error ? (payload as { error?: { message?: FieldMessage } } | undefined) : undefined;
      return { ...entry, generalError: failure?.error?.message };
    }
    default:
      return entry;
  }
};

export const wizardReducer = (state: WizardState = {}, action: StoreAction): WizardState => {
  const wizardName = action.meta?.wizardName as string | undefined;
  if (!wizardName) return state;
  if (action.type === REGISTER_WIZARD_FORM) {
    const { steps } = action.payload as { steps: WizardStep[] };
    const entry = { steps, activeStepIndex: null, submittedValues: {}, submitRequests: 0 };
    return { ...state, [wizardName]: entry };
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
