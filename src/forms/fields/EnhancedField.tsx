/*
 * Connects any input component to a value in the form state and keeps the field registered while
 * it is mounted. Reading goes from the store through format to the component; writing goes from
 * the component through normalize and onChange to the store. Touched, active and validation state
 * travel along as meta. The names of form and section come from the context, so it must be
 * rendered inside a form.
 */
import { type ComponentType, useEffect, useState } from 'react';
import { View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { debugLog } from '@/platform/reporting/debugLog';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { FieldInput, FieldMeta, FieldProps } from '@/ui/inputs/fieldProps';
import { useFieldName, useFormName } from '../state/FormContext';
import { formValueSelector } from '../state/formSelectors';
import { blurField, changeField, focusField, registerField, unregisterField } from '../state/formState';
import { makeGetCustomValidationMeta } from '../state/validationSelectors';

const log = debugLog('EnhancedField');

/** What the input component shows and enters. */
type ValueOf<Props> = Props extends { input: { value: infer Value } } ? Value : unknown;

/**
 * The value type is inferred from the component: for one whose input value is a string, onChange,
 * format and normalize all deal in strings.
 */
type EnhancedFieldProps<Props extends object> = {
  name: string;
  /** Fixed once the field is on screen: another component would lose what is being typed. */
  component: ComponentType<Props>;
  /** Told the new value before it is stored. */
  onChange?: (value: ValueOf<Props>) => void;
  /** Stored value to shown value. */
  format?: (value: ValueOf<Props>) => ValueOf<Props>;
  /** Entered value to stored value. */
  normalize?: (value: ValueOf<Props>) => ValueOf<Props>;
} & Omit<Props, keyof FieldProps | 'onChange'>;

/**
 * A changed form or name runs the cleanup with the old pair first, then registers the new one, so
 * no stale registration remains.
 */
const useRegisteredField = (form: string, name: string) => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(registerField(form, name));
    return () => {
      dispatch(unregisterField(form, name));
    };
  }, [dispatch, form, name]);
};

const useFieldMeta = (form: string, name: string): FieldMeta => {
  // Each field keeps a selector of its own for as long as it is mounted.
  const [getMeta] = useState(makeGetCustomValidationMeta);
  return useAppSelector((state) => {
    const entry = state.form[form];
    // This object is new on every run, hence the shallow comparison: the field renders again only
    // when one of its entries differs. Before the form has an entry, touched and active are false.
    return {
      touched: Boolean(entry?.touched[name]),
      active: entry?.active === name,
      ...getMeta(state.enhancedForm.validation, { form, input: { name } }).meta,
    };
  }, shallowEqual);
};

export const EnhancedField = <Props extends object>({
  name: nameInSection,
  component,
  onChange,
  format,
  normalize,
  ...props
}: EnhancedFieldProps<Props>) => {
  type Value = ValueOf<Props>;
  // useState calls a function it is given, so the component is returned from one instead of being
  // passed directly. The cast states that it accepts the binding, which the generic Props can't
  // express.
  const [Input] = useState(() => component as unknown as ComponentType<FieldProps<Value>>);
  // A later component is only logged; the first one stays in use.
  useEffect(() => {
    if (component !== Input) {
      log('Ignored change of "component" prop. Prop cannot be changed after mount.');
    }
  }, [component, Input]);

  const dispatch = useAppDispatch();
  const form = useFormName();
  const name = useFieldName(nameInSection);
  useRegisteredField(form, name);
  const meta = useFieldMeta(form, name);
  // Null and undefined turn into '', while 0 and false stay. A format function must therefore cope
  // with ''.
  const value = (useAppSelector(formValueSelector(form, name)) ?? '') as Value;

  const input: FieldInput<Value> = {
    name,
    value: format ? format(value) : value,
    // Normalizing comes first, so the listener and the store receive the same value. The listener
    // runs before the dispatch and still finds the old value in the store.
    onChange: (entered) => {
      const next = normalize ? normalize(entered) : entered;
      onChange?.(next);
      dispatch(changeField(form, name, next));
    },
    onBlur: () => dispatch(blurField(form, name)),
    onFocus: () => dispatch(focusField(form, name)),
  };
  // input, meta and form follow the spread, so they override properties of the same name.
  return (
    <View>
      <Input {...props} input={input} meta={meta} form={form} />
    </View>
  );
};
