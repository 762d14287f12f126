import { setImmediate } from 'node:timers/promises';
import type { createApp } from '../services/app';
import type { Store } from '../services/state';

/** "GET /food/v1/members": the method, which may be left out, and any part of the address. */
type Call = string;

type Sent = {
  /** Method and path, such as "GET /account/v2/accounts/10001". */
  call: string;
  query: Record<string, string>;
  token?: string;
  text?: string;
  /** The text, parsed where it is JSON. */
  body?: unknown;
};

/** "lost": the service takes the request, and its answer never arrives; `isTaken`: another one arrives. */
export type Reply = { status?: number; body?: unknown; isTaken?: boolean } | 'offline' | 'lost' | 'hangs';
/** Without a reply the request goes on to the stand-ins. */
type Replier = Reply | ((request: Sent) => Reply | undefined | Promise<Reply | undefined>);

type Rule = { call: Call; reply?: Replier; release?: Promise<void>; isOnce?: boolean };

let rules: Rule[] = [];
let sent: Sent[] = [];
const working = new Set<Promise<unknown>>();

let standIns: { store: Store; app: ReturnType<typeof createApp> } | undefined;
let isUsed = false;

/** Loaded by the first request, so that a test without any pays nothing. */
const open = () => {
  if (!standIns) {
    const store: Store = require('../services/state').openStore();
    standIns = { store, app: require('../services/app').createApp(store) };
  } else if (!isUsed) standIns.store.reset();
  isUsed = true;
  return standIns;
};

const matches = (call: Call, request: Sent) => {
  const [, method = '', part = ''] = /^([A-Z]+(?: |$))?(.*)$/.exec(call) ?? [];
  const query = new URLSearchParams(request.query).toString();
  return request.call.startsWith(method) && `${request.call}?${query}`.includes(part);
};

const parse = (body: unknown): unknown => {
  try {
    return JSON.parse(body as string);
  } catch {
    return body;
  }
};

const serve = (url: string, init: RequestInit): Promise<Response> => {
  const answer = Promise.resolve(open().app.request(url, init)).finally(() => working.delete(answer));
  working.add(answer);
  return answer;
};

export const fetchFromClub = async (url: string, init: RequestInit = {}): Promise<Response> => {
  const { pathname, searchParams } = new URL(url);
  const request: Sent = {
    call: `${init.method ?? 'GET'} ${pathname}`,
    query: Object.fromEntries(searchParams),
    token: new Headers(init.headers).get('Authorization')?.replace('Bearer ', ''),
    text: init.body?.toString(),
    body: parse(init.body),
  };
  sent.push(request);
  const rule = rules.find(({ call }) => matches(call, request));
  if (rule?.isOnce) rules = rules.filter((other) => other !== rule);

  const reply = typeof rule?.reply === 'function' ? await rule.reply(request) : rule?.reply;
  if (reply === 'hangs') return new Promise(() => {});
  if (reply === 'lost' || (typeof reply === 'object' && reply.isTaken)) await serve(url, init);
  if (reply === 'lost' || reply === 'offline') throw new TypeError('Network request failed');
  if (reply) {
    const text = reply.body === undefined ? null : JSON.stringify(reply.body);
    return new Response(text, { status: reply.status, headers: { 'Content-Type': 'application/json' } });
  }
  const answer = await serve(url, init);
  await rule?.release;
  return answer;
};

/** The club's stand-in services, newly seeded for every test. Of two rules for a request the later holds. */
export const club = {
  /** What the services hold, to read or to arrange. */
  get state() {
    return open().store.state;
  },
  /** Answers in the services' place until `heal`. */
  answer(call: Call, reply: Replier): void {
    rules.unshift({ call, reply });
  },
  answerOnce(call: Call, reply: Replier): void {
    rules.unshift({ call, reply, isOnce: true });
  },
  answerAll(replies: Record<Call, Replier>): void {
    for (const [call, reply] of Object.entries(replies)) club.answer(call, reply);
  },
  /** The next such request is served at once, but its answer arrives when the returned function is called. */
  delayOnce(call: Call): () => void {
    let arrive = () => {};
    const release = new Promise<void>((resolve) => {
      arrive = resolve;
    });
    rules.unshift({ call, release, isOnce: true });
    return arrive;
  },
  /** The next such request waits for the returned function. Without a reply it then goes on to the stand-ins. */
  holdOnce(call: Call): (reply?: Reply) => void {
    let answer = (_reply?: Reply) => {};
    const late = new Promise<Reply | undefined>((resolve) => {
      answer = resolve;
    });
    rules.unshift({ call, reply: () => late, isOnce: true });
    return answer;
  },
  heal(): void {
    rules = [];
  },
  requests: (call: Call = '') => sent.filter((request) => matches(call, request)),
  calls: (call: Call = '') => club.requests(call).map((request) => request.call),
  forgetRequests(): void {
    sent = [];
  },
};

/** Until no request is being served and none follows from an answer. Fake timers don't hold it up. */
export const untilIdle = async () => {
  for (let quietTurns = 0; quietTurns < 3; quietTurns = working.size > 0 ? 0 : quietTurns + 1) {
    await Promise.allSettled(working);
    await setImmediate();
  }
};

export const resetClub = () => {
  club.heal();
  club.forgetRequests();
  isUsed = false;
};
