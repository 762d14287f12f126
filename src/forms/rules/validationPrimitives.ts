const lengthOf = (value: unknown) => (value ? String(value).length : 0);

export const validationPrimitives = {
  /** 0 is an answer, too; blanks are none. */
  required: (value: unknown) =>
    typeof value === 'string' ? value.trim() !== '' : Boolean(value) || value === 0,
  bool: (value: unknown) => value === '1',
  equals: (a: unknown, b: unknown) => a === b,
  /** An empty value fails as well. */
  maxLength: (value: unknown, length: number) => lengthOf(value) > 0 && lengthOf(value) <= length,
  minLength: (value: unknown, length: number) => lengthOf(value) > 0 && lengthOf(value) >= length,
  minWords: (value: unknown, count: number) =>
    Boolean(value) && (String(value).match(/\w+/g) ?? []).length >= count,
  other: (value: unknown) => Boolean(value),
};
