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

/** Each country's own code, once a digit follows it or the mask is full, and what is dialled there instead. */
const ownCodes: ByCountry<{ code: RegExp; instead: string }> = {
  GB: { code: /^(?:\+44(?=\d)|44(?=0?\d{10}$))/, instead: '0' },
  US: { code: /^(?:\+1(?=\d)|1(?=\d{10}$))/, instead: '' },
  IE: { code: /^(?:\+353(?=\d)|353(?=0?\d{8,9}$))/, instead: '0' },
  CY: { code: /^(?:\+357(?=\d)|357(?=\d{6,8}$))/, instead: '' },
};

/** Formats while the member types. What the mask would cut into somebody else's number is not put into it. */
export const phoneNumberByCountryFormatter = (value?: string | null, country?: string) => {
  if (!value) return '';
  // Only the space goes, else deleting would stop at it.
  if (value.endsWith(' ')) return value.slice(0, -1);
  if (!country) return phoneNumberFormatter(value);

  const mask = PHONE_NUMBER_MASK[country];
  const number = value.replace(/[^\d+]/g, '').replace(/^00/, '+');
  const { code = /^$/, instead = '' } = ownCodes[country] ?? {};
  if (code.test(number)) {
    const rest = number.replace(code, '');
    // Many write both: +44 (0)1234.
    return phoneNumberFormatter(rest.startsWith(instead) ? rest : instead + rest, mask);
  }
  // Left to the country's pattern to refuse.
  if (number.startsWith('+')) return value.replace(/[^\d+() -]/g, '');
  return phoneNumberFormatter(value, mask);
};

/** Room for a number that is pasted with its country's code, brackets and blanks: the mask sets the true limit. */
const LONGEST_ENTRY = 30;

/** What makes a text field one for the country's phone numbers. */
export const phoneEntry = (country: string) => ({
  keyboardType: 'phone-pad' as const,
  maxLength: LONGEST_ENTRY,
  mask: (text: string) => phoneNumberByCountryFormatter(text.trim(), country),
});
