import { AccountState, MemberType } from '@/auth/account/accountState';
import type { UserEventType } from '@/auth/account/memberTables';
import type { Account, AccountSecrets } from '../account/records';
import type { Profile } from '../community/profiles/records';

export const online = { memberType: MemberType.ONLINE, accountState: AccountState.ONLINE_ALL_SET } as const;
export const group = { memberType: MemberType.GROUP, accountState: AccountState.GROUP_ALL_SET } as const;

/** A seeded member in brief; each service's seed makes its own records from it. */
export type Member = {
  id: number;
  userName: string;
  firstName: string;
  lastName: string;
  email?: string;
  isMale?: boolean;
  biography?: string;
  /** The picture `member-<portrait>`. */
  portrait?: string;
  height?: number;
  /** Kilograms. With a target, the member has a journey. */
  start?: number;
  target?: number;
  /** Weekly weigh-ins so far; without any, the journey's start is still unconfirmed. */
  weeks?: number;
  /** How far this week's weigh-in has come; otherwise it is due. */
  thisWeek?: 'weighed' | 'finished';
  lapsedDays?: number;
  /** The types of the activity awards held, in the order they were won. */
  activityAwards?: number[];
  /** In place of those of a member who has the tour and the first lesson behind them. */
  userEvents?: UserEventType[];
  keepsPrivate?: number[];
  /** What a member who left in the middle of building the profile had answered. */
  unfinishedAnswers?: Record<string, unknown>;
  profile?: Partial<Profile>;
} & Pick<Account, 'memberType' | 'accountState'> &
  Partial<Pick<Account, 'roles' | 'emailConfirmed' | 'weightUnit' | 'timeZoneId'>> &
  Pick<AccountSecrets, 'refusal' | 'groupId' | 'canTransfer'>;
