import { type Context, Hono } from 'hono';
import type { AccountRecord } from '@/auth/account/records';
import { done, type Env, entryOf, invalid, notFound, origin, readBody, refuse } from '../http';
import type { Store } from '../state';
import { accountByUserName, notYours, ownAccount } from './lookUp';
import { renewMembership } from './membership';
import { type Account, contactFields } from './records';

const settingFields = ['pushOptOut', 'weightUnit', 'heightUnit'] as const;

/** What any member may see of another one. */
const publicFields = [
  'id',
  'userName',
  'firstName',
  'avatar',
  'memberType',
  'roles',
  'createdDateUTC',
  'details',
] as const;

const pick = <Source extends object, Key extends keyof Source>(source: Source, keys: readonly Key[]) =>
  Object.fromEntries(keys.filter((key) => key in source).map((key) => [key, source[key]])) as Pick<
    Source,
    Key
  >;

const shown = (c: Context, account: Account) => ({
  ...account,
  avatar: account.avatar && origin(c) + account.avatar,
});

export const accountRoutes = (store: Store) =>
  new Hono<Env>()
    // HEAD, which hono hands to the GET route: is the name taken?
    .get('/v1/accounts', (c) =>
      accountByUserName(store, c.req.query('userName') ?? '') ? done(c) : notFound(c),
    )
    .patch('/v1/accounts/:id', async (c) => {
      const account = ownAccount(store, c);
      if (!account) return notYours(c);
      const body = await readBody<Account>(c);
      for (const field of settingFields) {
        if (field in body && typeof body[field] !== 'number') {
          return invalid(c, `${field} must be a number`, [{ field, code: `${field}.invalid` }]);
        }
      }
      Object.assign(account, pick(body, [...settingFields, ...contactFields]));
      if (account.expirationDateUTC && 'addressLine1' in body) renewMembership(store, account);
      return done(c);
    })
    .post('/v1/accounts/:id/send-email-confirmation', (c) => {
      const account = ownAccount(store, c);
      if (!account) return notYours(c);
      return account.emailConfirmed
        ? refuse(c, 400, 'email.alreadyconfirmed', 'This email address is already confirmed')
        : done(c);
    })
    .put('/v1/accounts/:id/username', async (c) => {
      const account = ownAccount(store, c);
      if (!account) return notYours(c);
      const name: unknown = await c.req.json().catch(() => null);
      const holder = typeof name === 'string' ? accountByUserName(store, name) : undefined;
      if (typeof name !== 'string' || !name.trim() || (holder && holder !== account)) {
        return invalid(c, 'This user name cannot be used', [
          { field: 'userName', code: holder ? 'userName.exists' : 'userName.invalid' },
        ]);
      }
      account.userName = name.trim();
      return done(c);
    })
    .get('/v2/accounts/:id', (c) => {
      const mine = ownAccount(store, c);
      if (mine) return c.json({ data: shown(c, mine) satisfies AccountRecord });
      const account = entryOf(store.state.account.accounts, c.req.param('id'));
      return account ? c.json({ data: pick(shown(c, account), publicFields) }) : notFound(c);
    })
    .delete('/v2/accounts/:id/account-delete-request', (c) => {
      const account = ownAccount(store, c);
      if (!account) return notYours(c);
      store.state.account.secrets[account.id] = {
        ...store.state.account.secrets[account.id],
        deleteRequestedUTC: store.now().toISOString(),
      };
      return done(c);
    });
