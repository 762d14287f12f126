import { Hono } from 'hono';
import { endSession, readToken } from './identity/tokens';
import type { Store } from './state';

/** The club's web sites, as far as the app calls or opens them. */
export function webSites(store: Store) {
  return new Hono()
    .get('/account-site/monitor', (c) => c.text('OK'))
    .post('/account-site/revocation', async (c) => {
      const claims = await readToken(store, c);
      if (typeof claims?.sid !== 'string') return c.body(null, 401);
      endSession(store, claims.sid);
      return c.body(null, 200);
    })
    .get('/:site{(account|member|public|shop)-site}/*', (c) => {
      const path = new URL(c.req.url).pathname.replace(/[<>&"]/g, '');
      return c.html(
        `<!doctype html><meta name="viewport" content="width=device-width"><title>Halvora</title>
<body style="font:1.1rem system-ui;max-width:32rem;margin:4rem auto;padding:0 1rem">
<h1>Halvora</h1><p>On the club's web site this is the page <code>${path}</code>.</p>`,
      );
    });
}
