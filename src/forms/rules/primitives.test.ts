import { calculateBmi, canRegister, canWeighIn, isAtRisk, isDangerous } from './calculateBmi';
import { validateEmail } from './email';
import { getCountry } from './getCountry';
import { isPasswordValid } from './passwordPolicy';
import { validationPrimitives as is } from './validationPrimitives';

test.each([
  [is.required(0), true],
  [is.required(''), false],
  [is.required(' \n'), false],
  [is.required(false), false],
  [is.maxLength('', 19), false],
  [is.maxLength('abc', 3), true],
  [is.minLength('ab', 3), false],
  [is.minWords('one, two', 2), true],
  [is.minWords('one', 2), false],
])('primitive %#', (actual, expected) => expect(actual).toBe(expected));

test.each([
  ['canRegister', canRegister, 92, 91.99],
  ['canWeighIn', canWeighIn, 68, 67.99],
  ['isAtRisk', isAtRisk, 80, 80.01],
  ['isDangerous', isDangerous, 73.99, 74],
])('%s at 200 cm', (_name, predicate, yes, no) => {
  expect([predicate(yes, 200), predicate(no, 200), predicate(yes, undefined)]).toEqual([true, false, false]);
});

test('BMI by unit system', () => {
  expect(calculateBmi(0, 140, 70)).toBeCloseTo(20.09, 2);
  expect(calculateBmi(undefined, 80, 200)).toBe(20);
});

const policy = {
  requiredLength: 12,
  requiredUniqueCharacters: 1,
  maxLength: 64,
  requireDigit: true,
  requireLetter: true,
  requireLowerCase: false,
  requireUppercase: false,
  requireNonAlphanumeric: false,
};

test.each([
  ['abcdefghijk1', {}, true],
  ['abcdefghijkl', {}, false],
  ['123456789012', {}, false],
  [' abcdefghij1 ', {}, false],
  [`1${'a'.repeat(64)}`, {}, false],
  [`1${'a'.repeat(64)}`, { maxLength: 0 }, true],
  ['aaaaaaaaaaa1', { requiredUniqueCharacters: 5 }, false],
  ['abcdefghi jk1', { requireNonAlphanumeric: true }, true],
  ['Ébcdefghijk1', { requireUppercase: true }, false],
  ['abcdefghijk1', { requiredLength: undefined }, false],
])('password %p under %p', (password, changes, valid) => {
  expect(isPasswordValid(password, { ...policy, ...changes } as typeof policy)).toBe(valid);
});

test.each([
  ['a@b.co', true],
  ['a.b+c@my-club.example', true],
  ['a@b.my-club.example', false],
  ['.a@b.co', false],
  ['a..b@c.co', false],
  ['a b@c.co', false],
  ['a@@b.co', false],
])('e-mail %s', (email, valid) => expect(validateEmail(email)).toBe(valid));

test.each([
  [{ billingAddress: { country: 'IE' }, country: 'US' }, 'billingAddress', 'IE'],
  [{ billingAddress: {}, country: 'US' }, 'billingAddress', 'GB'],
  [{ country: 'US' }, 'shippingAddress', 'US'],
  [{}, '', 'GB'],
])('country of %j in %p', (values, section, expected) => {
  expect(getCountry(values, section)).toBe(expected);
});
