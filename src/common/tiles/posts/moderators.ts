import { userAccountSelector } from '@/auth/account/accountSelectors';
import { userRoles } from '@/auth/account/accountState';
import type { RootState } from '@/store/types';

export const isAdministratorOrModerator = (roles?: readonly string[] | null): boolean =>
  roles?.some((role) => role === userRoles.ADMINISTRATOR || role === userRoles.SITE_MODERATOR) ?? false;

export const userIsModeratorSelector = (state: RootState): boolean =>
  isAdministratorOrModerator(userAccountSelector(state)?.roles);
