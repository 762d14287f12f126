export const countryCode = { US: 'US', GB: 'GB', IRELAND: 'IE', CYPRUS: 'CY', DEFAULT: 'DEFAULT' } as const;

export type CountryCode = (typeof countryCode)[keyof typeof countryCode];

/** Code to its key in `countryCode`. */
export const countryCodeValue = {
  US: 'US',
  GB: 'GB',
  IE: 'IRELAND',
  CY: 'CYPRUS',
  DEFAULT: 'DEFAULT',
} as const satisfies Record<CountryCode, keyof typeof countryCode>;

export const countryCodeToString = {
  US: 'us',
  GB: 'gb',
  IE: 'ireland',
  CY: 'cyprus',
  DEFAULT: 'default',
} as const satisfies Record<CountryCode, string>;

export const groupRegCountryCode = { GB: 'GB', IRELAND: 'IE', CYPRUS: 'CY' } as const;

/** What is known per country; a country without an entry isn't tested. */
export type ByCountry<T> = Partial<Record<string, T>>;

export const telephoneExamples: ByCountry<string> = {
  GB: '01234 567 890',
  US: '012 345 6789',
  IE: '012 3456789',
  CY: '01 234567',
};
