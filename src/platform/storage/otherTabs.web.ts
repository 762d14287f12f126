const LOCK = 'halvora.member';

let giveBack: (() => void) | undefined;

/** The browser's tabs share one storage. It takes the lock back itself from a tab that closes. */
export const setInUse = (isInUse: boolean): void => {
  if (isInUse === Boolean(giveBack)) return;
  giveBack?.();
  giveBack = undefined;
  if (!isInUse) return;
  const end = new Promise<void>((resolve) => {
    giveBack = resolve;
  });
  // Missing on pages that came without encryption.
  navigator.locks?.request(LOCK, { mode: 'shared' }, () => end).catch(() => {});
};

/** Whether a member is signed in in another tab. Only for a tab in which nobody is. */
export const isInUseElsewhere = async (): Promise<boolean> => {
  const locks = await navigator.locks?.query();
  return locks?.held?.some(({ name }) => name === LOCK) ?? false;
};
