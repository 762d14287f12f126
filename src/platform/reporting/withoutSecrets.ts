const SECRET_NAMES =
  /token|password|secret|authorization|cookie|email|phone|birth|weight|height|bmi|health|medical|pregnan|mood/i;
const SECRET_TEXTS = [
  // Signed tokens and whatever follows a "Bearer".
  /eyJ[\w-]+\.[\w-]+\.[\w-]*/g,
  /(?<=Bearer )\S+/gi,
  /(?<=(?:token|password)=)[^&\s"]+/gi,
  /[\w.+-]+@[\w-]+(?:\.[\w-]+)+/g,
  // The query of an address: what the member searched for.
  /(?<=https?:\/\/[^\s?#"]*\?)[^\s#"]+/gi,
  // What a weigh-in has brought.
  /(?<=\/(?:weigh-in|personalized-support)-responses\/)[\w-]+/g,
  // A screen or page that only some members are led to.
  /pregnan[\w-]*/gi,
  // A browser's own breadcrumbs name what was pressed by what a screen reader says of it.
  /(?<=\[aria-label=")[^"]+/g,
];
const DEEPEST = 12;

const clean = (value: unknown, depth: number): unknown => {
  if (typeof value === 'string') {
    return SECRET_TEXTS.reduce((text, secret) => text.replace(secret, '[removed]'), value);
  }
  if (typeof value !== 'object' || value === null) return value;
  // A failed request's error carries the service's answer.
  if (value instanceof Error) return clean(String(value), depth);
  if (depth === DEEPEST) return '[too deep]';
  if (Array.isArray(value)) return value.map((entry) => clean(entry, depth + 1));
  return Object.fromEntries(
    Object.entries(value).map(([name, entry]) => [
      name,
      SECRET_NAMES.test(name) ? '[removed]' : clean(entry, depth + 1),
    ]),
  );
};

/** A copy for the crash reporter: no tokens, passwords, addresses or health data. */
export const withoutSecrets = <T>(record: T): T => clean(record, 0) as T;
