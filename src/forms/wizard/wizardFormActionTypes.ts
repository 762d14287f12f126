import { createAction } from '@/store/actions';
import type { FormValues } from '../rules/types';

export const REGISTER_WIZARD_FORM = 'wizardFormActions/REGISTER_WIZARD_FORM';
export const WIZARD_GOTO_STEP = 'wizardFormActions/WIZARD_GOTO_STEP';
export const DESTROY_WIZARD_FORM = 'wizardFormActions/DESTROY_WIZARD_FORM';
export const WIZARD_STEP_SUBMIT = 'wizardFormActions/WIZARD_STEP_SUBMIT';
export const WIZARD_STEP_MOUNT = 'wizardFormActions/WIZARD_STEP_MOUNT';
export const SUBMIT_WIZARD_FORM = 'wizardFormActions/SUBMIT_WIZARD_FORM';
export const TRIGGER_WIZARD_FORM_SUBMIT = 'wizardFormActions/TRIGGER_WIZARD_FORM_SUBMIT';

/** A step as the store keeps it; `key` and the like come from the step's configuration. */
export type WizardStep = {
  stepIndex: number;
  /** Known once the step's form has been on screen. */
  form?: string;
  submitted?: boolean;
  submittedKeys?: string[];
  key?: string;
  [setting: string]: unknown;
};

declare module '@/store/actions' {
  interface Payloads {
    [REGISTER_WIZARD_FORM]: { steps: WizardStep[] };
    [WIZARD_GOTO_STEP]: { newStepIndex: number };
    [DESTROY_WIZARD_FORM]: undefined;
    [WIZARD_STEP_SUBMIT]: { stepIndex: number; formValues: FormValues };
    [WIZARD_STEP_MOUNT]: { stepIndex: number };
    [SUBMIT_WIZARD_FORM]: Promise<unknown>;
    [TRIGGER_WIZARD_FORM_SUBMIT]: undefined;
  }
}

export const registerWizardForm = (wizardName: string, steps: WizardStep[]) =>
  createAction(REGISTER_WIZARD_FORM, { steps }, { wizardName });

export const wizardGotoStep = (wizardName: string, newStepIndex: number) =>
  createAction(WIZARD_GOTO_STEP, { newStepIndex }, { wizardName });

export const wizardStepMounted = (form: string, wizardName: string, stepIndex: number) =>
  createAction(WIZARD_STEP_MOUNT, { stepIndex }, { form, wizardName });

export const wizardStepSubmitted = (
  wizardName: string,
  form: string | undefined,
  payload: { stepIndex: number; formValues: FormValues },
) => createAction(WIZARD_STEP_SUBMIT, payload, { wizardName, form });

export const triggerWizardFormSubmit = (wizardName: string) =>
  createAction(TRIGGER_WIZARD_FORM_SUBMIT, undefined, { wizardName });
