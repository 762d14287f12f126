import type { RootState } from '@/store/types';

/** As the account service sends it, with its mixed casing. */
export type PasswordPolicy = {
  requiredLength: number;
  requiredUniqueCharacters: number;
  /** None, or 0: no maximum. */
  maxLength?: number;
  requireDigit: boolean;
  requireLetter: boolean;
  requireLowerCase: boolean;
  requireUppercase: boolean;
  requireNonAlphanumeric: boolean;
};

export const isGreaterThanOrEqualToMinLength = (password: string, length: number) =>
  password.trim().length >= length;
export const isLessThanOrEqualToMaxLength = (password: string, length: number) =>
  password.trim().length <= length;
export const containsMoreThanOrEqualToRequiredNumberOfUniqueCharacters = (password: string, count: number) =>
  new Set(password).size >= count;
export const containsDigit = (password: string) => /[0-9]/.test(password);
export const containsLetter = (password: string) => /[a-z]/i.test(password);
export const containsLowerCase = (password: string) => /[a-z]/.test(password);
export const containsUpperCase = (password: string) => /[A-Z]/.test(password);
export const containsNonAlphanumeric = (password: string) => /[^a-z0-9]/i.test(password);

/** A policy that lacks a length or a number of distinct characters lets no password pass. */
export const isPasswordValid = (password: string, policy: PasswordPolicy) =>
  isGreaterThanOrEqualToMinLength(password, policy.requiredLength) &&
  containsMoreThanOrEqualToRequiredNumberOfUniqueCharacters(password, policy.requiredUniqueCharacters) &&
  (!policy.maxLength || isLessThanOrEqualToMaxLength(password, policy.maxLength)) &&
  (!policy.requireDigit || containsDigit(password)) &&
  (!policy.requireLetter || containsLetter(password)) &&
  (!policy.requireLowerCase || containsLowerCase(password)) &&
  (!policy.requireUppercase || containsUpperCase(password)) &&
  (!policy.requireNonAlphanumeric || containsNonAlphanumeric(password));

export const passwordValidationConfigSelector = (state: RootState): PasswordPolicy =>
  state.account.passwordValidationConfig;
