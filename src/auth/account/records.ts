import * as s from '@/gateway/schema';
import { MemberType } from './accountState';

/** Nothing is certain: others see a part of an account, and a change may be stored before the rest has come. */
export const accountSchema = s.record(
  {
    /** Address of the picture. */
    avatar: s.nullish(s.text),
  },
  {
    id: s.id,
    userName: s.text,
    firstName: s.text,
    lastName: s.text,
    email: s.text,
    emailConfirmed: s.flag,
    /** 0 male, 1 female. */
    gender: s.number,
    /** A kind that the app doesn't know reads as none. */
    memberType: s.vital(s.map(s.number, (code) => Object.values(MemberType).find((known) => known === code))),
    accountState: s.vital(s.number),
    isProfileCompleted: s.either(s.number, s.flag),
    roles: s.either(s.text, s.list(s.text)),
    /** Others may be told this in place of the roles. */
    userIsModerator: s.flag,
    timeZoneId: s.text,
    weightUnit: s.number,
    heightUnit: s.number,
    /** Bits of the push message kinds that the member doesn't want. */
    pushOptOut: s.number,
    initialUserState: s.dictionary(s.anything),
    createdDateUTC: s.text,
    /** Stands on the profile in place of the year of joining. */
    details: s.text,
    /** When the online membership began, and when it ran out. */
    startedDateUTC: s.text,
    expirationDateUTC: s.text,
    phoneNumber: s.text,
    addressLine1: s.text,
    addressLine2: s.text,
    addressLine3: s.text,
    city: s.text,
    county: s.text,
    state: s.text,
    zip: s.text,
    country: s.text,
  },
);
export type AccountRecord = s.Infer<typeof accountSchema>;

/** Signing in waits for it, but no field is read yet. */
export const groupMembershipDetailsSchema = s.record({});
export type GroupMembershipDetails = s.Infer<typeof groupMembershipDetailsSchema>;

declare module '@/store/entities/entityTypes' {
  interface Entities {
    account: AccountRecord;
    groupMembershipDetails: GroupMembershipDetails;
  }
}
