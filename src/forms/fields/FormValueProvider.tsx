import { cloneElement, type ReactElement, useContext } from 'react';
import { shallowEqual } from 'react-redux';
import { useAppSelector } from '@/store/hooks';
import type { FormValues } from '../rules/types';
import { FormContext } from '../state/FormContext';
import { formValueSelector } from '../state/formSelectors';

/** The fields' current values, of the enclosing form unless another is named. */
export const useFormValues = (fields: readonly string[], form?: string): FormValues => {
  const enclosing = useContext(FormContext);
  const name = form ?? enclosing?.form;
  if (!name) throw new Error('Values are read from a named or an enclosing form');
  return useAppSelector(
    (state) => Object.fromEntries(fields.map((field) => [field, formValueSelector(name, field)(state)])),
    shallowEqual,
  );
};

type FormValueProviderProps = {
  fields: readonly string[];
  form?: string;
  children: ReactElement<{ formValues?: FormValues }>;
};

/** Gives its child the fields' values as `formValues`, so that a change draws only that child again. */
export const FormValueProvider = ({ fields, form, children }: FormValueProviderProps) =>
  cloneElement(children, { formValues: useFormValues(fields, form) });
