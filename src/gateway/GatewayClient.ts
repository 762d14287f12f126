import { Platform } from 'react-native';
import { debugLog } from '@/platform/reporting/debugLog';
import { noteWrite } from '@/store/dedupeAsyncThunk';
import { sessionOf, signedInMemberOf } from '@/store/member';
import type { GetState } from '@/store/types';
import { GatewayError, NETWORK_ERROR } from './GatewayError';
import { paramsSerializer as defaultSerializer } from './query';
import { Removals } from './removals';

export type Method = 'get' | 'head' | 'post' | 'put' | 'patch' | 'delete';

export type CallOptions = {
  /** Whether a status counts as success; each method accepts exactly one unless told otherwise. */
  validateStatus?: (status: number) => boolean;
  headers?: Record<string, string>;
  withCredentials?: boolean;
  /** The store's state reader; the token hook can't work without it. */
  getState?: GetState;
  /** Gives the request up, which then counts as unanswered. */
  signal?: AbortSignal;
};

export type SentRequest = CallOptions & {
  method: Method;
  url: string;
  data?: unknown;
  params?: unknown;
  headers: Record<string, string>;
};

export type GatewayOptions = {
  baseURL: string;
  paramsSerializer?: (params: unknown) => string;
  onUnauthorized?: () => void;
  /** May change the request before it leaves; when it fails, nothing is sent. */
  beforeRequest?: (request: SentRequest) => Promise<unknown> | undefined;
  withCredentials?: boolean;
};

const memberOf = ({ getState }: CallOptions) => getState && signedInMemberOf(getState());

const accepts = (wanted: number) => (status: number) => status === wanted;
const json = { 'Content-Type': 'application/json' };
const defaults: Record<Method, { status: number; headers?: Record<string, string> }> = {
  get: { status: 200 },
  head: { status: 204 },
  post: { status: 204 },
  put: { status: 204, headers: json },
  patch: { status: 204, headers: json },
  delete: { status: 204, headers: json },
};

const log = debugLog('GatewayClient');

const parse = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
};

/** Steps out of the folder, or ends the path early: nothing that a record's own name would hold. */
const LEADS_ELSEWHERE = /[\\#\t\r\n]|%2f|%5c|(^|\/)(\.|%2e){1,2}(\/|$)/i;

/** One back-end service in one way of signing in. */
export class GatewayClient {
  private readonly removals = new Removals();
  /** The addresses that are being read. */
  private readonly awaited = new Set<string>();

  constructor(public options: GatewayOptions) {
    if (!options.baseURL) throw new Error('GatewayClient requires a baseURL');
  }

  setOptions(options: Partial<GatewayOptions>): void {
    this.options = { ...this.options, ...options };
  }

  get = (url: string, params: unknown = null, options: CallOptions = {}) =>
    this.call('get', url, { params }, options);
  head = (url: string, params: unknown = null, options: CallOptions = {}) =>
    this.call('head', url, { params }, options);
  post = (url: string, data: unknown = null, options: CallOptions = {}) =>
    this.call('post', url, { data }, options);
  put = (url: string, data: unknown = null, options: CallOptions = {}) =>
    this.call('put', url, { data }, options);
  patch = (url: string, data: unknown = null, options: CallOptions = {}) =>
    this.call('patch', url, { data }, options);
  delete = (url: string, data: unknown = null, options: CallOptions = {}) =>
    this.call('delete', url, { data }, options);

  private call(
    method: Method,
    url: string,
    content: { data?: unknown; params?: unknown },
    options: CallOptions,
  ): Promise<unknown> {
    log(`${method.toUpperCase()}: ${url}`);
    const { status, headers } = defaults[method];
    return this.execute({
      validateStatus: accepts(status),
      withCredentials: this.options.withCredentials,
      ...options,
      ...content,
      method,
      url,
      headers: { ...headers, ...options.headers },
    });
  }

  async execute(request: SentRequest): Promise<unknown> {
    if (!request.url) throw new Error('missing property url in Gateway options');
    if (!request.method) {
      throw new Error("Missing HTTP request method, please provide via the 'options.method'");
    }
    const [path = ''] = request.url.split('?');
    if (LEADS_ELSEWHERE.test(path)) {
      // Slugs and ids may come from a link that anybody wrote. The service has nothing by such a name.
      const { method, url } = request;
      throw new GatewayError('No such address', { method, url }, { status: 404, text: '', parsed: '' });
    }
    const member = memberOf(request);
    const findSession = () => request.getState && sessionOf(request.getState());
    const session = findSession();
    // They may sign out meanwhile, and the store be the next member's by then, or theirs again.
    const requireSameSession = () => {
      if (!member || (member === memberOf(request) && session === findSession())) return;
      throw new GatewayError(NETWORK_ERROR, { method: request.method, url: request.url }, undefined, 'stale');
    };
    await this.options.beforeRequest?.(request)?.finally(requireSameSession);
    const removal =
      request.method === 'delete' && this.removals.begin(JSON.stringify([member, request.url, request.data]));
    const { status, text, headers } = await this.send(request).finally(() => {
      // A lost answer, too: the service may have taken it.
      if (request.method !== 'get' && request.method !== 'head') noteWrite();
      requireSameSession();
    });
    const parsed = parse(text);
    const isAccepted = request.validateStatus?.(status) ?? true;
    const wasRemovedBefore = removal && this.removals.settle(removal, status, isAccepted);
    if (isAccepted) return parsed;
    if (wasRemovedBefore) return undefined;

    if (status === 401) this.options.onUnauthorized?.();
    const { method, url } = request;
    throw new GatewayError(
      `Request failed with status code ${status}`,
      { method, url },
      { status, text, parsed, headers },
    );
  }

  private async send(request: SentRequest) {
    const { url, data, params, method, withCredentials, signal } = request;
    const query = (this.options.paramsSerializer ?? defaultSerializer)(params);
    // Some paths come without their slash.
    const path = `${this.options.baseURL.replace(/\/$/, '')}/${url.replace(/^\//, '')}`;
    const address = path + (query && (url.includes('?') ? '&' : '?') + query);
    const headers = { ...request.headers };
    const hasBody = data !== null && data !== undefined;
    if (hasBody && typeof data !== 'string') headers['Content-Type'] ??= 'application/json';
    const isRead = method === 'get';
    const isAwaited = isRead && this.awaited.has(address);
    if (isRead) this.awaited.add(address);
    try {
      const answer = await fetch(address, {
        method: method.toUpperCase(),
        headers,
        body: hasBody ? (typeof data === 'string' ? data : JSON.stringify(data)) : undefined,
        credentials: withCredentials ? 'include' : 'omit',
        signal,
        // A browser would hold the second reading back for 20 seconds, so that the first's answer may do for both.
        ...(isAwaited && Platform.OS === 'web' && { cache: 'no-store' }),
      });
      const text = await answer.text();
      return { status: answer.status, text, headers: Object.fromEntries(answer.headers) };
    } catch {
      throw new GatewayError(NETWORK_ERROR, { method, url });
    } finally {
      if (isRead && !isAwaited) this.awaited.delete(address);
    }
  }
}
