import { birthDay, byMember, daysInClub } from '../club/members';
import type { Member } from '../club/records';
import { picturePath } from '../media/pictures';
import { clubTimeZone, daysBefore } from '../time';
import { clubGroups, membershipCards } from './clubGroups';
import type { Account, AccountSecrets } from './records';

/** The seeded members' password, salted and hashed as the identity service does it. */
const storedPassword = {
  salt: '5b1c0e6f7a2d4c3898e1f0a7b6c5d4e3',
  hash: '1d3a8f4e549948077b3ba2c6c8ba5f553845a6e3d1b8e4c3f0c3d10f523c28b4',
};

function account(now: Date, seed: Member): Account {
  const joined = daysBefore(now, daysInClub(seed));
  return {
    id: String(seed.id),
    userName: seed.userName,
    firstName: seed.firstName,
    lastName: seed.lastName,
    email: seed.email ?? `${seed.userName.toLowerCase()}@members.example`,
    emailConfirmed: seed.emailConfirmed ?? true,
    avatar: seed.portrait ? picturePath(`member-${seed.portrait}`) : null,
    memberType: seed.memberType,
    accountState: seed.accountState,
    roles: seed.roles ?? ['Member'],
    timeZoneId: seed.timeZoneId ?? clubTimeZone,
    weightUnit: seed.weightUnit ?? 0,
    heightUnit: seed.weightUnit ?? 0,
    pushOptOut: 0,
    gender: seed.isMale ? 0 : 1,
    createdDateUTC: joined,
    startedDateUTC: joined,
    ...(seed.lapsedDays ? { expirationDateUTC: daysBefore(now, seed.lapsedDays) } : {}),
    phoneNumber: '',
    addressLine1: seed.email ? '12 Mill Lane' : '',
    addressLine2: '',
    addressLine3: '',
    city: seed.email ? 'Castleford' : '',
    county: '',
    state: '',
    zip: seed.email ? 'WF10 1AA' : '',
    country: 'GB',
  };
}

const secrets = (seed: Member): AccountSecrets => ({
  ...(seed.email
    ? {
        password: storedPassword,
        dateOfBirth: birthDay(seed),
        securityQuestionId: 1,
        securityAnswer: 'Biscuit',
      }
    : {}),
  refusal: seed.refusal,
  groupId: seed.groupId,
  canTransfer: seed.canTransfer,
});

export const seedAccount = (now: Date) => ({
  accounts: byMember((member) => account(now, member)),
  secrets: byMember(secrets),
  cards: structuredClone(membershipCards),
  clubGroups: structuredClone(clubGroups),
  /** Account recoveries under way: tracking token to account. */
  recoveries: {} as Record<string, string>,
});
