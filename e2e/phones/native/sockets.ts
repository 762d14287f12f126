import { hubMemberOf, joinHub } from '../../../services/activity/imports/hub';
import type { Fake } from '../phone/device';

const LATENCY = 30;

type Options = { headers?: Record<string, string> };

/** The club has no port here, so React Native's sockets are joined straight to its import hub. */
export default ((host) => {
  const { store } = host.club;
  const hubs = new Map<number, ReturnType<typeof joinHub>>();
  const later = (run: () => unknown) => void host.clock.after(LATENCY, run);

  const close = (id: number, code: number) =>
    later(() => {
      hubs.get(id)?.leave();
      if (hubs.delete(id)) host.emit('websocketClosed', { id, code, reason: '' });
    });

  async function connect(url: string, { headers }: Options, id: number) {
    const memberId = host.isOnline && (await hubMemberOf(store, url, headers?.Authorization));
    if (!memberId) return host.emit('websocketFailed', { id, message: 'Connection refused' });
    const send = (data: string) => later(() => host.emit('websocketMessage', { id, type: 'text', data }));
    hubs.set(id, joinHub(store, memberId, { send, close: () => close(id, 1006) }));
    host.emit('websocketOpen', { id, protocol: '' });
  }

  return {
    modules: {
      WebSocketModule: {
        connect: (url: string, _protocols: unknown, options: Options, id: number) =>
          later(() => connect(url, options, id)),
        send: (text: string, id: number) => later(() => hubs.get(id)?.receive(text)),
        close: (code: number, _reason: string, id: number) => close(id, code),
      },
    },
  };
}) satisfies Fake;
