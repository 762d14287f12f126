import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

/** Null while nobody has found out yet. */
export type Reachability = boolean | null;

const reachabilityOf = (state: NetInfoState): Reachability => state.isInternetReachable;

/** Call before the first subscription: earlier ones would fall silent. */
export const configureReachability = (probeUrl: string): void =>
  NetInfo.configure({
    reachabilityUrl: probeUrl,
    reachabilityTest: async (response) => response.status === 200,
    reachabilityLongTimeout: 60_000,
    reachabilityShortTimeout: 5_000,
    reachabilityRequestTimeout: 15_000,
    useNativeReachability: false,
  });

/** Reports what is known now and every change; returns the function that ends it. */
export const subscribeReachability = (listener: (reachability: Reachability) => void): (() => void) =>
  NetInfo.addEventListener((state) => listener(reachabilityOf(state)));

export const fetchReachability = async (): Promise<Reachability> => reachabilityOf(await NetInfo.fetch());
