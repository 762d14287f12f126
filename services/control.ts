/*
 * Gives tests a hold on the running services. `applyFaults` sees requests on their way in: it logs
 * them, then lets them through, delays them, holds them or fails them. `routes` is the door
 * itself, which sets the faults, reads the log and changes the store, for local programs alone.
 * Both share the faults, the log and the list of held requests inside one `controlDoor` call, so
 * they must come from the same call.
 */
import type { HttpBindings } from '@hono/node-server';
import type { MiddlewareHandler } from 'hono';
import { Hono } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import { finishDueImports } from './activity/imports/importing';
import { importFates } from './activity/imports/seed';
import { invalid, readBody, refusalBody, refuse } from './http';
import { rotateKey } from './identity/tokens';
import { sendPush } from './message/notifications/raising';
import type { Store } from './state';
import { dayMs } from './time';

/** How matching requests are to fail. `path` is a part of the address, or a pattern such as "/v\\d/days/". */
export type Fault = {
  method?: string;
  path: string;
  /**
   * Without a status, and without `hang`, the request goes on to its handler, late if `delayMs` is
   * set.
   */
  status?: number;
  body?: unknown;
  delayMs?: number;
  /**
   * Holds the request until the faults are cleared or all is reset, then ends it with 503;
   * `status` and `body` play no part.
   */
  hang?: boolean;
  /** How often; without it, until the faults are cleared. */
  times?: number;
};

export type LoggedRequest = {
  time: string;
  method: string;
  path: string;
  /**
   * Null until the answer is known.
   */
  status: number | null;
  body?: unknown;
};

/**
 * Matches anywhere in a field's name and in either case, so `weight` hides `portionWeight` too.
 * Only `pin` must be the whole name, or words that merely contain it would be hidden.
 */
const secretFields =
  /password|token|answer|^pin$|cardNumber|avatar|imageData|content|weight|height|dateOfBirth/i;

/**
 * Walks through lists and objects and makes a copy, so the body that the handler reads stays
 * whole. A hidden field loses its entire value, even a nested object.
 */
function withoutSecrets(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(withoutSecrets);
  if (!value || typeof value !== 'object') return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, inner]) => [
      key,
      secretFields.test(key) ? '(hidden)' : withoutSecrets(inner),
    ]),
  );
}

/**
 * Request methods come in capitals, so only the fault's is converted. The path is tried as plain
 * text first, then as a pattern; neither is anchored, so "/days/" matches anywhere in the address,
 * query included.
 */
const matches = (fault: Fault, method: string, path: string) =>
  (!fault.method || fault.method.toUpperCase() === method) &&
  (path.includes(fault.path) || new RegExp(fault.path).test(path));

const isLoopback = (host = '') => /^(localhost|\[?::1]?|(::ffff:)?127(\.\d+){3})$/.test(host);

/**
 * Phones reach the services over the network, and any page can make a browser call them; neither may
 * open this door. The host is checked too, as a foreign name can be made to point at this machine.
 */
const localProgramsOnly: MiddlewareHandler<{ Bindings: Partial<HttpBindings> | undefined }> = async (
  c,
  next,
) => {
  // There is no socket when the app is called directly, without a server; that counts as local.
  const socket = c.env?.incoming?.socket;
  const isLocal = !socket || (isLoopback(socket.remoteAddress) && isLoopback(new URL(c.req.url).hostname));
  // Browsers send `none` for an address that the user typed, and other programs send no such
  // header; both pass. Any other value means that a page made the request, even one of the same
  // origin.
  const isFromPage =
    c.req.header('Origin') !== undefined || (c.req.header('Sec-Fetch-Site') ?? 'none') !== 'none';
  return isLocal && !isFromPage
    ? next()
    : refuse(c, 403, 'forbidden', 'Only programs on this machine may use the control door');
};

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** A door for tests: makes requests fail, hang or answer late, tells which requests came, and moves the clock on. */
export function controlDoor(store: Store) {
  let faults: Fault[] = [];
  let requests: LoggedRequest[] = [];
  let hanging: (() => void)[] = [];

  // Each held request waits on a promise, and calling its function lets it finish.
  const release = () => {
    for (const end of hanging) end();
    hanging = [];
  };

  const applyFaults: MiddlewareHandler = async (c, next) => {
    const { pathname, search } = new URL(c.req.url);
    const path = pathname + search;
    // The log keeps this very object, so the status filled in later shows up there.
    const entry: LoggedRequest = {
      time: store.now().toISOString(),
      method: c.req.method,
      path,
      status: null,
    };
    // Hono keeps a body once it is read, so the handler can read it again. A request without JSON
    // ends up as `undefined` and is logged without a body.
    const body = c.req.header('Content-Type')?.includes('form')
      ? await c.req.parseBody()
      : await c.req.json().catch(() => undefined);
    if (body !== undefined) entry.body = withoutSecrets(body);
    // Keeps the newest 1000: 999 old entries and this one.
    requests = [...requests.slice(-999), entry];

    // The first match wins, so of two faults for one path the one added earlier is used up first.
    const fault = faults.find((candidate) => matches(candidate, c.req.method, path));
    // With `times: 2` the first match leaves 1 and the second reaches 0, which removes the fault.
    // The count falls before any waiting, so requests that arrive meanwhile see the new value.
    if (fault?.times !== undefined && --fault.times <= 0) {
      faults = faults.filter((candidate) => candidate !== fault);
    }
    if (fault?.delayMs) await wait(fault.delayMs);
    if (fault?.hang) {
      await new Promise<void>((resolve) => hanging.push(resolve));
      return refuse(c, 503, 'fault', 'Held back by a test');
    }
    if (fault?.status !== undefined) {
      entry.status = fault.status;
      // A 204 may not have a body, and building one with JSON would throw.
      if (fault.status === 204) return c.body(null, 204);
      return c.json(
        fault.body ?? refusalBody('fault', 'Asked to fail by a test'),
        fault.status as ContentfulStatusCode,
      );
    }
    await next();
    entry.status = c.res.status;
  };

  const routes = new Hono()
    .use(localProgramsOnly)
    .post('/faults', async (c) => {
      const body: unknown = await c.req.json().catch(() => null);
      // Takes one fault or a list of them. A body that cannot be read becomes `[null]`, which the
      // check for a path turns away.
      const added = (Array.isArray(body) ? body : [body]) as Fault[];
      if (!added.every((fault) => typeof fault?.path === 'string')) {
        return invalid(c, 'Every fault needs a path');
      }
      // All or none: one fault without a path keeps the whole list out.
      faults = [...faults, ...added];
      return c.json({ data: faults });
    })
    .delete('/faults', (c) => {
      faults = [];
      // Without this, requests already held would wait for good, as their fault is gone but their
      // promise is not.
      release();
      return c.body(null, 204);
    })
    .post('/reset', (c) => {
      // Clears the door's own state as well as the store, so no fault or log entry carries over
      // into the next test.
      faults = [];
      requests = [];
      release();
      store.reset();
      return c.body(null, 204);
    })
    .get('/requests', (c) => c.json({ data: requests }))
    .delete('/requests', (c) => {
      requests = [];
      return c.body(null, 204);
    })
    .get('/events', (c) => c.json({ data: store.state.analytics.events }))
    .get('/enquiries', (c) => c.json({ data: store.state.content.enquiries }))
    .post('/token-lifetime', async (c) => {
      const { seconds } = await readBody(c);
      // The app renews a token that is expired on arrival again and again.
      if (typeof seconds !== 'number' || seconds < 3) {
        return invalid(c, 'seconds must be 3 or more');
      }
      store.state.identity.tokenLifetimeSeconds = seconds;
      store.save();
      return c.body(null, 204);
    })
    .post('/clock', async (c) => {
      const { days } = await readBody(c);
      if (typeof days !== 'number' || days < 0 || days > 36_500)
        return invalid(c, 'days must be from 0 to 36500');
      // Adds to earlier moves, so 7 and 7 make 14 days; fractions are fine, and 0.5 is half a day.
      store.state.clock.aheadMs += Math.round(days * dayMs);
      store.save();
      return c.json({ data: { now: store.now().toISOString() } });
    })
    .post('/push', async (c) => {
      const { memberId, type } = await readBody(c);
      // Picks the last one held for the member, of the given type if there is one.
      const notification = store.state.message.notifications.findLast(
        (held) => held.memberId === memberId && (!type || held._type === type),
      );
      if (!notification) return invalid(c, 'That member has no such notification');
      sendPush(store, notification);
      return c.json({ data: { notificationId: notification.id } });
    })
    .post('/imports', async (c) => {
      const body = await readBody(c);
      // `find` rather than a plain check, as it hands back a value of the narrow type.
      const fate = importFates.find((each) => each === body.fate);
      if (!fate) return invalid(c, `fate must be one of ${importFates.join(', ')}`);
      store.state.activity.importFate = fate;
      finishDueImports(store, 0);
      return c.body(null, 204);
    })
    .post('/drop-hub', (c) => {
      store.happenings.emit('hubDropped');
      return c.body(null, 204);
    })
    .post('/rotate-key', async (c) => {
      await rotateKey(store);
      return c.body(null, 204);
    });

  return { applyFaults, routes };
}
