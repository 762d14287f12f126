import type { FormValues } from '../rules/types';
import { getIn } from './fieldPath';
import type { FormState } from './formState';

type WithForms = { form: FormState };

const noValues: FormValues = Object.freeze({});

/** All current values of a form, the same empty record when it has none. */
export const formValuesSelector =
  (form: string) =>
  (state: WithForms): FormValues =>
    state.form[form]?.values ?? noValues;

export const formValueSelector =
  (form: string, field: string) =>
  (state: WithForms): unknown =>
    getIn(state.form[form]?.values, field);
