import { UnitSystem } from '@/config/unitSystem';
import type { GetMessage } from '@/messages/catalogue';
import { getRejoiningMemberValidationSchema } from './schemas';
import { inlineWeight } from './steps/InlineWeightDisplay';
import { contactDetailsOf, hasLapsedLessThan4Weeks, initialRejoinValues, type RejoinValues } from './values';

const contact = {
  firstName: 'Joy',
  lastName: 'Campbell',
  country: 'GB',
  addressLine1: '4 Mill Lane',
  city: 'Ripon',
  county: 'Yorkshire',
  zip: 'HG4 1AA',
  phoneNumber: '01234567890',
};
const sound = {
  ...initialRejoinValues(contactDetailsOf(contact), 200),
  healthEatingDisorder: 1,
  healthMedicalDiagnosis: 1,
  healthPregnant: 1,
  currentWeight: 100,
};
const getMessage = ((key: string) => key.split('.').slice(-2).join('.')) as GetMessage;

test.each<[number, Partial<RejoinValues>, string[]]>([
  [1, { healthPregnant: -1 }, ['isPregnant.required']],
  [1, { healthMedicalDiagnosis: 0 }, ['hasMedicalCondition.checkBoxText']],
  [2, { currentHeight: 0 }, ['height.required']],
  [2, { currentHeight: 59.9 }, ['height.tooLow']],
  [2, { currentHeight: 236.22, currentWeight: 317.515 }, []],
  [2, { currentWeight: 80 }, ['validation.atRiskBMI']],
  [2, { currentWeight: 72 }, ['validation.dangerousBMI']],
  [3, {}, []],
  [3, { county: '', zip: '123' }, ['county.required', 'zip.formatError']],
  [3, { country: 'US', zip: '90210' }, ['state.required', 'phoneNumber.invalid']],
  [3, { country: 'FR', county: '', zip: 'x', phoneNumber: '1' }, []],
  [4, {}, ['targetWeight.required']],
  [4, { continueJourneyConfirmed: true }, []],
  [4, { targetWeight: 80 }, ['targetWeight.bmiTooLow']],
  [4, { targetWeight: 72 }, ['targetWeight.bmiDangerous']],
  [4, { targetWeight: 317.515 }, ['initialWeight.tooHigh']],
])('step %d refuses %j with %j', (index, changes, errors) => {
  const schema = getRejoiningMemberValidationSchema({ index, isFemale: true, getMessage });
  expect(Object.values(schema?.({ ...sound, ...changes }) ?? [null])).toEqual(errors);
});

test.each([
  ['+44 7700 900123', '07700 900 123'],
  ['07700 900123 or 900124', ''],
])('the stored phone number %s is shown as "%s", and never cut', (phoneNumber, shown) =>
  expect(initialRejoinValues(contactDetailsOf({ ...contact, phoneNumber })).phoneNumber).toBe(shown),
);

test.each([
  ['2026-02-01T01:00:00Z', true],
  ['2026-02-01T00:00:00Z', false],
  [undefined, true],
])('run out at %s, the lapse on 1 March is short: %s', (date, isShort) =>
  expect(hasLapsedLessThan4Weeks(date, Date.parse('2026-03-01T00:00:00Z'))).toBe(isShort),
);

test.each([
  [70, UnitSystem.METRIC, '70 kg'],
  [70, UnitSystem.IMPERIAL, '11 st 0.5 lbs'],
  [63.5, UnitSystem.IMPERIAL, '10 st'],
])('%d kg in units %d reads %s', (weight, weightUnit, text) =>
  expect(inlineWeight({ weight, weightUnit })).toBe(text),
);
