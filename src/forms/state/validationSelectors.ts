/*
 * Turns the validation state of a form into what its inputs and screens show: errors by field,
 * whether fields are valid, and the general error. The small input selectors pick the stored
 * pieces and the makers combine them. Each call of a maker built on createSelector gives a
 * selector with its own memory, so a user should keep its instance between renders instead of
 * making a new one each time.
 */
import { createSelector } from 'reselect';
import type { FieldError, FieldMessage, FieldMeta } from '@/ui/inputs/fieldProps';
import { COMPOSITE_FORMSECTION_NAME_PREFIX } from '../tables/compositeInputs';
import type { FieldErrors } from './enhancedFormActionTypes';
import type { EnhancedFormState } from './enhancedFormReducer';
import type { ValidationState } from './formValidation';

/**
 * Shared constants, because a new object or list on each call would make the memoized selectors
 * compute again.
 */
const noErrors: FieldErrors = {};
const nothingValidated: string[] = [];

type OfForm = { form: string };
type OfFields = OfForm & { fields: string[] };
type OfInput = OfForm & { input: { name: string } };

const errorsOf = (validation: ValidationState, { form }: OfForm) => validation[form]?.errors ?? noErrors;
const validatedOf = (validation: ValidationState, { form }: OfForm) =>
  validation[form]?.validated ?? nothingValidated;
/**
 * Compared by identity, so a list built anew for each call defeats the memory.
 */
const fieldsOf = (_validation: ValidationState, { fields }: OfFields) => fields;
const nameOf = (_validation: ValidationState, { input }: OfInput) => input.name;

/**
 * For the field "address" the key "address.zip" belongs, and so do the parts of a composite input
 * of that name. "heightUnit" doesn't belong to "height", as the dot is missing.
 */
const belongsTo = (key: string) => (field: string) =>
  key === field || key.startsWith(COMPOSITE_FORMSECTION_NAME_PREFIX + field) || key.startsWith(`${field}.`);

export type ListedError = FieldError & { field: string };

/** The errors of the fields and of their parts, in the order in which they were first found. */
export const makeGetErrorsForFields = () =>
  createSelector([errorsOf, validatedOf, fieldsOf], (errors, validated, fields): ListedError[] =>
    validated.flatMap((field) => {
      // A tested field without an error is skipped here, and an error whose key isn't in
      // `validated` is never reached.
      const error = errors[field];
      return error && fields.some(belongsTo(field))
        ? [{ field, message: error.message, code: error.code }]
        : [];
    }),
  );

type ValidationMeta = Pick<FieldMeta, 'validated' | 'invalid' | 'valid' | 'error'>;

/** Whether the field has been tested, and with what result. */
export const makeGetCustomValidationMeta = () =>
  createSelector([errorsOf, validatedOf, nameOf], (errors, validatedKeys, name): { meta: ValidationMeta } => {
    const validated = validatedKeys.includes(name);
    // An error of a field that isn't listed as validated is held back, so such a field gets false
    // for all three flags and null for the error.
    const error = (validated && errors[name]) || null;
    return { meta: { validated, invalid: error !== null, valid: validated && !error, error } };
  });

/**
 * `validated` is true for an empty list of fields. `hasError` looks at exact names only, without
 * parts, and doesn't ask whether the field has been tested.
 */
export const makeGetCombinedValidationStatus = () =>
  createSelector([errorsOf, validatedOf, fieldsOf], (errors, validated, fields) => ({
    validated: fields.every((field) => validated.includes(field)),
    hasError: fields.some((field) => Boolean(errors[field])),
  }));

/** A wizard's step without an error of its own shows that of its wizard. */
export const makeGetGeneralFormError = () =>
  createSelector(
    [
      ({ validation }: EnhancedFormState, { form }: OfForm) => validation[form]?.generalError,
      ({ wizard }: EnhancedFormState) => wizard,
      (_state: EnhancedFormState, { form }: OfForm) => form,
    ],
    (generalError, wizards, form): FieldMessage | null | undefined => {
      if (generalError) return generalError;
      // The first wizard that has a step with this form is taken; a form outside all wizards gets
      // null.
      const wizard = Object.values(wizards).find((entry) => entry?.steps.some((step) => step.form === form));
      return wizard ? wizard.generalError : null;
    },
  );

/**
 * Unlike the error itself, the code isn't looked up in the wizard.
 */
export const makeGetGeneralFormErrorCode =
  () =>
  ({ validation }: EnhancedFormState, { form }: OfForm): string | null =>
    validation[form]?.generalErrorCode ?? null;
