type Stop = { take: () => void };

let stops: readonly Stop[] = [];
const listeners = new Set<() => void>();

const setStops = (next: readonly Stop[]) => {
  stops = next;
  for (const listener of [...listeners]) listener();
};

/**
 * For what lies open over a screen in a browser: its back button does this first. Answers with the function
 * that ends it.
 */
export const addBackStop = (take: () => void): (() => void) => {
  const stop = { take };
  setStops([...stops, stop]);
  return () => setStops(stops.filter((other) => other !== stop));
};

/** The one that was opened last comes last. */
export const getBackStops = (): readonly Stop[] => stops;

export const watchBackStops = (listener: () => void): (() => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
