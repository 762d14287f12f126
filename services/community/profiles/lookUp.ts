import type { Context } from 'hono';
import { type Env, entryOf, memberIn, refuse } from '../../http';
import type { Store } from '../../state';

/** For an id that the state or a checked token gave; one from a request may be anything. */
export function profileOf(store: Store, memberId: string) {
  const profile = store.state.community.profiles[memberId];
  if (!profile) throw new Error(`Member ${memberId} has no profile`);
  return profile;
}

/** The path's profile, whoever's it is. */
export const profileIn = (store: Store, c: Context<Env>) =>
  entryOf(store.state.community.profiles, memberIn(c));

/** The path's profile when it is the caller's own. */
export const ownProfile = (store: Store, c: Context<Env>) =>
  memberIn(c) === c.get('memberId') ? profileOf(store, c.get('memberId')) : undefined;

export const notYours = (c: Context) =>
  refuse(c, 403, 'forbidden', 'Members can only change their own profile');
