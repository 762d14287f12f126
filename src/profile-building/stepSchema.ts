import type { FormValues } from '@/forms/rules/types';
import type { Schema } from '@/forms/stepper/schema';
import type { GetMessage, MessageKey } from '@/messages/catalogue';

export type Lookup = GetMessage | undefined;
type Params = Record<string, string>;

export type StepRule<Values> = readonly [
  passes: (values: Values) => unknown,
  key: MessageKey,
  params?: Params,
];

export const getValidationMessage = (lookup: Lookup, key: MessageKey, params?: Params): string =>
  lookup?.(key, params) ?? key;

/** A field's first failing rule gives its message. */
export const stepSchema =
  <Values extends FormValues>(
    lookup: Lookup,
    fields: { [Field in keyof Values]?: StepRule<Values>[] },
  ): Schema<Values> =>
  (values) =>
    Object.fromEntries(
      Object.entries<StepRule<Values>[] | undefined>(fields).flatMap(([field, rules]) => {
        const failing = rules?.find(([passes]) => !passes(values));
        return failing ? [[field, getValidationMessage(lookup, failing[1], failing[2])]] : [];
      }),
    );
