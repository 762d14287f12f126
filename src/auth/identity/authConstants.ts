export const authConstants = {
  /** Milliseconds that a request to the identity server may take. */
  OIDC_REQUEST_TIMEOUT: 5000,
  /** Seconds by which a new token's time of issue may differ from the phone's clock. */
  JWT_CLOCK_TOLERANCE: 60,
} as const;
