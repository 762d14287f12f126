import { createAction } from '@/store/actions';
import type { FieldError, FieldMessage } from '@/ui/inputs/fieldProps';
import type { FormValidationConfig, ValidateOnEvent } from '../rules/types';

export const VALIDATE_FORM = 'enhancedFormActions/VALIDATE_FORM';
export const REGISTER_FORM = 'enhancedFormActions/REGISTER_FORM';
export const DESTROY_ENHANCED_FORM = 'enhancedFormActions/DESTROY_ENHANCED_FORM';
export const FORM_SHOULD_VALIDATE = 'enhancedFormActions/FORM_SHOULD_VALIDATE';
export const CLEAR_VALIDATION = 'enhancedFormActions/CLEAR_VALIDATION';
export const HANDLE_SUBMIT_ERRORS = 'enhancedFormActions/HANDLE_SUBMIT_ERRORS';
export const SUBMIT = 'enhancedFormActions/SUBMIT';

export type FieldErrors = Record<string, FieldError>;
export type ValidateOn = Partial<Record<ValidateOnEvent, string[]>>;

/** General errors that are left out are cleared. */
export type SubmitErrors = {
  errors: FieldErrors;
  generalError?: FieldMessage | null;
  generalErrorCode?: string | null;
};

declare module '@/store/actions' {
  interface Payloads {
    [VALIDATE_FORM]: Promise<{ errors: FieldErrors }>;
    [REGISTER_FORM]: { validateOn: ValidateOn };
    [DESTROY_ENHANCED_FORM]: Record<string, never>;
    [FORM_SHOULD_VALIDATE]: { fields: string[] };
    [CLEAR_VALIDATION]: { fields?: string | string[] };
    [HANDLE_SUBMIT_ERRORS]: SubmitErrors;
  }
}

const fieldsByEvent = (config: FormValidationConfig): ValidateOn => {
  const validateOn: ValidateOn = {};
  for (const [field, { validateOn: events = [] }] of Object.entries(config)) {
    for (const event of [events].flat()) validateOn[event] = [...(validateOn[event] ?? []), field];
  }
  return validateOn;
};

export const registerForm = (form: string, config: FormValidationConfig = {}, wizardName?: string) =>
  createAction(REGISTER_FORM, { validateOn: fieldsByEvent(config) }, { form, wizardName });

/** Marks fields as waiting for validation by the screen that holds the form's rules. */
export const formShouldValidate = (form: string, fields: string[]) =>
  createAction(FORM_SHOULD_VALIDATE, { fields }, { form });

/** Forgets the errors of the fields, or of the whole form with its general error. */
export const clearValidation = (form: string, fields?: string | string[]) =>
  createAction(CLEAR_VALIDATION, { fields }, { form });

export const submitErrors = (form: string, payload: SubmitErrors) =>
  createAction(HANDLE_SUBMIT_ERRORS, payload, { form });

export const destroyEnhancedForm = (form: string) => createAction(DESTROY_ENHANCED_FORM, {}, { form });
