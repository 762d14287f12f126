import { neighbours } from './neighbours';
import type { Member } from './records';
import { signIns } from './signIns';

const everyone: Member[] = [...signIns, ...neighbours];

/** Those who post, like and follow. The members who are there to show one road keep to themselves. */
export const regularIds = everyone
  .filter(({ biography }) => biography !== undefined)
  .map(({ id }) => String(id));

export const byMember = <Value>(make: (member: Member) => Value) =>
  Object.fromEntries(everyone.map((member) => [String(member.id), make(member)]));

const byName = new Map(everyone.map((member) => [member.userName, member]));

/** Seeds know members by name; everything else knows them by id. */
export function idOf(userName: string) {
  const member = byName.get(userName);
  if (!member) throw new Error(`No member is called "${userName}"`);
  return String(member.id);
}

export const birthDay = ({ id }: Member) => `${1960 + (id % 35)}-04-17`;

/** They joined before their first weigh-in, on whichever weekday that was. */
export const daysInClub = ({ weeks = 0, lapsedDays = 0 }: Member) =>
  (weeks && weeks * 7 + 7) + Math.ceil(lapsedDays / 7) * 7 + 1;
