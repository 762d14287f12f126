type Answer = { status: number; text: string; parsed: unknown; headers?: Record<string, string> };

export type GatewayResponse = {
  status: number;
  /** The body as it came, and as JSON where it is JSON; callers read the service's error from `data`. */
  text: string;
  parsed: unknown;
  data: unknown;
  headers: Record<string, string>;
};

/** The message of a request that got no answer; callers and crash reports match it exactly. */
export const NETWORK_ERROR = 'Network Error';

/** A request that failed. Without `response` no answer came. */
export class GatewayError extends Error {
  readonly response?: GatewayResponse;

  constructor(
    message: string,
    readonly request: { method: string; url: string },
    answer?: Answer,
  ) {
    super(message);
    this.name = 'GatewayError';
    if (answer) {
      const { status, text, parsed, headers = {} } = answer;
      this.response = { status, text, parsed, data: parsed, headers };
    }
  }
}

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

export const statusOf = (error: unknown): number | undefined =>
  error instanceof GatewayError ? error.response?.status : undefined;

export const refusalOf = (error: unknown): ServiceRefusal | undefined =>
  error instanceof GatewayError
    ? (error.response?.data as { error?: ServiceRefusal } | undefined)?.error
    : undefined;
