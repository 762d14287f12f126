import { type ReactNode, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { AppDispatch } from '../../store/types';
import type { ValidateOnEvent } from '../rules/types';
import {
  COMPOSITE_FORMSECTION_NAME_PREFIX,
  type CompositeInputFormatter,
  type CompositeInputFormatterName,
} from '../tables/compositeInputs';
import { registerCompositeInput, unregisterCompositeInput } from './compositeInputActionTypes';
import { FormContext, useFieldName, useFormName } from './FormContext';
import { formValueSelector } from './formSelectors';
import { changeField, registerField, unregisterField } from './formState';

export type CompositeInputProps = {
  name: string;
  formatter: CompositeInputFormatter;
  /** Composes whenever this happens to a part; null only when the form is submitted. */
  composeOn: ValidateOnEvent | null;
  children: ReactNode;
};

/** One value entered in several parts: the fields inside are the parts, named as the formatter has them. */
export const CompositeInput = ({ name, formatter, composeOn, children }: CompositeInputProps) => {
  const dispatch = useDispatch<AppDispatch>();
  const form = useFormName();
  const field = useFieldName(name);
  const section = COMPOSITE_FORMSECTION_NAME_PREFIX + field;
  const value = useSelector(formValueSelector(form, field));
  const hasParts = useSelector(formValueSelector(form, section)) !== undefined;

  useEffect(() => {
    const record = { formatter: formatter.name as CompositeInputFormatterName, composeOn };
    dispatch(registerCompositeInput(form, field, record));
    dispatch(registerField(form, field));
    return () => {
      dispatch(unregisterCompositeInput(form, field));
      dispatch(unregisterField(form, field));
    };
  }, [dispatch, form, field, formatter.name, composeOn]);

  // A value from outside, or one left by a reset, is shown in the parts.
  useEffect(() => {
    if (hasParts || value === undefined) return;
    dispatch(changeField(form, section, formatter.formatter.decompose(value)));
  }, [dispatch, form, section, formatter, hasParts, value]);

  return <FormContext value={{ form, section }}>{children}</FormContext>;
};
