import type { RequestType } from '@/store/actions';
import type { AppThunk, GetState } from '@/store/types';
import { checkAnswer } from './checkAnswer';
import type { CallOptions, GatewayClient, Method } from './GatewayClient';
import type { GatewayId } from './gatewayIds';
import type { Infer, Schema } from './schema';
import { serviceRegistry } from './serviceRegistry';

export type RequestOptions = Omit<CallOptions, 'getState'>;

/** The schema of the body. A request without one has no answer to read. */
type Reading<S> = { answer?: S };
type Checked<S> = S extends Schema ? Infer<S> : unknown;

/** For a service that answers with another status than its method's own: exactly this one is success. */
export const accepting = <S extends Schema | undefined = undefined>(
  wanted: number,
  answer?: S,
): RequestOptions & Reading<NoInfer<S>> => ({
  validateStatus: (status) => status === wanted,
  ...(answer && { answer }),
});

type RequestMeta = Record<string, unknown>;

/**
 * Sends a request through a gateway and dispatches it as a promise action, so that reducers and listeners
 * see it pending, answered or failed. Dispatched, it gives the promise of the checked answer; one that fails
 * its check is a failed request, to reducers too.
 */
export const apiRequest =
  <K extends string, S extends Schema | undefined = undefined>(
    method: Method,
    actionType: RequestType<K, Checked<NoInfer<S>>>,
    gatewayKey: GatewayId,
    path: string,
    data: unknown = null,
    options: RequestOptions & Reading<S> = {},
    meta: RequestMeta = {},
  ): AppThunk<Promise<Checked<S>>> =>
  (dispatch, getState: GetState) => {
    const client = serviceRegistry.getValue<GatewayClient>(gatewayKey);
    if (!client) throw new Error(`No gateway client for "${gatewayKey}"`);
    const { answer, ...callOptions } = options;
    const sent = client[method](path, data, { ...callOptions, getState });
    const payload = (
      answer ? sent.then((body) => checkAnswer(answer, body, { name: actionType, method, url: path })) : sent
    ) as Promise<Checked<S>>;
    return dispatch({
      type: actionType,
      payload,
      meta: { api: { data, options, path }, ...meta },
    });
  };

const shorthand =
  (method: Method) =>
  <K extends string, S extends Schema | undefined = undefined>(
    actionType: RequestType<K, Checked<NoInfer<S>>>,
    gatewayKey: GatewayId,
    path: string,
    data?: unknown,
    options?: RequestOptions & Reading<S>,
    meta?: RequestMeta,
  ) =>
    apiRequest<K, S>(method, actionType, gatewayKey, path, data, options, meta);

export const apiGet = shorthand('get');
export const apiPost = shorthand('post');
export const apiPut = shorthand('put');
export const apiPatch = shorthand('patch');
export const apiDelete = shorthand('delete');
export const apiHead = shorthand('head');
