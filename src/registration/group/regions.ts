import { type CountryCode, countryCode } from '@/forms/tables/countries';

/** Where a membership card was issued. */
export const regionCode = { US: 0, GB: 1, EUROPE: 2, ROI: 3, OUTSIDE_EUROPE: 255 } as const;

export const regionCodeToCountryCode: Partial<Record<number, CountryCode>> = {
  [regionCode.GB]: countryCode.GB,
  [regionCode.ROI]: countryCode.IRELAND,
  [regionCode.OUTSIDE_EUROPE]: countryCode.DEFAULT,
};

export const regionCodeToString: Partial<Record<number, string>> = {
  [regionCode.US]: 'us',
  [regionCode.GB]: 'gb',
  [regionCode.EUROPE]: 'europe',
  [regionCode.OUTSIDE_EUROPE]: 'outside',
};

export const groupRegCountries = [
  { title: 'United Kingdom', value: regionCode.GB, requiresTimezone: false },
  { title: 'Ireland', value: regionCode.ROI, requiresTimezone: false },
  // The service files these cards so, whatever the title says.
  { title: 'Rest of Europe', value: regionCode.OUTSIDE_EUROPE, requiresTimezone: false },
];
