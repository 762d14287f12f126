/*
 * Keeps an event stream open for each browser and writes to it the pushed messages that carry its
 * token.
 */
import { Hono } from 'hono';
import { streamSSE } from 'hono/streaming';
import type { Happenings } from '../happenings';
import type { Store } from '../state';

/** Carries push messages to browsers, as server events. The token is the address; nobody else knows it. */
export function pushService(store: Store) {
  const connections = new Set<(...pushed: Happenings['pushed']) => void>();
  store.happenings.on('pushed', (token, message) => {
    for (const deliver of connections) deliver(token, message);
  });

  return new Hono().get('/messages/:token', (c) =>
    streamSSE(c, async (stream) => {
      const deliver = (...[token, message]: Happenings['pushed']) => {
        if (token === c.req.param('token')) void stream.writeSSE({ data: JSON.stringify(message) });
      };
      // Added before 'listening' is sent, so a browser that has seen that event misses no later
      // push. Awaiting `closed` holds the stream open, since it ends when this callback returns.
      connections.add(deliver);
      const closed = new Promise<void>((resolve) => stream.onAbort(resolve));
      await stream.writeSSE({ event: 'listening', data: '' });
      await closed;
      connections.delete(deliver);
    }),
  );
}
