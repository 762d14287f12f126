import type { Device, Fake } from '../phone/device';

/** Android adds what it thinks of the network, and this one it never finds good, as with many a VPN or ad blocker. */
export const connectionOf = ({ isOnline, model }: Device) => ({
  type: isOnline ? 'wifi' : 'none',
  isConnected: isOnline,
  ...(model.platform === 'android' && { isInternetReachable: false }),
  details: {},
});

/** Asked at once, Android doesn't know yet. */
export default ((host) => ({
  modules: {
    RNCNetInfo: {
      getCurrentState: async () => {
        const state = connectionOf(host);
        if (host.model.platform === 'ios') return state;
        host.clock.after(50, () => host.emit('netInfo.networkStatusDidChange', connectionOf(host)));
        return { ...state, type: 'unknown', isConnected: false };
      },
    },
  },
})) satisfies Fake;
