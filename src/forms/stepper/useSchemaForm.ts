import { useRef, useState } from 'react';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import type { FormValues } from '../rules/types';
import type { Schema, SchemaErrors } from './schema';

type SchemaFormState<Values> = {
  values: Values;
  errors: SchemaErrors;
  touched: Record<string, boolean | undefined>;
  isSubmitting: boolean;
  /** Whatever the submit handler says of its outcome. */
  status: unknown;
};

export type SchemaFormActions = {
  setSubmitting: (isSubmitting: boolean) => void;
  setStatus: (status: unknown) => void;
};

/** A form that lives in its screen. Fields are tested on every change and on submit, not when left. */
export type SchemaForm<Values = FormValues> = SchemaFormState<Values> &
  SchemaFormActions & {
    isValid: boolean;
    setFieldValue: (field: keyof Values & string, value: unknown) => Promise<void>;
    setFieldTouched: (field: keyof Values & string) => void;
    /** Other values, with no errors and nothing touched. */
    resetForm: (values: Values) => void;
    validateForm: () => Promise<SchemaErrors>;
    handleSubmit: () => Promise<void>;
  };

type SchemaFormOptions<Values> = {
  /** Taken once. */
  initialValues: Values;
  schema?: Schema<Values> | null;
  /** Only called with values that pass the schema. */
  onSubmit: (values: Values, actions: SchemaFormActions) => unknown;
};

const hasErrors = (errors: SchemaErrors) => Object.values(errors).some(Boolean);

export const useSchemaForm = <Values extends FormValues>({
  initialValues,
  schema,
  onSubmit,
}: SchemaFormOptions<Values>): SchemaForm<Values> => {
  const [state, setState] = useState<SchemaFormState<Values>>(() => ({
    values: initialValues,
    errors: {},
    touched: {},
    isSubmitting: false,
    status: undefined,
  }));
  // Several changes and a submit may come out of one press, before anything is drawn again.
  const latest = useRef(state);
  const update = (changes: Partial<SchemaFormState<Values>>) => {
    latest.current = { ...latest.current, ...changes };
    setState(latest.current);
  };
  const validate = (values: Values) => {
    const errors = schema?.(values) ?? {};
    update({ values, errors });
    return errors;
  };

  const actions: SchemaFormActions = {
    setSubmitting: (isSubmitting) => update({ isSubmitting }),
    setStatus: (status) => update({ status }),
  };
  return {
    ...state,
    ...actions,
    isValid: !hasErrors(state.errors),
    setFieldValue: async (field, value) => {
      validate({ ...latest.current.values, [field]: value });
    },
    setFieldTouched: (field) => update({ touched: { ...latest.current.touched, [field]: true } }),
    resetForm: (values) => update({ values, errors: {}, touched: {} }),
    validateForm: async () => validate(latest.current.values),
    handleSubmit: async () => {
      const { values } = latest.current;
      const errors = validate(values);
      const fields = [...Object.keys(values), ...Object.keys(errors)];
      update({ touched: Object.fromEntries(fields.map((field) => [field, true])) });
      if (hasErrors(errors)) return;
      update({ isSubmitting: true });
      try {
        await onSubmit(values, actions);
      } catch (errorObject) {
        captureErrorReport({ errorMessage: 'Error submitting schema form', errorObject });
      }
      update({ isSubmitting: false });
    },
  };
};
