/** After this long an answer may never come: requests have no time-out of their own. */
export const PATIENCE = 10_000;

export const doneOrOverdue = (work: Promise<unknown>, limit = PATIENCE) =>
  new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, limit);
    const end = () => {
      clearTimeout(timer);
      resolve();
    };
    work.then(end, end);
  });
