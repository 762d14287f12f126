/*
 * Binds an input component to one field of the form state. While mounted, the field is registered
 * under its form; the stored value and its validation state are selected and handed to the
 * component as input and meta. An entered value is normalized, reported to onChange and
 * dispatched, and comes back through the store and format. The form and the section are taken from
 * the context, so the field needs an enclosing form.
 */
import { type ComponentType, useEffect, useState } from 'react';
import { View } from 'react-native';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { debugLog } from '../../platform/debugLog';
import type { AppDispatch, RootState } from '../../store/types';
import { useFieldName, useFormName } from './FormContext';
import { formValueSelector } from './formSelectors';
import { blurField, changeField, focusField, registerField, unregisterField } from './formState';
import { makeGetCustomValidationMeta, type ValidationMeta } from './validationSelectors';

const log = debugLog('EnhancedField');

/** The binding of a field: the form keeps the value, the input shows and changes it. */
export type FieldInput<Value = unknown> = {
  /**
   * The name resolved by useFieldName, which is the one the form state uses, not the bare
   * property.
   */
  name: string;
  value: Value;
  onChange: (value: Value) => void;
  onBlur: () => void;
  onFocus: () => void;
};

export type FieldMeta = ValidationMeta & { touched: boolean; active: boolean };

/** What an input component gets from the form layer, besides its own properties. */
export type FieldProps<Value = unknown> = { input: FieldInput<Value>; meta: FieldMeta; form: string };

/**
 * Removes what the wrapper supplies itself, so a caller can't pass it. onChange is taken out
 * because it is declared anew with a plain value.
 */
type OwnProps<Props> = Omit<Props, keyof FieldProps | 'onChange'>;

export type EnhancedFieldProps<Value, Props extends Partial<FieldProps<Value>>> = {
  name: string;
  /** Fixed once the field is on screen: another component would lose what is being typed. */
  component: ComponentType<Props>;
  /** Told the new value before it is stored. */
  onChange?: (value: Value) => void;
  /** Stored value to shown value. */
  format?: (value: Value) => Value;
  /** Entered value to stored value. */
  normalize?: (value: Value) => Value;
} & OwnProps<Props>;

/**
 * The cleanup closes over the same form and name as the registration, so after a rename the old
 * field is unregistered before the new one is registered.
 */
const useRegisteredField = (form: string, name: string) => {
  const dispatch = useDispatch<AppDispatch>();
  useEffect(() => {
    dispatch(registerField(form, name));
    return () => {
      dispatch(unregisterField(form, name));
    };
  }, [dispatch, form, name]);
};

/**
 * The selector builds a new object on each run. Without shallowEqual, every change in the store
 * would render every field again.
 */
const useFieldMeta = (form: string, name: string): FieldMeta => {
  const [getMeta] = useState(makeGetCustomValidationMeta);
  return useSelector((state: RootState) => {
    // The form may have no entry yet; the field then counts as neither touched nor active.
    const entry = state.form[form];
    return {
      touched: Boolean(entry?.touched[name]),
      active: entry?.active === name,
      ...getMeta(state.enhancedForm.validation, { form, input: { name } }).meta,
    };
  }, shallowEqual);
};

export const EnhancedField = <Value, Props extends Partial<FieldProps<Value>>>({
  name: nameInSection,
  component,
  onChange,
  format,
  normalize,
  ...props
}: EnhancedFieldProps<Value, Props>) => {
  // The component is wrapped in a function because useState would call a bare function component
  // as its initializer. The first component is kept for the life of the field.
  const [Input] = useState(() => component as ComponentType<Partial<FieldProps<Value>>>);
  useEffect(() => {
    if (component !== Input) {
      log('Ignored change of "component" prop. Prop cannot be changed after mount.');
    }
  }, [component, Input]);

  const dispatch = useDispatch<AppDispatch>();
  const form = useFormName();
  const name = useFieldName(nameInSection);
  useRegisteredField(form, name);
  const meta = useFieldMeta(form, name);
  // A missing value becomes '', so the input gets a defined value from the first render. 0 and
  // false are kept. format receives the '' too.
  const value = (useSelector(formValueSelector(form, name)) ?? '') as Value;

  const input: FieldInput<Value> = {
    name,
    value: format ? format(value) : value,
    // The order matters: onChange hears the normalized value, the same one that is stored, and
    // hears it before the store changes.
    onChange: (entered) => {
      const next = normalize ? normalize(entered) : entered;
      onChange?.(next);
      dispatch(changeField(form, name, next));
    },
    onBlur: () => dispatch(blurField(form, name)),
    onFocus: () => dispatch(focusField(form, name)),
  };
  // The caller's properties are spread first, so the binding made here wins over any of the same
  // name.
  return (
    <View>
      <Input {...props} input={input} meta={meta} form={form} />
    </View>
  );
};
