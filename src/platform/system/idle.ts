type Host = { requestIdleCallback?: (callback: () => void) => void };

/** Safari tells of no idle time. */
const PAUSE = 500;

export const untilIdle = () =>
  new Promise<void>((resolve) => {
    const host = globalThis as Host;
    if (host.requestIdleCallback) host.requestIdleCallback(() => resolve());
    else setTimeout(resolve, PAUSE);
  });
