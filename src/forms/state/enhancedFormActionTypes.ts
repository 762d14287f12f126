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

const fieldsByEvent = (config: FormValidationConfig): ValidateOn => {
  const validateOn: ValidateOn = {};
  for (const [field, { validateOn: events = [] }] of Object.entries(config)) {
    for (const event of [events].flat()) validateOn[event] = [...(validateOn[event] ?? []), field];
  }
  return validateOn;
};

export const registerForm = (form: string, config: FormValidationConfig = {}, wizardName?: string) => ({
  type: REGISTER_FORM,
  payload: { validateOn: fieldsByEvent(config) },
  meta: { form, wizardName },
});

/** Marks fields as waiting for validation by the screen that holds the form's rules. */
export const formShouldValidate = (form: string, fields: string[]) => ({
  type: FORM_SHOULD_VALIDATE,
  payload: { fields },
  meta: { form },
});

/** Forgets the errors of the fields, or of the whole form with its general error. */
export const clearValidation = (form: string, fields?: string | string[]) => ({
  type: CLEAR_VALIDATION,
  payload: { fields },
  meta: { form },
});

export const submitErrors = (form: string, payload: SubmitErrors) => ({
  type: HANDLE_SUBMIT_ERRORS,
  payload,
  meta: { form },
});

export const destroyEnhancedForm = (form: string) => ({
  type: DESTROY_ENHANCED_FORM,
  payload: {},
  meta: { form },
});
