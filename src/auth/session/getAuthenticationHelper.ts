import { registryKeys } from '@/gateway/gatewayIds';
import { serviceRegistry } from '@/gateway/serviceRegistry';
import type { NativeAuthenticationHelper } from './NativeAuthenticationHelper';

/** The one that start-up registered. */
export const getAuthenticationHelper = (): NativeAuthenticationHelper => {
  const helper = serviceRegistry.getValue<NativeAuthenticationHelper>(registryKeys.AUTHENTICATION_HELPER);
  if (!helper) throw new Error('The authentication helper is not registered yet');
  return helper;
};
