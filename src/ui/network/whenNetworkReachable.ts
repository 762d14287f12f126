// Nothing calls this: `useLoad` waits for the connection by itself.
import { fetchReachability } from '@/platform/connectivity';
import { captureErrorReport } from '@/platform/reporting/crashReporter';

const POLL_WAIT = 3000;

/**
 * Runs a screen's first load now, or once the internet is reachable again. While offline the promise
 * settles with the first look at the network, not with the load.
 */
export const whenNetworkReachable = <Result>(
  isConnected: boolean,
  action: () => Result,
): Result | Promise<void> => {
  if (isConnected) return action();

  const runLate = async () => {
    try {
      await action();
    } catch (errorObject) {
      captureErrorReport({ errorMessage: 'error loading after reconnecting', errorObject });
    }
  };
  const poll = async () => {
    const isReachable = await fetchReachability().catch(() => false);
    if (isReachable) void runLate();
    else setTimeout(poll, POLL_WAIT);
  };
  return poll();
};
