import { createSelector } from 'reselect';
import { UnitSystem } from '@/config/unitSystem';
import { getEntity } from '@/store/entities/entitiesReducer';
import type { EntityId } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { GetState, RootState } from '@/store/types';
import type { UserInfo } from '../session/authentication';
import { AccountState, hasFlag, type MemberTypeValue } from './accountState';
import type { AccountRecord } from './records';

/** The signed-in member: what the token says, overlaid by the account record once that has arrived. */
export type UserAccount = AccountRecord & { id: string; groupId?: (string | number)[] };

const accountFromClaims = (claims: UserInfo): UserAccount => ({
  id: claims.sub ?? '',
  userName: claims.preferred_username,
  roles: claims.role,
  timeZoneId: claims.zoneinfo,
  accountState: claims.account_state,
  groupId: claims.group_id ? [claims.group_id].flat() : undefined,
});

const getUserInfo = (state: RootState) => state.authentication.userInfo;
const getOwnRecord = (state: RootState) => {
  const id = state.authentication.userInfo?.sub;
  return id === undefined ? undefined : getEntity(state.entities, entityTypes.ACCOUNT, id);
};

/** Null while nobody is signed in. */
export const userAccountSelector = createSelector(
  [getUserInfo, getOwnRecord],
  (claims, record): UserAccount | null => {
    if (!claims) return null;
    const known = Object.entries(record ?? {}).filter(([, value]) => value !== undefined);
    return { ...accountFromClaims(claims), ...Object.fromEntries(known) };
  },
);

/** The id of the member a screen was opened for, else of the signed-in one. */
export const userIdSelector = <Id extends EntityId = string>(
  state: RootState,
  props?: { id?: Id },
): Id | string | undefined => props?.id || getUserInfo(state)?.sub;

const noGroups: (string | number)[] = [];

export const userGroupIdsSelector = (
  state: RootState,
  props?: { groups?: (string | number)[] },
): (string | number)[] => props?.groups ?? userAccountSelector(state)?.groupId ?? noGroups;

const noAccount: AccountRecord = {};

export const userAccountByIdSelector = (id: EntityId) =>
  createSelector(
    (state: RootState) => getEntity(state.entities, entityTypes.ACCOUNT, id) ?? noAccount,
    (account) => ({ account }),
  );

/** Services know the signed-in member as "me", the entity store only by the real id. */
export const userAndEntityIdSelector = (
  getState: GetState,
  id?: EntityId,
): { selectedId: EntityId; entityId: EntityId | undefined } => {
  const ownId = userIdSelector(getState());
  if (id && id !== 'me' && String(id) !== String(ownId)) return { selectedId: id, entityId: id };
  return { selectedId: 'me', entityId: ownId };
};

export const memberTypeSelector = (state: RootState): MemberTypeValue | undefined | false => {
  const account = userAccountSelector(state);
  return account ? account.memberType : false;
};

export const hasCompletedProfileSelector = (state: RootState): boolean => {
  const accountState = userAccountSelector(state)?.accountState;
  return (
    hasFlag(accountState, AccountState.ONLINE_PROFILE_COMPLETE) ||
    hasFlag(accountState, AccountState.GROUP_PROFILE_COMPLETE)
  );
};

export const weightUnitSelector = (state: RootState): UnitSystem =>
  userAccountSelector(state)?.weightUnit === UnitSystem.METRIC ? UnitSystem.METRIC : UnitSystem.IMPERIAL;

export const heightUnitSelector = (state: RootState): UnitSystem =>
  userAccountSelector(state)?.heightUnit === UnitSystem.METRIC ? UnitSystem.METRIC : UnitSystem.IMPERIAL;
