import type { Context } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import type { ServiceRefusal } from '@/gateway/GatewayError';

/** What every request carries after the token check. */
export type Env = { Variables: { memberId: string } };

export type FieldError = NonNullable<ServiceRefusal['fields']>[number] & { code: string };

export const refusalBody = (code: string, message: string, fields: FieldError[] = []) => ({
  error: { code, message, fields },
});

/** The one form in which the services refuse; the app reads `code`, `message` and `fields`. */
export const refuse = (
  c: Context,
  status: ContentfulStatusCode,
  code: string,
  message: string,
  fields: FieldError[] = [],
) => c.json(refusalBody(code, message, fields), status);

export const invalid = (c: Context, message: string, fields?: FieldError[]) =>
  refuse(c, 400, 'validation-error', message, fields);

export const notFound = (c: Context, message = 'Not found') => refuse(c, 404, 'not-found', message);

export const done = (c: Context) => c.body(null, 204);

type Json = Record<string, unknown>;

/** The body as a record; anything else counts as an empty one, so that rules answer instead of a crash. */
export async function readBody<Body extends object = Json>(c: Context): Promise<Partial<Body>> {
  const body: unknown = await c.req.json().catch(() => null);
  return body && typeof body === 'object' && !Array.isArray(body) ? (body as Partial<Body>) : {};
}

/** The server's address as this client reached it: a phone uses another one than this machine's browser. */
export const origin = (c: Context) => new URL(c.req.url).origin;

/** The member whom the path's `:id` names, where "me" is the caller. */
export function memberIn(c: Context<Env>) {
  const id = c.req.param('id') ?? 'me';
  return id === 'me' ? c.get('memberId') : id;
}

/** The record under a key from a request, which may be "__proto__" or "constructor". */
export const entryOf = <Value>(records: Record<string, Value>, key: unknown) =>
  Object.hasOwn(records, String(key)) ? records[String(key)] : undefined;

export const wholeNumber = (text: string | undefined, otherwise: number) => {
  const value = Number(text);
  return text !== undefined && text !== '' && Number.isInteger(value) && value >= 0 ? value : otherwise;
};

export function page<Item>(c: Context, items: readonly Item[], defaultLimit = 30) {
  const limit = wholeNumber(c.req.query('limit'), defaultLimit);
  const offset = wholeNumber(c.req.query('offset'), 0);
  return {
    data: items.slice(offset, offset + limit),
    pagination: { limit, offset, total: items.length },
  };
}

/** A page that goes on after the item `sinceId` of a list sorted by id. The total stays that of the whole list. */
export function pageSince<Item extends { id: string | number }>(
  c: Context,
  items: readonly Item[],
  defaultLimit = 30,
) {
  const sinceId = wholeNumber(c.req.query('sinceId'), 0);
  const direction = c.req.query('sort') === 'id' ? 1 : -1;
  const rest = items.filter(({ id }) => sinceId === 0 || (Number(id) - sinceId) * direction > 0);
  const { data, pagination } = page(c, rest, defaultLimit);
  return { data, pagination: { ...pagination, total: items.length } };
}
