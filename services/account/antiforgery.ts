import { randomBytes } from 'node:crypto';
import type { Context, MiddlewareHandler } from 'hono';
import { getCookie, setCookie } from 'hono/cookie';
import { refuse } from '../http';

const cookieName = 'halvora-xsrf';
const issued = new Set<string>();

/** The cookie reaches everything under `path`: the password reset lies beside the versioned paths. */
export const issueAntiforgeryToken = (c: Context, path: string) => {
  const token = randomBytes(24).toString('base64url');
  issued.add(token);
  setCookie(c, cookieName, token, { path, httpOnly: true, sameSite: 'Lax' });
  return token;
};

export const giveAntiforgeryToken = (path: string) => (c: Context) =>
  c.json({ data: issueAntiforgeryToken(c, path) });

/** Where the app sends no cookies, the token alone must do. */
export const antiforgery =
  ({ cookie }: { cookie: 'required' | 'optional' }): MiddlewareHandler =>
  async (c, next) => {
    const token = c.req.header('X-XSRF-Token');
    const paired = getCookie(c, cookieName);
    const cookieFits = paired === undefined ? cookie === 'optional' : paired === token;
    if (!token || !issued.has(token) || !cookieFits) {
      return refuse(c, 400, 'antiforgery', 'The anti-forgery token is missing or does not fit its cookie');
    }
    await next();
  };
