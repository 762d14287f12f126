import type { AppThunk } from '@/store/types';
import type { FieldMessage } from '@/ui/inputs/fieldProps';
import { type ByCountry, telephoneExamples } from '../tables/countries';
import { validationRegexes } from '../tables/validationRegexes';
import { regexTester, weightLowerRange, weightUpperRange } from './createSimpleRequiredValidation';
import { ruleServices } from './services';
import type { FormValues, ValidationRule } from './types';
import { validationPrimitives } from './validationPrimitives';

export const weightRange = (): ValidationRule[] => [weightUpperRange(), weightLowerRange()];

/** Presence under another message than the field's own. */
export const requiredWith = (locale: string): ValidationRule => ({
  rule: validationPrimitives.required,
  message: { locale },
});

export const equalsField = (other: string, locale: string): ValidationRule => ({
  rule: (value, values) => validationPrimitives.equals(value, values[other]),
  message: { locale },
});

/** Letters and digits with single "." or "_" between them. */
const USER_NAME = /^[a-z0-9]+(?:[._][a-z0-9]+)*$/i;

export const getUsername = (): AppThunk<string | null | undefined> => (_dispatch, getState) =>
  ruleServices().userName(getState());

type UserNameMessages = Record<'required' | 'invalid' | 'maxlength' | 'minlength' | 'exists', string>;

/** The name is looked up last, so that only a well-formed one is asked about. */
export const userNameRules = (messages: UserNameMessages): ValidationRule[] => [
  requiredWith(messages.required),
  { rule: regexTester(USER_NAME), message: { locale: messages.invalid } },
  {
    rule: (name) => validationPrimitives.maxLength(name, 19),
    message: { locale: messages.maxlength, params: { LENGTH: 19 } },
  },
  {
    rule: (name) => validationPrimitives.minLength(name, 3),
    message: { locale: messages.minlength, params: { LENGTH: 3 } },
  },
  {
    rule: (name, _values, _field, dispatch) =>
      name === dispatch(getUsername()) || dispatch(ruleServices().checkUserNameRegistered(String(name))),
    message: { locale: messages.exists },
  },
];

/** A phone number in the form of its country. An empty one passes unless it is asked for. */
export const phoneNumberRules = (
  isRequired: () => boolean,
  countryOf: (values: FormValues) => string,
): ValidationRule[] => {
  let lastTested = '';
  const patterns: ByCountry<RegExp> = validationRegexes.PHONE_NUMBER_REGEX;
  const invalid: FieldMessage = {
    locale: 'validation.errors.phoneNumber.invalid',
    params: { PHONE_EXAMPLE: () => telephoneExamples[lastTested] ?? '' },
  };
  return [
    {
      rule: (value) => !isRequired() || validationPrimitives.required(value),
      message: { locale: 'validation.errors.phoneNumber.required' },
    },
    {
      rule: (value, values) => {
        lastTested = countryOf(values);
        return (!value && !isRequired()) || (patterns[lastTested]?.test(String(value)) ?? true);
      },
      message: invalid,
    },
  ];
};
