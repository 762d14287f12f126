// What answers are described with: `import * as s from './schema'`. Name only the fields that the app reads.
import * as v from 'valibot';
import { gapsOf, noteGaps, noteOddField } from './checkAnswer';

export type Schema<Output = unknown> = v.GenericSchema<unknown, Output>;
export type Infer<S extends Schema> = v.InferOutput<S>;
type Fields = Record<string, Schema>;

const DECIMAL = /^[+-]?\d+(\.\d+)?$/;
const asNumber = (value: unknown) =>
  typeof value === 'string' && DECIMAL.test(value) ? Number(value) : value;
const asText = (value: unknown) => (typeof value === 'number' ? String(value) : value);

/** A number that comes as text, or a text as number, is the same value written otherwise. */
export const text: Schema<string> = v.pipe(v.unknown(), v.transform(asText), v.string());
export const number: Schema<number> = v.pipe(v.unknown(), v.transform(asNumber), v.number());
export const flag = v.boolean();
export const textOrNumber = v.union([v.string(), v.number()]);
/** Used as it comes: services differ. */
export const id = textOrNumber;
/** For what is only carried, never read. */
export const anything = v.unknown();

export const oneOf = <const Value extends string | number>(...values: Value[]): Schema<Value> =>
  v.pipe(
    v.unknown(),
    v.transform((value) => values.find((known) => known === asText(value) || known === asNumber(value))),
    v.picklist(values),
  );
export const either = <Options extends [Schema, Schema, ...Schema[]]>(...options: Options) =>
  v.union(options);
export const dictionary = <S extends Schema>(value: S) => v.record(v.string(), value);

/** Absent stays absent and null stays null. */
export const nullish = <S extends Schema>(schema: S) => v.nullish(schema);
/** Absent reads as null. */
export const orNull = <T>(schema: Schema<T>) => v.nullish(schema, null) as Schema<T | null>;

/** Absent or null reads as the fallback. */
export const orElse = <T>(schema: Schema<T>, fallback: NoInfer<T>) =>
  map(orNull(schema), (value) => value ?? fallback);

type Weighed = Schema & { counts?: true; wrapped?: Weighed };
/**
 * For a field that a sum, a standing, privacy or safety rests on: it may be absent, but if it can't be read, neither
 * can its record.
 */
export const vital = <T>(schema: Schema<T>): Schema<T> => ({ ...schema, counts: true }) as Schema<T>;
const isVital = ({ counts, wrapped }: Weighed): boolean => counts || (wrapped ? isVital(wrapped) : false);

/** Reshapes what has passed the check. */
export const map = <T, U>(schema: Schema<T>, change: (value: T) => U): Schema<U> =>
  v.pipe(schema, v.transform(change));

const maybe = <S extends Schema>(schema: S) =>
  v.optional(map(v.nullable(schema), (value) => value ?? undefined));

type Maybe<F extends Fields> = { [Name in keyof F]: Schema<Infer<F[Name]> | undefined> };
type Flat<T> = { [Name in keyof T]: T[Name] } & {};
type Shape<F extends Fields> = Flat<
  { [Name in keyof F as undefined extends Infer<F[Name]> ? never : Name]: Infer<F[Name]> } & {
    [Name in keyof F as undefined extends Infer<F[Name]> ? Name : never]?: Infer<F[Name]>;
  }
>;
type RecordSchema<F extends Fields> = Schema<Shape<F>> & { entries: F };

/** Reads a field that can't be read as an absent one, and notes its name. */
const forgiving = (name: string, schema: Schema) => {
  const read = v.transform((value: unknown) => {
    const result = v.safeParse(schema, value, { abortEarly: true });
    if (result.success) return result.output;
    noteOddField(name, result.issues);
    return v.parse(schema, undefined);
  });
  return v.optional(v.pipe(v.unknown(), read), (schema as { default?: unknown }).default);
};

const mayBeAbsent = ({ type }: Schema) => type === 'optional' || type === 'nullish';

/**
 * The `optional` fields may be absent or null, and both read as undefined. So does one that can't be read, unless it
 * is `vital` or a `list`. Fields that aren't named are kept, but the type doesn't know them. To extend a record:
 * `record({ ...other.entries, more })`.
 */
export const record = <Required extends Fields, Optional extends Fields = Record<never, never>>(
  required: Required,
  optional?: Optional,
) => {
  const maybes = Object.entries(optional ?? {}).map(([name, schema]) => [name, maybe(schema)] as const);
  const fields = Object.entries({ ...Object.fromEntries(maybes), ...required }).map(([name, schema]) => [
    name,
    mayBeAbsent(schema) && !isVital(schema) ? forgiving(name, schema) : schema,
  ]);
  const schema: Schema = v.looseObject(Object.fromEntries(fields));
  return schema as RecordSchema<Required & Maybe<Optional>>;
};

/** One odd row fails the whole list, and the record that holds it: for every list that a member's sums rest on. */
export const list = <T>(row: Schema<T>): Schema<T[]> => vital(v.array(row));

/** One record that comes as a list. */
export const first = <T>(row: Schema<T>) => map(v.tuple([row]), ([only]) => only);

/** Odd rows are left out and reported. Several rows of which none can be read are no empty feed, but a failure. */
export const feed = <T>(row: Schema<T>): Schema<T[]> => {
  const sifted = map(v.array(anything), (rows) => {
    const results = rows.map((each) => v.safeParse(row, each, { abortEarly: true }));
    const kept = results.flatMap((result) => (result.success ? [result.output] : []));
    return noteGaps(kept, results);
  });
  return v.pipe(
    sifted,
    v.check((rows) => rows.length > 0 || gapsOf(rows).length < 2),
  );
};

/** The usual answer: `{ data }`. */
export const wrapped = <T>(data: Schema<T>): Schema<{ data: T }> => v.looseObject({ data });

/** An answer that comes without `data`, read as if it had it. */
export const bare = <T>(data: Schema<T>) => map(data, (value) => ({ data: value }));

const pagination = record({}, { limit: number, offset: number, total: number });

/** A page of a `list` or `feed`, with whatever optional fields stand beside it. */
export const page = <T, Optional extends Fields = Record<never, never>>(
  rows: Schema<T[]>,
  beside?: Optional,
) => record({ data: rows }, { pagination, ...(beside as Optional) });

/** The body may be empty as well. */
export const orEmpty = <T>(schema: Schema<T>): Schema<T | undefined> =>
  v.pipe(
    anything,
    v.transform((body) => body || undefined),
    v.optional(schema),
  );
