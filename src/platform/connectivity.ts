import NetInfo, { NetInfoStateType } from '@react-native-community/netinfo';
import { withTimeLimit } from './withTimeLimit';

/** Null while nobody has found out yet. */
export type Reachability = boolean | null;

const PROBE_LIMIT = 15_000;
const WAIT_ONLINE = 60_000;
const WAIT_OFFLINE = 5_000;

const listeners = new Set<(reachability: Reachability) => void>();
/** Undefined until the phone has told of its network: what the last run knew of it still holds. */
let reachability: Reachability | undefined;
let address = '';
let timer: ReturnType<typeof setTimeout>;
/** Raised by every news of the network, which makes an answer that is still on its way worthless. */
let round = 0;

const tell = (news: Reachability): void => {
  if (news === reachability) return;
  reachability = news;
  for (const listener of [...listeners]) listener(news);
};

/** With the time in it, no kept answer can stand in. */
const isClubReached = (): Promise<boolean> =>
  withTimeLimit(PROBE_LIMIT, (signal) =>
    fetch(`${address}?_=${Date.now()}`, { method: 'HEAD', signal }),
  ).then(
    ({ status }) => status === 200,
    () => false,
  );

const probe = async (): Promise<void> => {
  const own = round;
  let isReachable = await isClubReached();
  // One miss is no loss: the phone may have slept meanwhile, and each loss has the screens read anew.
  if (!isReachable && reachability && own === round) isReachable = await isClubReached();
  if (own !== round) return;
  timer = setTimeout(probe, isReachable ? WAIT_ONLINE : WAIT_OFFLINE);
  tell(isReachable);
};

/**
 * Follows the phone's connection. Only the answer of the given address counts: Android takes a network for dead
 * when its maker can't be reached there, as through many a VPN or ad blocker.
 */
export const configureReachability = (probeUrl: string): void => {
  address = probeUrl;
  NetInfo.configure({ reachabilityShouldRun: () => false });
  NetInfo.addEventListener(({ type }) => {
    round += 1;
    clearTimeout(timer);
    if (type === NetInfoStateType.none) return tell(false);
    // Asked for the first time, Android doesn't know its own network yet.
    if (!reachability && type !== NetInfoStateType.unknown) tell(null);
    // The phone tells the same several times in a row, above all at the start.
    timer = setTimeout(probe);
  });
};

/** Reports what is known now, if anything, and every change; returns the function that ends it. */
export const subscribeReachability = (listener: (reachability: Reachability) => void): (() => void) => {
  listeners.add(listener);
  if (reachability !== undefined) listener(reachability);
  return () => void listeners.delete(listener);
};

export const fetchReachability = async (): Promise<Reachability> => reachability ?? null;
