import type { ByCountry } from './countries';

/** A slot takes any one digit, or writes its own character. */
type Mask = readonly (RegExp | string)[];

const groups = (...lengths: number[]): Mask =>
  lengths.flatMap((length, index) => [...(index ? [' '] : []), ...Array<RegExp>(length).fill(/\d/)]);

export const PHONE_NUMBER_MASK: ByCountry<Mask> = {
  GB: groups(5, 3, 3),
  US: groups(3, 3, 4),
  IE: groups(3, 7),
  CY: groups(2, 6),
};

const anyTwentyDigits = groups(20);

/** Fills the mask's slots with the value's digits and stops after the last of them. */
export const phoneNumberFormatter = (value: string, mask: Mask = anyTwentyDigits) => {
  const digits = value.match(/\d/g) ?? [];
  let text = '';
  for (const slot of mask) {
    if (!digits.length) break;
    text += typeof slot === 'string' ? slot : digits.shift();
  }
  return text;
};

/** Formats while the member types. */
export const phoneNumberByCountryFormatter = (value?: string | null, country?: string) => {
  if (!value) return '';
  // Only the space goes, else deleting would stop at it.
  if (value.endsWith(' ')) return value.slice(0, -1);
  return phoneNumberFormatter(value, country ? PHONE_NUMBER_MASK[country] : undefined);
};
