/**
 * Console lines of one module, in development builds that are started with EXPO_PUBLIC_DEBUG=1. Expo repeats them in
 * its terminal. Never hand it secrets or health data.
 */
export const debugLog = (namespace: string) => {
  const prefix = `Halvora:${namespace}`;
  return (...parts: unknown[]) => {
    if (__DEV__ && process.env.EXPO_PUBLIC_DEBUG) console.debug(prefix, ...parts);
  };
};
