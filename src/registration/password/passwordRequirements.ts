import { DEFAULT_MAX_LENGTH } from '@/auth/account/passwordRules';
import * as policy from '@/forms/rules/passwordPolicy';
import { getMessage } from '@/messages/catalogue';

export type Requirement = { text: string; isMet: boolean };

export const lengthsOf = (rules: policy.PasswordPolicy) => ({
  MIN_LENGTH: rules.requiredLength,
  MAX_LENGTH: rules.maxLength || DEFAULT_MAX_LENGTH,
});

const requirementsOf = (password: string, rules: policy.PasswordPolicy) => {
  const lengths = lengthsOf(rules);
  const met = {
    letter: policy.containsLetter(password),
    digit: policy.containsDigit(password),
    minMax:
      policy.isGreaterThanOrEqualToMinLength(password, lengths.MIN_LENGTH) &&
      policy.isLessThanOrEqualToMaxLength(password, lengths.MAX_LENGTH),
    unique: policy.containsMoreThanOrEqualToRequiredNumberOfUniqueCharacters(
      password,
      rules.requiredUniqueCharacters,
    ),
    lowerCase: policy.containsLowerCase(password),
    upperCase: policy.containsUpperCase(password),
    symbol: policy.containsNonAlphanumeric(password),
  };
  const figures = { ...lengths, COUNT: rules.requiredUniqueCharacters };
  return (name: keyof typeof met): Requirement => ({
    text: getMessage(`passwordStrengthFeedback.requirement.${name}`, figures),
    isMet: met[name],
  });
};

/** Always these three, whatever the rules ask for. */
export const listedRequirements = (password: string, rules: policy.PasswordPolicy) =>
  (['letter', 'digit', 'minMax'] as const).map(requirementsOf(password, rules));

/** The rules may ask for more than is listed, and a refusal has to say what. */
export const unlistedNeed = (password: string, rules: policy.PasswordPolicy) =>
  (
    [
      'unique',
      rules.requireLowerCase && 'lowerCase',
      rules.requireUppercase && 'upperCase',
      rules.requireNonAlphanumeric && 'symbol',
    ] as const
  )
    .filter((name) => name !== false)
    .map(requirementsOf(password, rules))
    .find(({ isMet }) => !isMet);
