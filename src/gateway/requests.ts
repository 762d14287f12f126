import type { AppThunk, GetState } from '@/store/types';
import type { CallOptions, GatewayClient, Method } from './GatewayClient';
import type { GatewayId } from './gatewayIds';
import { serviceRegistry } from './serviceRegistry';

export type RequestOptions = Omit<CallOptions, 'getState'>;
/** For a service that answers with another status than its method's own: exactly this one is success. */
export const accepting = (wanted: number): RequestOptions => ({
  validateStatus: (status) => status === wanted,
});

type RequestMeta = Record<string, unknown>;

/**
 * Sends a request through a gateway and dispatches it as a promise action, so that reducers and listeners
 * see it pending, answered or failed. Dispatched, it gives the promise of the answer's body.
 */
export const apiRequest =
  <T = unknown>(
    method: Method,
    actionType: string,
    gatewayKey: GatewayId,
    path: string,
    data: unknown = null,
    options: RequestOptions = {},
    meta: RequestMeta = {},
  ): AppThunk<Promise<T>> =>
  (dispatch, getState: GetState) => {
    const client = serviceRegistry.getValue<GatewayClient>(gatewayKey);
    if (!client) throw new Error(`No gateway client for "${gatewayKey}"`);
    const payload = client[method]<T>(path, data, { ...options, getState });
    return dispatch({
      type: actionType,
      payload,
      meta: { api: { data, options, path }, ...meta },
    });
  };

const shorthand =
  (method: Method) =>
  <T = unknown>(
    actionType: string,
    gatewayKey: GatewayId,
    path: string,
    data?: unknown,
    options?: RequestOptions,
    meta?: RequestMeta,
  ) =>
    apiRequest<T>(method, actionType, gatewayKey, path, data, options, meta);

export const apiGet = shorthand('get');
export const apiPost = shorthand('post');
export const apiPut = shorthand('put');
export const apiPatch = shorthand('patch');
export const apiDelete = shorthand('delete');
export const apiHead = shorthand('head');
