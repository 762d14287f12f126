import { marketConfig } from '@/config/marketConfig';
import { getCountry } from '@/forms/rules/getCountry';
import {
  type FieldValidationConfig,
  type FormValidationConfig,
  type ValidationRule,
  validateOnEvents,
} from '@/forms/rules/types';
import { validationPrimitives } from '@/forms/rules/validationPrimitives';
import { type ByCountry, countryCode, countryCodeValue } from '@/forms/tables/countries';
import { addressFields } from '@/forms/tables/formFieldNames';
import { validationRegexes } from '@/forms/tables/validationRegexes';

type RuleName = 'required' | 'maxLength' | 'postCode';
type RuleSetName = keyof typeof countryCode;
type RuleSet = Partial<Record<string, RuleName[]>>;

const LONGEST_LINE = 30;
const neededLine: RuleName[] = ['required', 'maxLength'];

const DEFAULT: RuleSet = { addressLine1: neededLine, country: ['required'] };
const CYPRUS: RuleSet = {
  ...DEFAULT,
  addressLine2: ['maxLength'],
  addressLine3: ['maxLength'],
  city: neededLine,
};

export const addressRulesByCountry: Record<RuleSetName, RuleSet> = {
  GB: { ...CYPRUS, county: neededLine, zip: ['required', 'postCode'] },
  US: {
    ...CYPRUS,
    state: ['required'],
    zip: ['required', 'postCode'],
    country: marketConfig.showCountryInAddressForm ? ['required'] : [],
  },
  IRELAND: { ...CYPRUS, countyIe: neededLine },
  CYPRUS,
  DEFAULT,
};

export const postCodeLabels: Partial<Record<RuleSetName, string>> = {
  US: 'Zipcode',
  GB: 'Postcode',
  IRELAND: 'Eircode',
  CYPRUS: 'Postcode',
};

const ruleSetNames: ByCountry<RuleSetName> = countryCodeValue;
const ruleSetOf = (country: string) => ruleSetNames[country] ?? 'DEFAULT';

export const getCountryFieldRules = (country: string, field: string, rule: RuleName) => {
  const isIrishCounty = country === countryCode.IRELAND && field === addressFields.COUNTY;
  const listed = addressRulesByCountry[ruleSetOf(country)][isIrishCounty ? addressFields.COUNTY_IE : field];
  return listed?.find((name) => name === rule);
};

export const formatAddressType = (field: string, prefix = '') => (prefix ? `${prefix}.${field}` : field);

const fields = ['addressLine1', 'addressLine2', 'addressLine3', 'city', 'state', 'zip', 'county', 'country'];

/** Which rules hold is decided at each validation, by the country that the form then names. */
export const address = (prefix = '', firstCountry: string = countryCode.GB): FormValidationConfig => {
  let country = firstCountry;
  const postCodeLabel = () => postCodeLabels[ruleSetOf(country)]?.toLowerCase() ?? '';

  const configOf = (field: string): FieldValidationConfig => {
    const rule = (name: RuleName, message: string, passes: (text: string) => unknown): ValidationRule => ({
      rule: (value, values) => {
        country = getCountry(values, prefix);
        return !getCountryFieldRules(country, field, name) || passes(String(value ?? ''));
      },
      message: {
        locale: `validation.errors.${field}.${message}`,
        params: { POSTAL_CODE: postCodeLabel, LENGTH: LONGEST_LINE },
      },
    });
    return {
      validators: [
        rule('required', 'required', validationPrimitives.required),
        rule('postCode', 'formatError', (text) => validationRegexes.POSTAL_CODES[country]?.test(text)),
        rule('maxLength', 'maxLength', (text) => text.length <= LONGEST_LINE),
      ],
      validateOn: validateOnEvents.BLUR,
    };
  };
  return Object.fromEntries(fields.map((field) => [formatAddressType(field, prefix), configOf(field)]));
};
