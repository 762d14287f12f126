import type { ComponentType } from 'react';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/types';
import { userAccountSelector } from './accountSelectors';
import { type AccountType, groupOrOnlineSelector, MemberType } from './accountState';

export { AccountState, accountStateTypeStrings, memberIsAccountType } from './accountState';

export type AccountStateProps = {
  /** By the account's flags. */
  accountType: AccountType;
  isGroupMember: boolean;
  isOnlineMember: boolean;
  /** By the account's member type, which may differ from its flags. */
  memberTypeString: AccountType;
};

const standings = new Map<string, AccountStateProps>();

/** How the signed-in member stands with the club; the same object for the same standing. */
export const accountStandingSelector = (state: RootState): AccountStateProps => {
  const account = userAccountSelector(state);
  const accountType = account ? groupOrOnlineSelector(account.accountState) : 'public';
  const isGroupMember = account?.memberType === MemberType.GROUP;
  const isOnlineMember = account?.memberType === MemberType.ONLINE;
  const memberTypeString = isGroupMember ? 'group' : isOnlineMember ? 'online' : 'public';

  const key = `${accountType} ${memberTypeString}`;
  const known = standings.get(key);
  if (known) return known;
  const standing = { accountType, isGroupMember, isOnlineMember, memberTypeString } as const;
  standings.set(key, standing);
  return standing;
};

/** Gives a screen the member's standing; it wins over equally named properties from the opener. */
export const accountStateProvider =
  () =>
  <P extends object>(
    Screen: ComponentType<P & AccountStateProps>,
  ): ComponentType<Omit<P, keyof AccountStateProps>> => {
    const WithAccountState = (props: Omit<P, keyof AccountStateProps>) => {
      const standing = useAppSelector(accountStandingSelector);
      return <Screen {...(props as P)} {...standing} />;
    };
    return WithAccountState;
  };
