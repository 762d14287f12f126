import { userAccountSelector } from '@/auth/account/accountSelectors';
import { userRoles } from '@/auth/account/accountState';
import type { RootState } from '@/store/types';

export const isAdministratorOrModerator = (roles?: string | readonly string[] | null): boolean =>
  [roles].flat().some((role) => role === userRoles.ADMINISTRATOR || role === userRoles.SITE_MODERATOR);

export const userIsModeratorSelector = (state: RootState): boolean =>
  isAdministratorOrModerator(userAccountSelector(state)?.roles);
