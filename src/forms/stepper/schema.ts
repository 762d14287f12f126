import type { FormValues } from '../rules/types';

export type SchemaErrors = Record<string, string | undefined>;

/** Gives the text to show for each field whose value won't do. */
export type Schema<Values = FormValues> = (values: Values) => SchemaErrors;

type SchemaRule<Values> = readonly [
  test: (value: Values[keyof Values], values: Values) => unknown,
  message: string,
];

/** A field's rules run in order; the first whose test is falsy gives its message. */
export const createSchema =
  <Values extends FormValues>(
    fields: {
      [Field in keyof Values & string]?: readonly SchemaRule<Values>[];
    },
  ): Schema<Values> =>
  (values) => {
    const errors: SchemaErrors = {};
    for (const [field, rules] of Object.entries<readonly SchemaRule<Values>[] | undefined>(fields)) {
      const failing = rules?.find(([test]) => !test(values[field] as Values[keyof Values], values));
      if (failing) errors[field] = failing[1];
    }
    return errors;
  };
