import { Hono } from 'hono';
import { allAccounts } from '../account/lookUp';
import { type Env, entryOf, origin } from '../http';
import type { Store } from '../state';
import { areApart } from './moderation/lookUp';

const mostSuggestions = 10;

/** The members whom a text mentions, each once. */
export function mentionsIn(store: Store, text: string) {
  const ids = new Set(Array.from(text.matchAll(/<@!(\d+)>/g), ([, id]) => id));
  return [...ids].flatMap((id) => {
    const account = entryOf(store.state.account.accounts, id);
    return account ? [{ id: account.id, userName: account.userName }] : [];
  });
}

/** Names that begin with the text come before those that only hold it. */
export const mentionRoutes = (store: Store) =>
  new Hono<Env>().get('/v1/mentions', (c) => {
    const memberId = c.get('memberId');
    const typed = (c.req.query('userName') ?? '').toLowerCase();
    const placeIn = (userName: string) => Math.sign(userName.toLowerCase().indexOf(typed));
    const found = allAccounts(store)
      .filter(
        ({ id, userName }) => placeIn(userName) >= 0 && id !== memberId && !areApart(store, memberId, id),
      )
      // Until their profile is built, members have only a number for a name.
      .filter(({ id, userName }) => userName !== `member${id}`)
      .sort((a, b) => placeIn(a.userName) - placeIn(b.userName) || a.userName.localeCompare(b.userName));
    return c.json({
      data: found
        .slice(0, mostSuggestions)
        .map(({ id, userName, avatar }) => ({ id, userName, avatar: avatar ? origin(c) + avatar : '' })),
    });
  });
