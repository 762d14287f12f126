/** A timer this late has stood still. */
const SLEEP = 5_000;

/**
 * Gives up on a wait, but not because the member was in another app: timers and connections stand still
 * meanwhile, and at the return the wait begins anew. Gives the function that ends it.
 */
export const awakeTimeout = (giveUp: () => void, limit: number): (() => void) => {
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    const due = Date.now() + limit;
    timer = setTimeout(() => (Date.now() > due + SLEEP ? wait() : giveUp()), limit);
  };
  wait();
  return () => clearTimeout(timer);
};
