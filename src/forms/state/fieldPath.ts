// A field's name is its path in the form's values: "email", "billingAddress.zip", "items[0].text".

type Key = string | number;
type Container = Record<Key, unknown>;

/**
 * Digits in brackets become number keys and everything else stays a string: "items[0].text" gives
 * "items", 0, "text", while "a.3" gives "a", "3".
 */
const keysOf = (path: string): Key[] =>
  [...path.matchAll(/\[(\d+)\]|[^.[\]]+/g)].map(([text, index]) => (index ? Number(index) : text));

const isContainer = (value: unknown): value is Container => typeof value === 'object' && value !== null;

const copyOf = (container: unknown, firstKey: Key): Container => {
  if (Array.isArray(container)) return [...container] as unknown as Container;
  if (isContainer(container)) return { ...container };
  // Where nothing stands yet, or a plain value is in the way, the next key decides the new
  // container: 0 makes a list, "3" an object.
  return (typeof firstKey === 'number' ? [] : {}) as Container;
};

/** Gives the first missing step on the way when the path doesn't lead to the end. */
export const getIn = (values: unknown, path: string): unknown =>
  keysOf(path).reduce<unknown>(
    (value, key) => (value === null || value === undefined ? value : (value as Container)[key]),
    values,
  );

const set = (container: unknown, [key, ...rest]: Key[], value: unknown): unknown => {
  if (key === undefined) return value;
  const copy = copyOf(container, key);
  copy[key] = set(copy[key], rest, value);
  return copy;
};

export const setIn = <T extends object>(values: T, path: string, value: unknown): T =>
  set(values, keysOf(path), value) as T;

const remove = (container: unknown, [key, ...rest]: Key[]): unknown => {
  // A path that leads nowhere ends here with the container as it is, so removing never creates
  // sections on the way.
  if (key === undefined || !isContainer(container) || !(key in container)) return container;
  const copy = copyOf(container, key);
  // Only the last key is deleted: a section that loses its last field stays as an empty object,
  // and the later items of a list keep their indexes.
  if (rest.length) copy[key] = remove(copy[key], rest);
  else delete copy[key];
  return copy;
};

export const removeIn = <T extends object>(values: T, path: string): T => remove(values, keysOf(path)) as T;
