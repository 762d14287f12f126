/**
 * `refused`: the identity server answered that it won't. `unreachable`: no answer, an answer too late or a
 * fault of the server's own. `unusable`: an answer the app can't accept.
 */
type IdentityErrorKind = 'refused' | 'unreachable' | 'unusable';

export class IdentityError extends Error {
  override name = 'IdentityError';

  constructor(
    readonly kind: IdentityErrorKind,
    message: string,
  ) {
    super(message);
  }
}

/** Only a refusal ends a session: every other failure says nothing about it. */
export const isRefusal = (failure: unknown): boolean =>
  failure instanceof IdentityError && failure.kind === 'refused';
