import { type ReactNode, useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { ValidateOnEvent } from '../rules/types';
import { registerCompositeInput, unregisterCompositeInput } from '../state/compositeInputActionTypes';
import { FormContext, useFieldName, useFormName } from '../state/FormContext';
import { formValueSelector } from '../state/formSelectors';
import { changeField, registerField, unregisterField } from '../state/formState';
import {
  COMPOSITE_FORMSECTION_NAME_PREFIX,
  type CompositeInputFormatter,
  type CompositeInputFormatterName,
} from '../tables/compositeInputs';

type CompositeInputProps = {
  name: string;
  formatter: CompositeInputFormatter;
  /** Composes whenever this happens to a part; null only when the form is submitted. */
  composeOn: ValidateOnEvent | null;
  children: ReactNode;
};

/** One value entered in several parts: the fields inside are the parts, named as the formatter has them. */
export const CompositeInput = ({ name, formatter, composeOn, children }: CompositeInputProps) => {
  const dispatch = useAppDispatch();
  const form = useFormName();
  const field = useFieldName(name);
  const section = COMPOSITE_FORMSECTION_NAME_PREFIX + field;
  const value = useAppSelector(formValueSelector(form, field));
  const hasParts = useAppSelector(formValueSelector(form, section)) !== undefined;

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
