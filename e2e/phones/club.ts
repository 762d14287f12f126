import { createApp } from '../../services/app';
import type { Fault, LoggedRequest } from '../../services/control';
import { openStore } from '../../services/state';

export type Club = ReturnType<typeof openClub>;

/** The stand-in services with new data, in this process. */
export function openClub() {
  const store = openStore();
  const app = createApp(store);
  let held: { path: string; waiting: (() => void)[] }[] = [];

  const control = async (method: string, path: string, body?: unknown): Promise<unknown> => {
    const response = await app.request(`/control/${path}`, {
      method,
      headers: { 'Content-Type': 'application/json' },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    const text = await response.text();
    if (!response.ok) throw new Error(`${method} /control/${path}: ${response.status} ${text}`);
    return text ? JSON.parse(text).data : undefined;
  };

  return {
    store,
    control,
    answer: async (request: Request) => app.request(request),
    /** For a slow answer see `hold`: the services' own delays take real time. */
    fail: (...faults: Omit<Fault, 'delayMs' | 'hang'>[]) => control('POST', 'faults', faults),
    /** Requests whose address holds `path` wait until `heal`. */
    hold: (path: string) => void held.push({ path, waiting: [] }),
    heal: async () => {
      await control('DELETE', 'faults');
      for (const send of held.flatMap(({ waiting }) => waiting)) send();
      held = [];
    },
    whenNotHeld: (url: string, send: () => void) => {
      const hold = held.find(({ path }) => url.includes(path));
      if (hold) hold.waiting.push(send);
      else send();
    },
    requests: async (part = '') =>
      ((await control('GET', 'requests')) as LoggedRequest[]).filter(({ path }) => path.includes(part)),
  };
}
