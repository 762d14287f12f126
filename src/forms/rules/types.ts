import type { AppDispatch } from '../../store/types';

/** A text, or a message key that becomes one only when shown. Parameters may be worked out then, too. */
export type MessageRecord = {
  locale: string;
  params?: Record<string, string | number | (() => string | number)>;
};
export type FieldMessage = string | MessageRecord;

/** What a failing rule, or a service, leaves at a field. Without a message nothing is shown there. */
export type FieldError = { message?: FieldMessage; code?: string };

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
