import { memberOfToken } from '../../identity/tokens';
import type { Store } from '../../state';
import { finishImport } from './importing';
import { type ActivityImport, ImportStatus } from './seed';

const HUB_PATH = '/activity/api/hub/activity-import';

/** SignalR's JSON protocol: every message ends with this character, and all but the handshake have a type. */
const END = '\u001e';
const [INVOCATION, COMPLETION, PING, CLOSE] = [1, 3, 6, 7];

type Message = { type?: number; invocationId?: string; target?: string; arguments?: unknown[] };

/** A real socket, or that of a make-believe phone. */
type HubSocket = { send(text: string): void; close(): void };

/** Who may open a socket at this address. A browser can't set a header on one, so its token is in the query. */
export function hubMemberOf(store: Store, address: string, authorization: string | undefined) {
  const { pathname, searchParams } = new URL(address, 'http://club');
  const token = authorization?.replace(/^Bearer /, '') ?? searchParams.get('access_token');
  return memberOfToken(store, pathname === HUB_PATH ? token : undefined);
}

/** One connection to the hub that tells how imports end. */
export function joinHub(store: Store, memberId: string, socket: HubSocket) {
  const registered = new Set<string>();
  const send = (message: object) => socket.send(JSON.stringify(message) + END);
  const call = (target: string, ...args: unknown[]) => send({ type: INVOCATION, target, arguments: args });

  const notify = ({ id, error }: ActivityImport) => {
    if (registered.delete(id)) call('notify', id, !error, error ?? null);
  };
  const drop = () => socket.close();
  store.happenings.on('importFinished', notify).on('hubDropped', drop);

  function register({ invocationId, target, arguments: [id] = [] }: Message) {
    const found = store.state.activity.imports.find((each) => each.id === id && each.profileId === memberId);
    if (target !== 'Register' || !found)
      return send({ type: COMPLETION, invocationId, error: 'No such import' });
    const isWaiting = found.status === ImportStatus.WAITING;
    if (isWaiting) registered.add(found.id);
    call('OnRegistered', id, isWaiting, { status: found.status, error: found.error });
    send({ type: COMPLETION, invocationId });
    finishImport(store, found);
  }

  function take(message: Message) {
    if (message.type === undefined) send({});
    else if (message.type === INVOCATION) register(message);
    else if (message.type === PING) send({ type: PING });
    else if (message.type === CLOSE) socket.close();
  }

  return {
    receive(text: string) {
      try {
        for (const part of text.split(END).slice(0, -1)) take(JSON.parse(part));
      } catch {
        socket.close();
      }
    },
    leave: () => void store.happenings.off('importFinished', notify).off('hubDropped', drop),
  };
}
