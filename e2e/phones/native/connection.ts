import type { Device, Fake } from '../phone/device';

export const connectionOf = ({ isOnline }: Device) => ({
  type: isOnline ? 'wifi' : 'none',
  isConnected: isOnline,
  details: {},
});

export default ((host) => ({
  modules: { RNCNetInfo: { getCurrentState: async () => connectionOf(host) } },
})) satisfies Fake;
