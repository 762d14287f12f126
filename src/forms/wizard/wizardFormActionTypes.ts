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

export const registerWizardForm = (wizardName: string, steps: WizardStep[]) => ({
  type: REGISTER_WIZARD_FORM,
  payload: { steps },
  meta: { wizardName },
});

export const wizardGotoStep = (wizardName: string, newStepIndex: number) => ({
  type: WIZARD_GOTO_STEP,
  payload: { newStepIndex },
  meta: { wizardName },
});

export const wizardStepMounted = (form: string, wizardName: string, stepIndex: number) => ({
  type: WIZARD_STEP_MOUNT,
  payload: { stepIndex },
  meta: { form, wizardName },
});

export const wizardStepSubmitted = (
  wizardName: string,
  form: string | undefined,
  payload: { stepIndex: number; formValues: FormValues },
) => ({ type: WIZARD_STEP_SUBMIT, payload, meta: { wizardName, form } });

export const triggerWizardFormSubmit = (wizardName: string) => ({
  type: TRIGGER_WIZARD_FORM_SUBMIT,
  meta: { wizardName },
});
