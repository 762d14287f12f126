// Reads the parameters out of a message's text, so that the compiler knows them per key.

/** One letter per open brace: m(essage) or c(hoice). Each closing brace drops the first. */
type Close<Text extends string, Open extends string> = Text extends `${string}}${infer Rest}`
  ? Open extends `${infer _}${infer Outer}`
    ? Close<Rest, Outer>
    : Open
  : Open;

/** A name as it is printed, `?NAME` where it only chooses, `!NAME` where its absence is a case. */
type Argument<Text extends string> = Text extends `${infer Name}, ${infer Format}`
  ? Format extends `select, undefined{${string}`
    ? `!${Name}`
    : Format extends `select,${string}` | `plural,${string}`
      ? `?${Name}`
      : Name
  : Text;

type Scan<Text extends string, Open extends string, Found> = Text extends `${infer Before}{${infer After}`
  ? Close<Before, Open> extends infer Now extends string
    ? Now extends `c${string}`
      ? Scan<After, `m${Now}`, Found>
      : After extends `${infer Inside}}${string}`
        ? Argument<Inside> extends infer Name extends string
          ? Scan<After, Name extends `?${string}` | `!${string}` ? `c${Now}` : `m${Now}`, Found | Name>
          : never
        : never
    : never
  : Found;

type Found<Text extends string> = Text extends string ? Scan<Text, 'm', never> : never;

type Printed<Name> = Name extends `?${string}` | `!${string}` ? never : Name;
type Choosing<Name> = Name extends `?${infer Bare}` | `!${infer Bare}` ? Bare : never;
type Absentable<Name> = Name extends `!${infer Bare}` ? Bare : never;

type Required<Name> = Exclude<Printed<Name>, Absentable<Name>> & string;
type Optional<Name> = Exclude<Choosing<Name>, Required<Name>> & string;

/** What a message must be given (it prints it) and may be given (it only chooses by it). */
export type ParametersOf<Text extends string, Value> = {
  [Name in Required<Found<Text>>]: Value;
} & {
  [Name in Optional<Found<Text>>]?: Value;
};
