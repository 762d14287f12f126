import type { CompositeInputFormatterName } from '../tables/compositeInputs';
import type { FieldErrors } from './enhancedFormActionTypes';

export const REGISTER_COMPOSITE_INPUT = 'compositeInputActions/REGISTER_COMPOSITE_INPUT';
export const UNREGISTER_COMPOSITE_INPUT = 'compositeInputActions/UNREGISTER_COMPOSITE_INPUT';
export const COMPOSITE_VALIDATION_ERRORS = 'compositeInputActions/COMPOSITE_VALIDATION_ERRORS';

export type CompositeInputRecord = { formatter: CompositeInputFormatterName; composeOn: string | null };

export const registerCompositeInput = (form: string, field: string, payload: CompositeInputRecord) => ({
  type: REGISTER_COMPOSITE_INPUT,
  payload,
  meta: { form, field },
});

export const unregisterCompositeInput = (form: string, field: string) => ({
  type: UNREGISTER_COMPOSITE_INPUT,
  meta: { form, field },
});

export type CompositeErrors = { fieldHasError: Record<string, boolean>; errors: FieldErrors };

export const compositeValidationErrors = (form: string, payload: CompositeErrors) => ({
  type: COMPOSITE_VALIDATION_ERRORS,
  payload,
  meta: { form },
});
