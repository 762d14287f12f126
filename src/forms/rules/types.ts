import type { AppDispatch } from '@/store/types';
import type { FieldError } from '@/ui/inputs/fieldProps';

export type FormValues = Record<string, unknown>;

/** A falsy answer fails the field, at once or as a promise. The store is read by dispatching a thunk. */
export type RuleFunction = (
  value: unknown,
  values: FormValues,
  field: string,
  dispatch: AppDispatch,
) => unknown;

export type ValidationRule = FieldError & { rule: RuleFunction };

export const validateOnEvents = { CHANGE: 'CHANGE', BLUR: 'BLUR', FOCUS: 'FOCUS' } as const;
export type ValidateOnEvent = keyof typeof validateOnEvents;

export type FieldValidationConfig = {
  /** Run in order; the first that fails decides the field's error. */
  validators: ValidationRule[];
  /** Without an event the field is tested only with the whole form. */
  validateOn?: ValidateOnEvent | ValidateOnEvent[];
  /** False tests the field also while no input for it is on screen. */
  onlyValidateIfMounted?: boolean;
};

export type FormValidationConfig = Record<string, FieldValidationConfig>;
