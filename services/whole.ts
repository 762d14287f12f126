/** The fields that the app names in a record, every one of them present. */
export type Whole<AppRecord> = Required<{
  [Field in keyof AppRecord as string extends Field
    ? never
    : Field extends `_${string}`
      ? never
      : Field]: AppRecord[Field];
}>;
