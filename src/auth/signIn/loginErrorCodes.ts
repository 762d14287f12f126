/** The texts a failed sign-in ends with; they are compared exactly. */
export const loginErrorCodes = {
  INVALID_USERNAME: 'invalid_username_or_password',
  ARCHIVED: 'Your account has been archived. Please contact the member support team.',
  LEGACY: 'User exists on legacy but not on global',
  JWT_NOT_ACTIVE: 'jwt not active',
  NETWORK_REQUEST_FAILED: 'Network request failed',
  DEFAULT: 'default',
} as const;
