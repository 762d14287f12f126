type Tracker = {
  allRejections: boolean;
  onUnhandled: (id: number, reason: unknown) => void;
  onHandled: (id: number) => void;
};
type Hermes = { enablePromiseRejectionTracker?: (options: Tracker) => void };

/** Calls back for every failed promise that nobody handles. */
export const onUnhandledRejection = (listener: (event: { reason: unknown }) => void): void => {
  const { HermesInternal: hermes } = globalThis as { HermesInternal?: Hermes };
  hermes?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id, reason) => listener({ reason }),
    onHandled: () => undefined,
  });
};
