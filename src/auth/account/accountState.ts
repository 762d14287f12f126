/** Bits of the account-state number: online flags in the low half, group flags from bit 16 on. */
export const AccountState = {
  NONE: 0,
  ONLINE_PROFILE_COMPLETE: 1,
  ONLINE_SUBSCRIPTION_VALID: 2,
  ONLINE_IS_MIGRATING: 4,
  ONLINE_ALL_SET: 3,
  GROUP_PROFILE_COMPLETE: 0x10000,
  GROUP_MEMBERSHIP_VALID: 0x20000,
  GROUP_ALL_SET: 0x30000,
} as const;

export const accountStateTypeStrings = {
  NONE: 'public',
  ONLINE_PROFILE_COMPLETE: 'onlineProfileComplete',
  ONLINE_SUBSCRIPTION_VALID: 'onlineSubscriptionValid',
  ONLINE_IS_MIGRATING: 'onlineIsMigrating',
  ONLINE_ALL_SET: 'onlineAllSet',
  GROUP_PROFILE_COMPLETE: 'groupProfileComplete',
  GROUP_MEMBERSHIP_VALID: 'groupMembershipValid',
  GROUP_ALL_SET: 'groupAllSet',
  ONLINE: 'online',
  GROUP: 'group',
} as const;

export type AccountType = 'group' | 'online' | 'public';
type StateText = (typeof accountStateTypeStrings)[keyof typeof AccountState];

export const MemberType = { ONLINE: 0, GROUP: 1 } as const;
export type MemberTypeValue = (typeof MemberType)[keyof typeof MemberType];

export const userRoles = {
  ADMINISTRATOR: 'Administrator',
  DEVELOPER: 'Developer',
  SITE_MODERATOR: 'SiteModerator',
  GROUP_MODERATOR: 'GroupModerator',
  CUSTOMER_SUPPORT: 'CustomerSupport',
  CONTENT_EDITOR: 'ContentEditor',
  MEMBER: 'Member',
  CONSULTANT: 'Consultant',
} as const;

export const hasFlag = (value: number | undefined, flag: number): boolean => ((value ?? 0) & flag) === flag;

export const convertArrayToBitwise = (indices: number[]): number =>
  indices.reduce((bits, index) => bits | (1 << index), 0);

/** Everything an account state amounts to, in the order of the table; "public" is always among it. */
export const memberFlagCheck = (state: number): StateText[] =>
  (Object.keys(AccountState) as (keyof typeof AccountState)[])
    .filter((name) => hasFlag(state, AccountState[name]))
    .map((name) => accountStateTypeStrings[name]);

/** Which of the types asked for hold: one as itself, several as a list, false when none does. */
export const memberIsAccountType = (
  types: StateText | StateText[],
  state: number,
): StateText | StateText[] | false => {
  const held = memberFlagCheck(state);
  const found = [types].flat().filter((type) => held.includes(type));
  if (found.length > 1) return found;
  return found[0] ?? false;
};

export const groupOrOnlineSelector = (state: number | undefined): AccountType => {
  // A token may carry it as text, which has the same bits.
  if (typeof state !== 'number') {
    console.warn('You must pass an account state number to groupOrOnlineSelector');
  }
  if (hasFlag(state, AccountState.GROUP_MEMBERSHIP_VALID)) return 'group';
  const isOnline =
    hasFlag(state, AccountState.ONLINE_IS_MIGRATING) ||
    hasFlag(state, AccountState.ONLINE_SUBSCRIPTION_VALID);
  return isOnline ? 'online' : 'public';
};
