import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { WebSocketServer } from 'ws';
import type { Store } from '../../state';
import { hubMemberOf, joinHub } from './hub';

/** For a server's "upgrade" event. */
export function serveHub(store: Store) {
  const sockets = new WebSocketServer({ noServer: true });

  async function admit(request: IncomingMessage, stream: Duplex, head: Buffer) {
    stream.on('error', () => stream.destroy());
    const memberId = await hubMemberOf(store, request.url ?? '', request.headers.authorization);
    if (!memberId) return void stream.end('HTTP/1.1 401 Unauthorized\r\n\r\n');
    sockets.handleUpgrade(request, stream, head, (socket) => {
      const { receive, leave } = joinHub(store, memberId, {
        send: (text) => socket.send(text),
        close: () => socket.terminate(),
      });
      socket
        .on('message', (data) => receive(String(data)))
        .on('close', leave)
        .on('error', leave);
    });
  }

  return (request: IncomingMessage, stream: Duplex, head: Buffer) => {
    admit(request, stream, head).catch(() => stream.destroy());
  };
}
