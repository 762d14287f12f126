import type { AppThunk } from '@/store/types';
import {
  COMPOSITE_FORMSECTION_NAME_PREFIX,
  CompositeInputFormatterError,
  type CompositeParts,
  compositeInputFormatters,
} from '../tables/compositeInputs';
import { compositeValidationErrors } from './compositeInputActionTypes';
import type { FieldErrors } from './enhancedFormActionTypes';
import { changeField } from './formState';

/** Writes what the parts of the form's composite inputs make, or says which part can't be used. */
export const composeCompositeInputs =
  (form: string, only?: string): AppThunk =>
  (dispatch, getState) => {
    const { form: forms, enhancedForm } = getState();
    const inputs = Object.entries(enhancedForm.compositeInput[form] ?? {});
    const fieldHasError: Record<string, boolean> = {};
    const errors: FieldErrors = {};

    for (const [field, { formatter }] of inputs) {
      const section = COMPOSITE_FORMSECTION_NAME_PREFIX + field;
      const parts = forms[form]?.values[section] as CompositeParts | undefined;
      // Nothing was entered in parts: the value stands as it is.
      if (!parts || (only && only !== field)) continue;
      try {
        const value = compositeInputFormatters[formatter].formatter.compose(parts);
        fieldHasError[field] = false;
        dispatch(changeField(form, field, value));
      } catch (error) {
        if (!(error instanceof CompositeInputFormatterError)) throw error;
        fieldHasError[field] = true;
        for (const [part, message] of Object.entries(error.payload)) {
          errors[`${section}.${part}`] = { message };
        }
      }
    }

    const had = enhancedForm.validation[form]?.hasCompositeError ?? [];
    const isNews = Object.entries(fieldHasError).some(([field, fails]) => fails || had.includes(field));
    if (isNews) dispatch(compositeValidationErrors(form, { fieldHasError, errors }));
  };
