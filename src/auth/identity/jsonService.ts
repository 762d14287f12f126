/*
 * Sends requests to the identity server and gives back parsed JSON, or throws an IdentityError
 * whose kind tells the caller what the failure means. getJson fetches public documents and
 * postForm sends form fields; both go through send for the time limit and through parse for the
 * body. Only postForm can throw `refused`, the kind that ends a session.
 */
import { withTimeLimit } from '@/platform/withTimeLimit';
import { loginErrorCodes } from '../signIn/loginErrorCodes';
import { authConstants } from './authConstants';
import { IdentityError } from './identityError';

const JSON_TYPE = 'application/json';

type Answer = { status: number; contentType: string | null; body: string };

/**
 * The body is read inside the time limit too, so a server that stalls halfway counts as
 * unreachable. A failure of any cause becomes that same error.
 */
const send = (url: string, init: RequestInit): Promise<Answer> =>
  withTimeLimit(authConstants.OIDC_REQUEST_TIMEOUT, async (signal) => {
    const response = await fetch(url, { ...init, signal });
    const body = await response.text();
    return { status: response.status, contentType: response.headers.get('content-type'), body };
  }).catch(() => {
    throw new IdentityError('unreachable', loginErrorCodes.NETWORK_REQUEST_FAILED);
  });

const parse = (body: string): Record<string, unknown> => {
  try {
    // Valid JSON need not be an object: "null" parses to null, whatever the return type says.
    return JSON.parse(body);
  } catch {
    // The parser's message quotes the body, which may hold tokens.
    throw new IdentityError('unusable', 'Answer is not valid JSON');
  }
};

/**
 * Only the header is lowered, so the listed types must be in lower case. Matching the start lets
 * "application/json; charset=utf-8" through.
 */
const isOneOf = (types: string[], contentType: string) =>
  types.some((type) => contentType.toLowerCase().startsWith(type));

export const getJson = async (url: string, extraTypes: string[] = []): Promise<Record<string, unknown>> => {
  const { status, contentType, body } = await send(url, { headers: { Accept: JSON_TYPE } });
  if (status !== 200) {
    // Discovery and keys are public: whatever their status, it is no word on the member's session.
    throw new IdentityError('unreachable', `JSON request failed with error code: ${status}`);
  }
  // A missing header becomes an empty text, which matches none of the types.
  if (!isOneOf([...extraTypes, JSON_TYPE], contentType ?? '')) {
    throw new IdentityError('unusable', `Invalid content type from url: ${url}`);
  }
  return parse(body);
};

export const postForm = async (
  url: string,
  fields: Record<string, string>,
): Promise<Record<string, unknown>> => {
  const { status, contentType, body } = await send(url, {
    method: 'POST',
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    body: Object.entries(fields)
      .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
      .join('&'),
  });
  // A 400 goes on, because its body may hold the server's reason. A 401 is a refusal, while a 503
  // is thrown as unreachable and leaves the session alone.
  if (status !== 200 && status !== 400) {
    // Anything else that isn't the server's word on the client comes from a proxy or a fault.
    const kind = status === 401 ? 'refused' : 'unreachable';
    throw new IdentityError(kind, `Invalid status code from API: ${status}`);
  }
  if (!contentType) throw new IdentityError('unusable', "Couldn't find response type in response");
  if (!isOneOf([JSON_TYPE], contentType)) {
    throw new IdentityError('unusable', 'Didnt find a valid content type in response');
  }
  // Parsed before the status is looked at again, so a 400 whose body isn't JSON is unusable rather
  // than a refusal.
  const answer = parse(body);
  if (status === 200) return answer;

  // The answer may be null here, and the description may be missing or of another type.
  const reason = answer?.error_description;
  throw new IdentityError(
    'refused',
    typeof reason === 'string' && reason ? reason : 'Problem getting JSON error - none found',
  );
};
