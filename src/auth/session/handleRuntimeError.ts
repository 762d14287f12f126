// Nothing calls this: what nobody caught reaches the error screen from app/Main.
import { GatewayError, kindOf, statusOf } from '@/gateway/GatewayError';
import { addError } from '@/store/slices/error';
import type { AppThunk } from '@/store/types';
import { userAccountSelector } from '../account/accountSelectors';
import { userRoles } from '../account/accountState';

/** Puts a caught failure before the member as the general error screen; only developers see its details. */
export const handleRuntimeError =
  (error: unknown): AppThunk =>
  (dispatch, getState) => {
    if (kindOf(error) === 'stale') return;
    const isDeveloper = userAccountSelector(getState())?.roles?.includes(userRoles.DEVELOPER) ?? false;
    const isGatewayFailure = error instanceof GatewayError;
    const status = statusOf(error);
    const gatewayCode = status === 404 ? 'errors.notFound' : 'errors.gateway';
    const details = isDeveloper && error instanceof Error ? error : null;
    dispatch(
      addError({
        statusCode: status || 500,
        errorCode: isGatewayFailure ? gatewayCode : 'errors.runtime',
        stack: details?.stack ?? null,
        errorMessage: details?.message ?? null,
      }),
    );
  };
