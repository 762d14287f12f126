import * as v from 'valibot';
import type { PasswordPolicy } from '@/forms/rules/passwordPolicy';
import * as s from '@/gateway/schema';
import { handleActionsAsync } from '@/store/handleActionsAsync';
import { savedAs } from '@/store/savedSlices';

export const GET_MEMBER_PASSWORD_VALIDATION_CONFIG = 'accountActions/GET_MEMBER_PASSWORD_VALIDATION_CONFIG';

export const DEFAULT_MAX_LENGTH = 64;

const unlessAsked = s.vital(s.orElse(s.flag, false));

export const passwordPolicySchema = s.record(
  {
    requiredLength: s.number,
    requiredUniqueCharacters: s.number,
    requireDigit: unlessAsked,
    requireLetter: unlessAsked,
    requireLowerCase: unlessAsked,
    requireUppercase: unlessAsked,
    requireNonAlphanumeric: unlessAsked,
  },
  { maxLength: s.number },
) satisfies s.Schema<PasswordPolicy>;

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

const stateShape = v.object({ passwordValidationConfig: passwordPolicySchema });
type PasswordRulesState = v.InferOutput<typeof stateShape>;
export const savedPasswordRules = savedAs(1, stateShape);

declare module '@/store/actions' {
  interface Payloads {
    [GET_MEMBER_PASSWORD_VALIDATION_CONFIG]: Promise<{ data?: PasswordPolicy }>;
  }
}

declare module '@/store/rootState' {
  interface RootState {
    account: PasswordRulesState;
  }
}

export const passwordRulesReducer = handleActionsAsync<PasswordRulesState>(
  {
    [GET_MEMBER_PASSWORD_VALIDATION_CONFIG]: (state, { payload }) =>
      payload?.data ? { passwordValidationConfig: payload.data } : state,
  },
  { passwordValidationConfig: defaultPasswordValidationConfig },
);
