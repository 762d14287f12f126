import type { PasswordPolicy } from '@/forms/rules/passwordPolicy';
import { type Handled, handleActionsAsync } from '@/store/handleActionsAsync';

export const GET_MEMBER_PASSWORD_VALIDATION_CONFIG = 'accountActions/GET_MEMBER_PASSWORD_VALIDATION_CONFIG';

export const DEFAULT_MAX_LENGTH = 64;

/** In force until the account service has sent its own. */
export const defaultPasswordValidationConfig: PasswordPolicy = {
  maxLength: DEFAULT_MAX_LENGTH,
  requireDigit: true,
  requiredLength: 12,
  requiredUniqueCharacters: 1,
  requireLetter: true,
  requireLowerCase: false,
  requireNonAlphanumeric: false,
  requireUppercase: false,
};

export type PasswordRulesState = { passwordValidationConfig: PasswordPolicy };

declare module '@/store/rootState' {
  interface RootState {
    account: PasswordRulesState;
  }
}

export const passwordRulesReducer = handleActionsAsync<PasswordRulesState>(
  {
    [GET_MEMBER_PASSWORD_VALIDATION_CONFIG]: (
      state,
      { payload }: Handled<{ data?: PasswordPolicy } | undefined>,
    ) => (payload?.data ? { passwordValidationConfig: payload.data } : state),
  },
  { passwordValidationConfig: defaultPasswordValidationConfig },
);
