import { StaleError } from '@/store/sessions';

type Answer = { status: number; text: string; parsed: unknown; headers?: Record<string, string> };

type GatewayResponse = {
  status: number;
  /** The body as it came, and as JSON where it is JSON; callers read the service's error from `data`. */
  text: string;
  parsed: unknown;
  data: unknown;
  headers: Record<string, string>;
};

/** The message of a request that got no answer; callers and crash reports match it exactly. */
export const NETWORK_ERROR = 'Network Error';

/**
 * Why a request failed. `refused`: the service said no. `malformed`: it said yes, with an answer that can't be
 * read. `stale`: the member who asked has signed out since, or a later request was answered first, so there is
 * nobody to tell.
 */
type FailureKind = 'noNetwork' | 'refused' | 'serverFault' | 'malformed' | 'stale';

const kindByStatus = (status?: number): FailureKind => {
  if (status === undefined) return 'noNetwork';
  return status >= 400 && status < 500 ? 'refused' : 'serverFault';
};

/** A request that failed. `response` is there when its status was the failure. */
export class GatewayError extends Error {
  readonly response?: GatewayResponse;

  constructor(
    message: string,
    readonly request: { method: string; url: string },
    answer?: Answer,
    readonly kind: FailureKind = kindByStatus(answer?.status),
  ) {
    super(message);
    this.name = 'GatewayError';
    if (answer) {
      const { status, text, parsed, headers = {} } = answer;
      this.response = { status, text, parsed, data: parsed, headers };
    }
  }
}

/** For what would be asked in the name of a member who has signed out. */
export const nobodySignedIn = (): GatewayError =>
  new GatewayError('Nobody is signed in', { method: '', url: '' }, undefined, 'stale');

/** What a service says of a refused request. */
export type ServiceRefusal = {
  code?: string;
  message?: string;
  fields?: {
    field: string;
    code?: string;
    message?: string;
    exception?: { data?: { isWarning?: boolean } };
  }[];
};

/** For anything thrown; undefined when it is not a request that failed. */
export const kindOf = (error: unknown): FailureKind | undefined =>
  error instanceof GatewayError || error instanceof StaleError ? error.kind : undefined;

/** Whether the service may have done what it was asked: it hasn't refused, and the failure may be the answer's. */
export const mayHaveArrived = (error: unknown): boolean =>
  kindOf(error) !== 'refused' && kindOf(error) !== 'stale';

export const statusOf = (error: unknown): number | undefined =>
  error instanceof GatewayError ? error.response?.status : undefined;

/** Whether the service won't have it, however often it is asked: too many or too slow requests may succeed later. */
export const isFinalRefusal = (error: unknown): boolean =>
  kindOf(error) === 'refused' && ![408, 429].includes(statusOf(error) ?? 0);

export const refusalOf = (error: unknown): ServiceRefusal | undefined =>
  error instanceof GatewayError
    ? (error.response?.data as { error?: ServiceRefusal } | undefined)?.error
    : undefined;
