/** Calls back for every failed promise that nobody handles. */
export const onUnhandledRejection = (listener: (event: { reason: unknown }) => void): void =>
  window.addEventListener('unhandledrejection', ({ reason }) => listener({ reason }));
