/**
 * Tells an answer about a date that has been overtaken, by the answer to a newer request or by the member's
 * own change, from one that is news: a late answer must not bring back what was removed, nor hide what was
 * added. `changesMeanwhile` does so for other records; here a failure tells something, too, such as a 404.
 */
const createFreshness = () => {
  let latest = 0;
  const shown = new Map<string, number>();
  return {
    /** The member's own change is newer than every request that is still under way. */
    overtake: (date: string) => {
      latest += 1;
      shown.set(date, latest);
    },
    /** Begins a request; the result says once its answer is there whether that is news. */
    begin: (date: string) => {
      latest += 1;
      const version = latest;
      return () => {
        const isNews = version > (shown.get(date) ?? 0);
        if (isNews) shown.set(date, version);
        return isNews;
      };
    },
  };
};

export const dayFreshness = createFreshness();
export const totalsFreshness = createFreshness();
