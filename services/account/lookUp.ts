import type { Context } from 'hono';
import { type Env, memberIn, refuse } from '../http';
import type { Store } from '../state';

export const allAccounts = (store: Store) => Object.values(store.state.account.accounts);

const accountBy = (field: 'email' | 'userName') => (store: Store, text: unknown) => {
  const wanted = String(text ?? '')
    .trim()
    .toLowerCase();
  return allAccounts(store).find((account) => account[field].toLowerCase() === wanted);
};
export const accountByEmail = accountBy('email');
export const accountByUserName = accountBy('userName');

/** For an id that the state or a checked token gave; one from a request may be anything. */
export function accountOf(store: Store, memberId: string) {
  const account = store.state.account.accounts[memberId];
  if (!account) throw new Error(`Member ${memberId} has no account`);
  return account;
}

/** The path's account when it is the caller's own. */
export const ownAccount = (store: Store, c: Context<Env>) =>
  memberIn(c) === c.get('memberId') ? accountOf(store, c.get('memberId')) : undefined;

export const notYours = (c: Context) =>
  refuse(c, 403, 'forbidden', 'Members can only change their own account');
