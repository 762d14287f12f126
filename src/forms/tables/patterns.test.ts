import { phoneNumberByCountryFormatter } from './phoneNumbers';
import { validationRegexes } from './validationRegexes';

const { POSTAL_CODES, PHONE_NUMBER_REGEX, TAG_REGEX, YOUTUBE_REGEX, INTERNAL_LINK } = validationRegexes;

test.each([
  ['GB', 'M1 1AE', true],
  ['GB', 'm11ae', true],
  ['GB', 'CR2 6XH', true],
  ['GB', 'GIR 0AA', true],
  ['GB', 'Q1 1AA', false],
  ['US', '90210', true],
  ['US', '90210-1234', true],
  ['US', '9021', false],
  ['IE', 'A65 F4E2', true],
  ['IE', 'D6W 1234', true],
  ['IE', 'XXD6W 1234', false],
  ['IE', 'B65 F4E2', false],
])('postcode of %s: %s', (country, text, valid) => {
  expect(POSTAL_CODES[country]?.test(text)).toBe(valid);
});

test.each([
  ['07700 900 123', true],
  ['07700 900 123 ext 4', true],
  ['07700900123', false],
])('British phone number %s', (text, valid) => {
  expect(PHONE_NUMBER_REGEX.GB?.test(text)).toBe(valid);
});

test.each([
  ['07700900123', 'GB', '07700 900 123'],
  ['0770090012345', 'GB', '07700 900 123'],
  ['2025550123', 'US', '202 555 0123'],
  ['0123456789', 'IE', '012 3456789'],
  ['22123456', 'CY', '22 123456'],
  ['+44 (0)7700', undefined, '4407700'],
  ['07700 ', 'GB', '07700'],
  ['+', 'GB', '+'],
  ['+44', 'GB', '+44'],
  ['+447', 'GB', '07'],
  ['+440', 'GB', '0'],
  ['+447700900123', 'GB', '07700 900 123'],
  ['\u202a+44 (0)7700 900-123\u202c', 'GB', '07700 900 123'],
  ['0044 7700 900123', 'GB', '07700 900 123'],
  ['447700900123', 'GB', '07700 900 123'],
  ['+353 87 123 4567', 'IE', '087 1234567'],
  ['+1 (202) 555-0123', 'US', '202 555 0123'],
  ['1-202-555-0123', 'US', '202 555 0123'],
  ['+357 22 123456', 'CY', '22 123456'],
  ['+353871234567', 'GB', '+353871234567'],
  ['0033 6 12 34 56 78', 'GB', '0033 6 12 34 56 78'],
  ['+33 (0)6 12 34 56 78', 'FR', '+33 (0)6 12 34 56 78'],
  ['', 'GB', ''],
  [undefined, 'GB', ''],
])('typing %p for %s gives %p', (value, country, expected) => {
  expect(phoneNumberByCountryFormatter(value, country)).toBe(expected);
});

test('finds tags, videos and links of the club in a text', () => {
  expect(TAG_REGEX.exec('hello @ann.b!')?.[0]).toBe('@ann.b');
  expect(TAG_REGEX.test('ann@example.org')).toBe(false);
  expect(YOUTUBE_REGEX.exec('see youtube.com/watch?t=1&v=abc123&x')?.[1]).toBe('abc123');
  expect(INTERNAL_LINK.test('https://acc-member.halvora.example/recipes/soup')).toBe(true);
  expect(INTERNAL_LINK.test('https://example.org/recipes/soup')).toBe(false);
});
