/** What a message can print or choose by. Absent and null are different values. */
export type Value = string | number | boolean | null | undefined;
export type Values = Readonly<Record<string, Value>>;
/** A message that is one lone parameter gives that value itself, not its text. */
export type Message = (values: Values) => Value;

/**
 * The nearest plural around a piece of text, which `#` refers to. The offset is 0 where none is
 * written.
 */
interface Plural {
  name: string;
  offset: number;
}

/**
 * Without an offset the value is printed as it came, so '1.0' stays '1.0'. With one it must be
 * numeric: undefined and 'many' throw, while null counts as 0.
 */
function pluralNumber(value: Value, { name, offset }: Plural): Value {
  if (offset === 0) return value;
  if (Number.isNaN(Number(value))) {
    throw new Error(
      `Can't apply offset:${offset} to argument \`${name}\` with non-numerical value ${JSON.stringify(value)}.`,
    );
  }
  return Number(value) - offset;
}

/** English counts "1" as one, but "1.0" as other. */
function pluralCategory(value: Value): 'one' | 'other' {
  return Number(value) === 1 && !/\.\d/.test(String(value)) ? 'one' : 'other';
}

/**
 * A string is cut to its leading whole number, so '12abc' gives 12. The pattern puts a comma after
 * a digit that has whole groups of three behind it: 1234567 becomes 1,234,567.
 */
function comma(value: Value, subtract: number): string {
  const count = typeof value === 'number' ? value : Number.parseInt(String(value), 10);
  return String(count - subtract).replace(/\d(?=(\d{3})+(?!\d))/g, '$&,');
}

/**
 * Only a vowel before the final s drops the second s: OASIS gives OASIS', but Glass gives Glass's.
 */
function possessive(value: Value): string {
  const owner = String(value);
  return /[aeiou]s$/i.test(owner) ? `${owner}'` : `${owner}'s`;
}

/**
 * Every case is composed before one is chosen, so a count that can't be reduced fails the message
 * whichever case it would have taken.
 */
function compose(cases: ReadonlyMap<string, Message>, values: Values) {
  const composed = new Map<string, Value>();
  for (const [name, message] of cases) composed.set(name, message(values));
  // The names are tried in the order given, so an exact `=1` wins over `one`. If none is there,
  // `other` is used.
  return (...names: string[]) => composed.get(names.find((name) => composed.has(name)) ?? 'other');
}

/**
 * A recursive parser in which the nested calls share `position`: each method reads on from where
 * the last one stopped. One instance therefore serves one source, once.
 */
class Parser {
  private position = 0;

  constructor(private readonly source: string) {}

  /**
   * Stops in front of a closing brace and leaves it to the caller. `#` is special only inside a
   * plural; elsewhere it is ordinary text, as in "###kg". An empty case gives an empty string.
   */
  message(plural?: Plural): Message {
    const parts: Message[] = [];
    while (this.position < this.source.length && this.source[this.position] !== '}') {
      if (this.skip('{')) parts.push(this.argument(plural));
      else if (plural && this.skip('#')) parts.push((values) => pluralNumber(values[plural.name], plural));
      else {
        const text = this.take(plural ? /[^{}#]+/y : /[^{}]+/y);
        parts.push(() => text);
      }
    }
    const [only] = parts;
    // A single part hands its value on unchanged, so `{WEEK}` with 3 gives the number 3. Joined
    // parts become text, and a missing value is then printed as "undefined".
    if (only && parts.length === 1) return only;
    return (values) => parts.map((part) => String(part(values))).join('');
  }

  private argument(around?: Plural): Message {
    const name = this.take(/\w+/y);
    if (this.skip('}')) return (values) => values[name];
    this.expect(', ');
    const format = this.take(/\w+/y);
    switch (format) {
      case 'select': {
        // The surrounding plural is passed through, so `#` inside a select still prints the outer
        // count.
        const cases = this.cases(around);
        // Null and undefined become the case names `null` and `undefined`, which lets a text treat
        // them differently.
        return (values) => compose(cases, values)(String(values[name]));
      }
      case 'plural': {
        const plural = { name, offset: Number(this.option('offset')) };
        const cases = this.cases(plural);
        return (values) => {
          const value = values[name];
          const reduced = plural.offset ? Number(value) - plural.offset : value;
          // The exact case uses the full count and the category the reduced one. With an offset of
          // 1, a count of 2 tries `=2` first and then `one`.
          return compose(cases, values)(`=${value}`, pluralCategory(reduced));
        };
      }
      case 'comma': {
        const subtract = Number(this.option('subtract'));
        this.expect('}');
        return (values) => comma(values[name], subtract);
      }
      case 'possessive':
        this.expect('}');
        return (values) => possessive(values[name]);
      default:
        throw new Error(`Unknown format "${format}" in "${this.source}"`);
    }
  }

  private cases(plural?: Plural): Map<string, Message> {
    const cases = new Map<string, Message>();
    // The comma is optional because an offset is followed by a space alone.
    this.take(/,?\s*/y);
    while (!this.skip('}')) {
      // Throws when the text ends early, so an unclosed argument can't keep this loop running.
      const name = this.take(/=?\w+/y);
      this.expect('{');
      cases.set(name, this.message(plural));
      this.expect('}');
      this.take(/\s*/y);
    }
    return cases;
  }

  private option(name: string): string {
    // The group is optional, so the pattern also matches where the option isn't written; the
    // callers' `Number` then makes 0 of the empty result.
    return this.take(new RegExp(`(?:, ${name}:\\d+)?`, 'y')).replace(/\D/g, '');
  }

  private skip(text: string): boolean {
    if (!this.source.startsWith(text, this.position)) return false;
    this.position += text.length;
    return true;
  }

  private expect(text: string): void {
    if (!this.skip(text)) throw new Error(`"${text}" expected at ${this.position} in "${this.source}"`);
  }

  private take(pattern: RegExp): string {
    // The patterns must be sticky: `exec` then matches exactly at this position, whereas without
    // the flag it would ignore `lastIndex` and search from the start.
    pattern.lastIndex = this.position;
    const match = pattern.exec(this.source);
    if (!match) throw new Error(`Unexpected text at ${this.position} in "${this.source}"`);
    this.position = pattern.lastIndex;
    return match[0];
  }
}

/** Turns a text in ICU notation into a function of its parameters. */
export function prepareMessage(source: string): Message {
  // Faults in the notation throw here. The function returned keeps no state between calls, so it
  // can be stored and used again with other values.
  return new Parser(source).message();
}
