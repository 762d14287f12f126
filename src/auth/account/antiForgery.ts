import { checkAnswer } from '@/gateway/checkAnswer';
import type { GatewayClient } from '@/gateway/GatewayClient';
import type { gatewayIds } from '@/gateway/gatewayIds';
import * as s from '@/gateway/schema';
import { serviceRegistry } from '@/gateway/serviceRegistry';

/** Carries the anti-forgery token back to the service that gave it. */
export const CSRF_TOKEN = 'X-XSRF-Token';

type PublicGateway = typeof gatewayIds.GATEWAY_ACCOUNT | typeof gatewayIds.GATEWAY_GROUP_ACCOUNT;

export const requireGateway = (id: string): GatewayClient => {
  const gateway = serviceRegistry.getValue<GatewayClient>(id);
  if (!gateway) throw new Error(`No gateway client for "${id}"`);
  return gateway;
};

/** The service pairs the token with a cookie, so both must travel with what is posted next. */
export const fetchAntiForgeryToken = async (gateway: PublicGateway): Promise<{ data: string }> => {
  const url = '/antiforgery';
  const body = await requireGateway(gateway).get(url, null, { withCredentials: true });
  return checkAnswer(s.wrapped(s.text), body, { name: url, method: 'get', url });
};

/** Request options of a form that a signed-out member posts. */
export const guardedPost = async (gateway: PublicGateway) => {
  const { data } = await fetchAntiForgeryToken(gateway);
  return { headers: { [CSRF_TOKEN]: data }, withCredentials: true };
};
