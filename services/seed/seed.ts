import { seedFood } from '../food/seed';
import type { State } from '../state';
import { seedActivities } from './activities';
import { clubGroups, membershipCards } from './clubGroups';
import { seedCommunity } from './community';
import { seedMembers } from './members';

type Seeded = Omit<State, 'shape' | 'keys' | 'tokenLifetimeSeconds' | 'sessions' | 'refreshTokens'>;

/** The club as everyone finds it on a fresh start; every date counts back from now. */
export function seedState(now: Date): Seeded {
  const members = seedMembers(now);
  const idOf = (userName: string) => {
    const account = Object.values(members.accounts).find((candidate) => candidate.userName === userName);
    if (!account) throw new Error(`No member is called "${userName}"`);
    return account.id;
  };
  return {
    ...members,
    ...seedCommunity(now, idOf, Object.keys(members.accounts)),
    ...seedActivities(now),
    clubGroups: structuredClone(clubGroups),
    cards: structuredClone(membershipCards),
    recoveries: {},
    devices: {},
    privacy: {},
    incompleteProfiles: {},
    uploads: {},
    food: seedFood(now),
  };
}
