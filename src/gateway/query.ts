const pairs = (key: string, value: unknown): string[] => {
  if (value === undefined) return [];
  if (value === null) return [`${encodeURIComponent(key)}=`];
  if (Array.isArray(value)) return value.flatMap((item) => pairs(key, item));
  if (value instanceof Date) return pairs(key, value.toISOString());
  if (typeof value === 'object') {
    return Object.entries(value).flatMap(([inner, nested]) => pairs(`${key}[${inner}]`, nested));
  }
  return [`${encodeURIComponent(key)}=${encodeURIComponent(String(value))}`];
};

/** Lists repeat their key, null gives an empty value, what is absent is left out. */
export const paramsSerializer = (params: unknown): string =>
  params && typeof params === 'object'
    ? Object.entries(params)
        .flatMap(([key, value]) => pairs(key, value))
        .join('&')
    : '';
