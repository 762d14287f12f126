/**
 * Tells an answer about a date that has been overtaken, by a newer request or by the member's own change,
 * from the newest one: a late answer must not bring back what was removed, nor hide what was added.
 */
export const createFreshness = () => {
  const versions = new Map<string, number>();
  const overtake = (date: string) => {
    const version = (versions.get(date) ?? 0) + 1;
    versions.set(date, version);
    return version;
  };
  return {
    overtake,
    /** Begins a request; the result says later whether its answer is still the newest. */
    begin: (date: string) => {
      const version = overtake(date);
      return () => versions.get(date) === version;
    },
  };
};

export const dayFreshness = createFreshness();
export const totalsFreshness = createFreshness();
