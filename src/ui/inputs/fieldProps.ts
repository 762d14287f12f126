/** A text, or a message key that becomes one only when shown. Parameters may be worked out then, too. */
type MessageRecord = {
  locale: string;
  params?: Record<string, string | number | (() => string | number)>;
};
export type FieldMessage = string | MessageRecord;

/** What a failing rule, or a service, leaves at a field. Without a message nothing is shown there. */
export type FieldError = { message?: FieldMessage; code?: string };

/** The binding of a field: the form keeps the value, the input shows and changes it. */
export type FieldInput<Value = unknown> = {
  name: string;
  value: Value;
  onChange: (value: Value) => void;
  onBlur: () => void;
  onFocus: () => void;
};

/** A field is valid or invalid only once it has been tested. */
export type FieldMeta = {
  touched: boolean;
  active: boolean;
  validated: boolean;
  invalid: boolean;
  valid: boolean;
  error: FieldError | null;
};

/** What an input component gets from the form layer, besides its own properties. */
export type FieldProps<Value = unknown> = { input: FieldInput<Value>; meta: FieldMeta; form: string };
