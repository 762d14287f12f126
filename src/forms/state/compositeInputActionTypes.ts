import { createAction } from '@/store/actions';
import type { CompositeInputFormatterName } from '../tables/compositeInputs';
import type { FieldErrors } from './enhancedFormActionTypes';

export const REGISTER_COMPOSITE_INPUT = 'compositeInputActions/REGISTER_COMPOSITE_INPUT';
export const UNREGISTER_COMPOSITE_INPUT = 'compositeInputActions/UNREGISTER_COMPOSITE_INPUT';
export const COMPOSITE_VALIDATION_ERRORS = 'compositeInputActions/COMPOSITE_VALIDATION_ERRORS';

export type CompositeInputRecord = { formatter: CompositeInputFormatterName; composeOn: string | null };

declare module '@/store/actions' {
  interface Payloads {
    [REGISTER_COMPOSITE_INPUT]: CompositeInputRecord;
    [UNREGISTER_COMPOSITE_INPUT]: undefined;
    [COMPOSITE_VALIDATION_ERRORS]: CompositeErrors;
  }
}

export const registerCompositeInput = (form: string, field: string, payload: CompositeInputRecord) =>
  createAction(REGISTER_COMPOSITE_INPUT, payload, { form, field });

export const unregisterCompositeInput = (form: string, field: string) =>
  createAction(UNREGISTER_COMPOSITE_INPUT, undefined, { form, field });

export type CompositeErrors = { fieldHasError: Record<string, boolean>; errors: FieldErrors };

export const compositeValidationErrors = (form: string, payload: CompositeErrors) =>
  createAction(COMPOSITE_VALIDATION_ERRORS, payload, { form });
