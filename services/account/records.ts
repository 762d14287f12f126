import type { AccountRecord } from '@/auth/account/records';
import type { Whole } from '../whole';

export const contactFields = [
  'firstName',
  'lastName',
  'phoneNumber',
  'country',
  'addressLine1',
  'addressLine2',
  'addressLine3',
  'city',
  'county',
  'state',
  'zip',
] as const;

/** `avatar` is a path on this server, or null; answers carry the whole address. */
export type Account = Whole<
  Omit<
    AccountRecord,
    'isProfileCompleted' | 'expirationDateUTC' | 'initialUserState' | 'details' | 'userIsModerator'
  >
> & {
  id: string;
  roles: string[];
  emailConfirmed: boolean;
  /** 0 male, 1 female. */
  gender: 0 | 1;
  /** Only once the membership has run out. */
  expirationDateUTC?: string;
  details?: string;
};

/** What the account service knows of a member but never sends with the account. */
export type AccountSecrets = {
  password?: { salt: string; hash: string };
  refusal?: string;
  dateOfBirth?: string;
  securityQuestionId?: number;
  securityAnswer?: string;
  groupId?: number;
  canTransfer?: boolean;
  deleteRequestedUTC?: string;
};

export type MembershipCard = {
  cardNumber: string;
  pin: string;
  region: number;
  accountId?: string;
  /** Reported lost. */
  isStopped?: boolean;
  /** Its member is known only to the club's former system. */
  isLegacy?: boolean;
};

export type ClubGroup = {
  id: number;
  name: string;
  venue: string;
  town: string;
  day: string;
  time: string;
  consultantName: string;
};
