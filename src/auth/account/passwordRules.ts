import * as v from 'valibot';
import type { PasswordPolicy } from '@/forms/rules/passwordPolicy';
import { handleActionsAsync } from '@/store/handleActionsAsync';
import { savedAs } from '@/store/savedSlices';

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

const stateShape = v.object({
  passwordValidationConfig: v.object({
    requiredLength: v.number(),
    requiredUniqueCharacters: v.number(),
    maxLength: v.optional(v.number()),
    requireDigit: v.boolean(),
    requireLetter: v.boolean(),
    requireLowerCase: v.boolean(),
    requireUppercase: v.boolean(),
    requireNonAlphanumeric: v.boolean(),
  }),
});
export type PasswordRulesState = v.InferOutput<typeof stateShape>;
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
