import type { AppDispatch } from '@/store/types';
import { address } from './addressRules';

const whole = { addressLine1: '12', city: 'Whitby', county: 'Yorkshire', zip: 'ec1a1bb' };

test.each<[string, Record<string, string>, string[]]>([
  [
    'no country goes by the market',
    { addressLine1: '12', city: 'Whitby' },
    ['zip.required', 'county.required', 'country.required'],
  ],
  ['a British postcode has its form', { ...whole, country: 'GB', zip: 'Q1 1AA' }, ['zip.formatError']],
  [
    'a line holds 30 characters',
    { ...whole, country: 'GB', addressLine2: 'x'.repeat(30), addressLine3: 'x'.repeat(31) },
    ['addressLine3.maxLength'],
  ],
  [
    'Ireland wants a county and any Eircode',
    { ...whole, country: 'IE', county: '', zip: '?' },
    ['county.required'],
  ],
  ['Cyprus wants neither', { ...whole, country: 'CY', county: '', zip: '' }, []],
  ['America wants a state', { ...whole, country: 'US', zip: '12345 6789' }, ['state.required']],
  ['elsewhere a first line will do', { country: 'FR' }, ['addressLine1.required']],
])('%s', (_what, values, expected) => {
  const faults = Object.entries(address()).flatMap(([field, { validators }]) => {
    const failed = validators.find(
      ({ rule }) => !rule(values[field], values, field, jest.fn() as AppDispatch),
    );
    return failed ? [failed.message] : [];
  });
  expect(faults).toMatchObject(expected.map((key) => ({ locale: `validation.errors.${key}` })));
});
