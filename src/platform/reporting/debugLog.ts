/** Console lines of one module, in development builds only. Never hand it secrets or health data. */
export const debugLog = (namespace: string) => {
  const prefix = `Halvora:${namespace}`;
  return (...parts: unknown[]) => {
    if (__DEV__ && process.env.NODE_ENV !== 'test') console.debug(prefix, ...parts);
  };
};
