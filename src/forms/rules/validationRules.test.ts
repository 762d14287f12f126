import { openApp } from '@tests/harness';
import dayjs from 'dayjs';
import { validateForm } from '../state/enhancedFormActions';
import { initializeForm, registerField } from '../state/formState';
import { createSimpleRequiredValidation } from './createSimpleRequiredValidation';
import * as joining from './registrationValidationRules';
import { provideRuleServices } from './services';
import type { FormValidationConfig, FormValues } from './types';
import * as rules from './validationRules';

const services = {
  profileHeight: jest.fn(),
  userName: () => 'ann',
  checkUserNameRegistered: jest.fn(),
  validateWeight: jest.fn(),
  updateWeight: jest.fn(),
};

/** What each failing field reports: its message key, else its code. */
const failures = async (config: FormValidationConfig, values: FormValues) => {
  const { store } = openApp();
  provideRuleServices(services);
  store.dispatch(initializeForm('form', values));
  for (const field of Object.keys(config)) store.dispatch(registerField('form', field));
  const { errors } = await store.dispatch(validateForm(config, 'form'));
  return Object.fromEntries(
    Object.entries(errors).map(([field, { message, code }]) => [
      field,
      typeof message === 'object' ? message.locale.replace('validation.errors.', '') : code,
    ]),
  );
};

beforeEach(() => {
  for (const service of Object.values(services)) if (jest.isMockFunction(service)) service.mockReset();
  for (const check of ['validateWeight', 'updateWeight'] as const) {
    services[check].mockReturnValue(async () => undefined);
  }
  services.checkUserNameRegistered.mockImplementation((name: string) => async () => name === 'free.name');
});

const yearsAgo = (years: number, days = 0) =>
  new Date(`${dayjs().subtract(years, 'year').add(days, 'day').format('YYYY-MM-DD')}T00:00:00Z`);

test.each<[string, FormValidationConfig, FormValues, Record<string, string | undefined>]>([
  ['phone asked for', joining.phoneNumberVal(true), {}, { phoneNumber: 'phoneNumber.required' }],
  ['phone not asked for', joining.phoneNumberVal(false), {}, {}],
  [
    'short phone',
    joining.phoneNumberVal(false),
    { phoneNumber: '01234 567' },
    { phoneNumber: 'phoneNumber.invalid' },
  ],
  ['phone of an unknown country', joining.phoneNumberVal(true), { phoneNumber: 'x', country: 'FR' }, {}],
  [
    'joined a group tomorrow',
    rules.groupJoinDateVal,
    { groupJoinDate: dayjs().add(1, 'day').toDate() },
    { groupJoinDate: 'groupJoinDate.past' },
  ],
  ['joined a group today', rules.groupJoinDateVal, { groupJoinDate: new Date() }, {}],
  [
    'a diet, but none chosen',
    rules.hasDietaryPref,
    { NoPreference: 1 },
    { NoPreference: 'NoPreference.noPreference' },
  ],
  [
    'a new password, mistyped',
    rules.newPasswordAndConfirm,
    { newPassword: 'long enough 123', passwordConfirm: 'long enough 124' },
    { passwordConfirm: 'passwordConfirm.match' },
  ],
  [
    "low for the form's own height",
    rules.initialWeightMobile('form'),
    { initialWeight: 80, height: 200 },
    { initialWeight: 'targetWeight.bmiTooLow' },
  ],
  ['18 today', joining.dateOfBirthVal(), { dateOfBirth: yearsAgo(18) }, {}],
  [
    '18 tomorrow',
    joining.dateOfBirthVal(),
    { dateOfBirth: yearsAgo(18, 1) },
    { dateOfBirth: 'dateOfBirth.notAllowed' },
  ],
  ['17 in a group', joining.dateOfBirthVal(true), { dateOfBirth: yearsAgo(17) }, {}],
  [
    '15 in a group',
    joining.dateOfBirthVal(true),
    { dateOfBirth: yearsAgo(15) },
    { dateOfBirth: 'dateOfBirth.under16' },
  ],
  [
    'long biography',
    joining.biography,
    { biography: 'x'.repeat(141) },
    { biography: 'editProfileModal.form.biography.error' },
  ],
  ['longest biography', joining.biography, { biography: 'x'.repeat(140) }, {}],
  ['no biography', joining.biography, {}, {}],
  [
    'healthy BMI',
    joining.initialWeightValidation,
    { initialWeight: 66, height: 175 },
    { initialWeight: 'bmiNotAllowed' },
  ],
  [
    'low BMI',
    joining.initialWeightValidation,
    { initialWeight: 60, height: 175 },
    { initialWeight: 'bmiTooLow' },
  ],
  ['BMI for joining', joining.initialWeightValidation, { initialWeight: 71, height: 175 }, {}],
  [
    'low BMI in a group',
    joining.initialWeightGroupMobile('medicalCheck'),
    { initialWeight: 60, height: 175 },
    {},
  ],
  ['terms without conditions', joining.medicalTermsAndConditions, { hasMedicalConditions: 0 }, {}],
  [
    'terms with conditions',
    joining.medicalTermsAndConditions,
    { hasMedicalConditions: 1 },
    { medicalConditionTerms: 'medicalTermsNotAccepted' },
  ],
  ['no e-mail', rules.emailAndConfirm, {}, { email: 'email.required', emailConfirm: 'email.required' }],
  [
    'other e-mail',
    rules.emailAndConfirm,
    { email: 'a@b.co', emailConfirm: 'a@c.co' },
    { emailConfirm: 'emailConfirm.match' },
  ],
  ['accented e-mail', rules.emailVal, { email: 'zoë@b.co' }, { email: 'email.noDiacritics' }],
  ['half an e-mail', rules.emailVal, { email: 'a@b' }, { email: 'email.validator' }],
  ['weak password', rules.passwordAndConfirm, { password: 'abc', passwordConfirm: 'abc' }, { password: '' }],
  [
    'good password',
    rules.passwordAndConfirm,
    { password: 'abcdefghijk1', passwordConfirm: 'abcdefghijk1' },
    {},
  ],
  [
    'spaced answer',
    rules.securityAnswer,
    { securityQuestionAnswer: ' Rex' },
    { securityQuestionAnswer: 'securityQuestionAnswer.whitespace' },
  ],
  [
    'short answer',
    rules.securityAnswer,
    { securityQuestionAnswer: 'R' },
    { securityQuestionAnswer: 'securityQuestionAnswer.minlength' },
  ],
  ['lowest height', rules.height('form'), { height: 60 }, { height: 'height.tooLow' }],
  ['low height', rules.height('form'), { height: 60.5 }, {}],
  ['no edited weight', rules.editWeighInWeight('form'), {}, { currentWeight: 'currentWeight.required' }],
  ['no target', rules.targetWeightProfile('form'), {}, { targetWeight: 'targetWeight.required' }],
  [
    'a low target, whose BMI isn’t judged',
    rules.targetWeightProfile('form'),
    { targetWeight: 30, height: 180 },
    {},
  ],
  [
    'a start weight at the limit',
    rules.buildProfileStartWeightValidation('form'),
    { startWeight: 317.515 },
    { startWeight: expect.stringMatching(/high/i) },
  ],
  ['greatest height', rules.height('form'), { height: 236.22 }, { height: 'height.tooHigh' }],
  [
    'card of 10',
    rules.membershipCardNumber,
    { cardNumber: '1234567890' },
    { cardNumber: 'cardNumber.range' },
  ],
  ['card of 12', rules.membershipCardNumber, { cardNumber: '123456789012' }, {}],
  ['PIN of 4', rules.membershipCardPin, { pin: '1234' }, { pin: 'pin.length' }],
  [
    'upper weight limit',
    rules.weightRangeOnly('form'),
    { initialWeight: 317.515 },
    { initialWeight: 'initialWeight.tooHigh' },
  ],
  [
    'lower weight limit',
    rules.weightRangeOnly('form'),
    { initialWeight: 19.0509 },
    { initialWeight: 'initialWeight.tooLow' },
  ],
  ['weight within the limits', rules.weightRangeOnly('form'), { initialWeight: 19.051 }, {}],
  ['own user name', rules.username, { userName: 'ann' }, {}],
  ['free user name', rules.username, { userName: 'free.name' }, {}],
  ['taken user name', rules.username, { userName: 'bob' }, { userName: 'userName.alreadyregistered' }],
  ['ill-formed user name', rules.username, { userName: 'a._b' }, { userName: 'userName.invalid' }],
  ['blank name', createSimpleRequiredValidation('firstName'), {}, { firstName: 'firstName.required' }],
  ['answer 0', createSimpleRequiredValidation('isPregnant'), { isPregnant: 0 }, {}],
])('%s', async (_case, config, values, expected) => {
  expect(await failures(config, values)).toEqual(expected);
});

test.each([
  [70, 'targetWeight.bmiDangerous', 'targetWeight.bmiTooLow', 'targetWeight.bmiDangerous'],
  [78, 'targetWeight.bmiTooLow', 'targetWeight.bmiTooLow', 'targetWeight.bmiTooLow'],
  [90, 'targetWeight.bmiTooLow', undefined, undefined],
  [92, undefined, undefined, undefined],
  ['', 'startWeight.required', 'targetWeight.required', 'targetWeight.bmiDangerous'],
])('%p kg at 200 cm as start, target and amended weight', async (weight, start, target, amended) => {
  services.profileHeight.mockReturnValue(200);
  const startRules = rules.journeyStartWeightValidation('form');
  expect((await failures(startRules, { initialWeight: weight })).initialWeight).toBe(start);
  const targetRules = rules.targetWeightMobile('targetWeight');
  expect((await failures(targetRules, { targetWeight: weight })).targetWeight).toBe(target);
  const amendRules = rules.amendTargetWeightValidation('targetWeight');
  expect((await failures(amendRules, { targetWeight: weight })).targetWeight).toBe(amended);
});

test('only a weight in range is sent for an edited weigh-in', async () => {
  await failures(rules.weighInWeight(true), { currentWeight: 5 });
  expect(services.updateWeight).not.toHaveBeenCalled();
  await failures(rules.weighInWeight(true), { currentWeight: 80 });
  expect(services.updateWeight).toHaveBeenCalledWith(true);
  await failures(rules.weighInWeight(), { currentWeight: 5 });
  expect(services.validateWeight).toHaveBeenCalledWith(5);
});

test('no user name is looked up that fails an earlier rule', async () => {
  await failures(rules.username, { userName: 'ab' });
  expect(services.checkUserNameRegistered).not.toHaveBeenCalled();
});
