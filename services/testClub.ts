import { createApp } from './app';
import { seedPassword } from './club/signIns';
import { openStore, type Store } from './state';

type Answer = {
  status: number;
  // biome-ignore lint/suspicious/noExplicitAny: tests read answers of every shape
  body: any;
  headers: Headers;
};

/** The services in this process, without a port, and a member's requests to them. */
export function openClub(store: Store = openStore()) {
  const app = createApp(store);

  async function send(method: string, path: string, body?: unknown, headers: Record<string, string> = {}) {
    const response = await app.request(path, {
      method,
      headers: { ...(body === undefined ? {} : { 'Content-Type': 'application/json' }), ...headers },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    const text = await response.text();
    const isJson = response.headers.get('content-type')?.includes('json');
    return {
      status: response.status,
      body: isJson && text ? JSON.parse(text) : text,
      headers: response.headers,
    } satisfies Answer;
  }

  async function token(fields: Record<string, string>) {
    const response = await app.request('/identity/connect/token', {
      method: 'POST',
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
      body: new URLSearchParams({ client_id: 'halvora-app', ...fields }).toString(),
    });
    return { status: response.status, body: await response.json() };
  }

  async function signIn(username: string, password = seedPassword) {
    const { body } = await token({ grant_type: 'password', username, password });
    const authorization = { Authorization: `Bearer ${body.access_token}` };
    return {
      tokens: body as { access_token: string; refresh_token: string },
      send: (method: string, path: string, data?: unknown, headers?: Record<string, string>) =>
        send(method, path, data, { ...authorization, ...headers }),
    };
  }

  return { store, send, token, signIn };
}
