import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { club, GRANT, grantOf, holdTime, openApp, type Reply, settle, type TestApp } from '@tests/harness';
import { AccessibilityInfo } from 'react-native';
import { UnitSystem } from '@/config/unitSystem';
import { toCentimeters } from '@/forms/measures/heightPickerData';
import { weightScaleFor } from '@/forms/measures/weightPickerData';
import { changeField } from '@/forms/state/formState';
import { navigation } from '@/navigation/layer';
import { dayjs, getDateOnlyFromLocal } from '@/platform/dates';
import { openPicker } from '@/ui/inputs/dataPicker';
import { GroupRegistrationWizard } from './group/GroupRegistrationWizard';
import { OnlinePreRegistrationWizard, OnlineRegistrationWizard } from './online/onlineWizards';
import { AccountRecoveryWizard } from './recovery/AccountRecoveryWizard';

type Values = Record<string, unknown>;

const submit = async (app: TestApp, form: string, values: Values) => {
  act(() => {
    for (const [field, value] of Object.entries(values)) app.store.dispatch(changeField(form, field, value));
  });
  await settle();
  fireEvent.press(screen.getByTestId(/^(GroupRegistration|AccountRecovery)?NextButton$/));
  await settle();
};

const aged = (years: number, daysShort = 0) => ({
  dateOfBirth: getDateOnlyFromLocal(dayjs().subtract(years, 'year').add(daysShort, 'day').toDate()),
});
const metric = (initialWeight: number, height: number) => ({ initialWeight, height });
const at5ft6 = (stones: string, pounds: string) =>
  metric(
    weightScaleFor(UnitSystem.IMPERIAL, true).toKilograms([stones, pounds]),
    toCentimeters(["5'", '6"'], UnitSystem.IMPERIAL),
  );

const ann = {
  firstName: 'Ann',
  lastName: 'Lee',
  gender: 'Female',
  isPregnant: 0,
  isBreastfeeding: 0,
  activeEatingDisorder: 0,
  hasMedicalConditions: 0,
  ...aged(40),
  ...metric(80, 170),
};

const card = (cardNumber: string, pin: string, email = 'ann@example.org') => ({
  email,
  emailConfirm: email,
  region: 1,
  cardNumber,
  pin,
});

const openGroupMedicalCheck = async () => {
  const app = openApp();
  await app.showScreen(GroupRegistrationWizard, {});
  await submit(app, 'cardCheck', card('40020001', '20260'));
  return app;
};

const underweight = /shows .*underweight/;
const healthy = /^Fantastic!/;

test.each<[string, Values, RegExp | undefined]>([
  ['18 today', aged(18), undefined],
  ['18 tomorrow', aged(18, 1), /membership to over 18s/],
  ['pregnant', { isPregnant: 1 }, /^Congratulations/],
  ['breastfeeding', { isBreastfeeding: 1 }, undefined],
  ['an eating disorder', { activeEatingDisorder: 1 }, /^Thank you for letting us know/],
  ['a condition, advice unread', { hasMedicalConditions: 1 }, /^Please make sure you have/],
  ['a condition, advice read', { hasMedicalConditions: 1, medicalConditionTerms: true }, undefined],
  ['a BMI of 20 that divides to a hair more', metric(39.2, 140), underweight],
  ['a BMI just over 20', metric(57.9, 170), healthy],
  ['a BMI just under 23', metric(66.4, 170), healthy],
  ['a BMI of 23', metric(92, 200), undefined],
  ['8 st 11½ at 5 ft 6', at5ft6('8', '11.5'), underweight],
  ['10 st 2 at 5 ft 6', at5ft6('10', '2.0'), healthy],
  ['10 st 3 at 5 ft 6', at5ft6('10', '3.0'), undefined],
])('joining online: %s', async (_who, answers, refusal) => {
  const app = openApp();
  await app.showScreen(OnlineRegistrationWizard, {});
  await submit(app, 'medicalCheck', { ...ann, ...answers });
  expect(screen.getByLabelText(`Step ${refusal ? 1 : 2} of 2`)).toBeTruthy();
  if (refusal) expect(screen.getByText(refusal)).toBeTruthy();
});

const press = (testID: string) => () => fireEvent.press(screen.getByTestId(testID));
const choose = (title: string) => () => {
  const stopHosting = openPicker.subscribe(() => {});
  press('ChooseDropdownOption')();
  openPicker.get()?.answer({ type: 'confirm', value: [title] });
  stopHosting();
};

test.each([
  [
    'Please fill in your first name',
    OnlineRegistrationWizard,
    () => fireEvent.changeText(screen.getByTestId('FirstNameField'), 'A'),
    undefined,
  ],
  ['Please choose an option to continue', OnlineRegistrationWizard, press('FemaleButton'), undefined],
  [
    'Please agree to our terms and conditions to continue',
    OnlineRegistrationWizard,
    press('AddToTermsCheckbox'),
    ann,
  ],
  [
    'Please choose a security question',
    OnlineRegistrationWizard,
    choose('What was your first pet called?'),
    ann,
  ],
  ['Please select your region', GroupRegistrationWizard, choose('Ireland'), undefined],
  [
    'Please enter your date of birth',
    AccountRecoveryWizard,
    () => {
      press('DatePicker')();
      fireEvent.press(screen.getByText('Confirm'));
    },
    undefined,
  ],
])('"%s" goes once that is done', async (message, Wizard, answer, firstPage) => {
  const app = openApp();
  await app.showScreen(Wizard, {});
  if (firstPage) await submit(app, 'medicalCheck', firstPage);
  await submit(app, 'medicalCheck', {});
  expect(screen.getAllByText(message)).toBeTruthy();
  answer();
  await waitFor(() => expect(screen.queryByText(message)).toBeNull());
});

test('an iPhone says why an answer keeps somebody from joining', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  const app = openApp();
  await app.showScreen(OnlineRegistrationWizard, {});
  await submit(app, 'medicalCheck', { ...ann, isPregnant: 1 });
  expect(announce).toHaveBeenCalledWith(expect.stringMatching(/^Congratulations/), { queue: true });
});

test.each<[string, Values, number]>([
  ['16 today, pregnant and light', { ...aged(16), isPregnant: 1, ...metric(50, 180) }, 3],
  ['16 tomorrow', aged(16, 1), 2],
])('joining a group: %s', async (_who, answers, step) => {
  await submit(await openGroupMedicalCheck(), 'medicalCheck', { ...ann, ...answers });
  expect(screen.getByLabelText(`Step ${step} of 3`)).toBeTruthy();
});

test.each([
  [1, card('40010002', '22222', 'online.member@example.org'), 'Go to login'],
  [2, card('40010001', '11111', 'group.member@example.org'), 'Go to login'],
  [3, card('40010001', '11111'), 'Recover my account'],
  [5, card('40020001', '99999'), 'Try again'],
  [6, card('40060001', '20260'), 'Contact us'],
  [7, card('40020001', '20260', 'online.member@example.org'), 'Go to login'],
  [8, card('40080001', '20260'), 'Try again'],
])('card flow %i is told', async (flow, values, button) => {
  const app = openApp();
  await app.showScreen(GroupRegistrationWizard, {});
  await submit(app, 'cardCheck', values);
  expect(app.store.getState().view.components.membershipCardCountry.flow).toBe(flow);
  fireEvent.press(screen.getByText(button));
  expect(app.navigation.dismissModal).toHaveBeenCalledTimes(button === 'Try again' ? 0 : 1);
  expect(screen.queryByText(button)).toBeNull();
  expect(screen.getByLabelText('Step 1 of 3')).toBeTruthy();
});

const strictRules = { requiredLength: 8, requiredUniqueCharacters: 1, requireUppercase: true };
const emailTaken = { error: { fields: [{ field: 'email', message: 'Taken meanwhile' }] } };

const lastAnswers = {
  password: 'apples and 4 pears',
  passwordConfirm: 'apples and 4 pears',
  securityQuestionId: '1',
  securityQuestionAnswer: 'Rex',
  zip: 'M1 1AE',
  termsAndConditions: true,
};

test.each([
  [
    'a password rule that has no row',
    'GET /password-validation',
    { status: 200, body: { data: strictRules } },
    'Your password should contain at least 1 capital letter',
  ],
  ['an answer of an earlier step', 'POST /accounts/', { status: 400, body: emailTaken }, 'Taken meanwhile'],
])('the last step tells a refusal for %s', async (_why, call, reply, told) => {
  club.answer(call, reply);
  const app = await openGroupMedicalCheck();
  await submit(app, 'medicalCheck', ann);
  await submit(app, 'personalDetails', lastAnswers);
  expect(screen.getByText(told)).toBeTruthy();
});

const taken: Reply = { status: 400, body: emailTaken };

test.each<[string, Record<string, Reply>, Reply, number]>([
  ['made by the first try, which is told once', grantOf(), { status: 200, body: {} }, 1],
  ['somebody else’s', { [GRANT]: { status: 400, body: { error: 'invalid_grant' } } }, taken, 0],
])('an address refused at the second try may be %s', async (_whose, login, lateAnswer, moves) => {
  const close = jest
    .spyOn(navigation, 'dismissAllModals')
    .mockClear()
    .mockReturnValue(new Promise(() => {}));
  const pass = holdTime();
  const app = await openGroupMedicalCheck();
  await submit(app, 'medicalCheck', ann);
  club.answerAll({ 'POST /accounts/': taken, ...login });
  const answerFirst = club.holdOnce('POST /accounts/');
  await submit(app, 'personalDetails', lastAnswers);
  pass(10_000);
  await submit(app, 'personalDetails', {});
  expect(screen.queryAllByText('Taken meanwhile')).toHaveLength(1 - moves);
  answerFirst(lateAnswer);
  await settle();
  expect(close).toHaveBeenCalledTimes(moves);
});

const openOnlineDetails = async () => {
  const app = openApp();
  await app.showScreen(OnlineRegistrationWizard, {});
  await submit(app, 'medicalCheck', ann);
  const held = (field: string) => app.store.getState().form.personalDetails?.values[field];
  return { ...app, held };
};

test('a password is held as it was typed: logging in asks for it so', async () => {
  const { held } = await openOnlineDetails();
  for (const field of ['PasswordField', 'ConfirmPasswordField'])
    fireEvent.changeText(screen.getByTestId(field), 'apples and 4 pears ');
  expect([held('password'), held('passwordConfirm')]).toEqual(Array(2).fill('apples and 4 pears '));
});

test.each([
  [['IE', 'GB'], '07700 900 123'],
  [['IE', 'JE'], '07700900123'],
  [['IE'], '077 0090012'],
])(
  'after a look at the countries %j the phone number that is sent is the one on show',
  async (countries, number) => {
    const { store, held } = await openOnlineDetails();
    fireEvent.changeText(screen.getByTestId('PhoneNumberField'), '07700900123');
    for (const country of countries)
      act(() => void store.dispatch(changeField('personalDetails', 'country', country)));
    expect([held('phoneNumber'), screen.getByTestId('PhoneNumberField').props.value]).toEqual([
      number,
      number,
    ]);
  },
);

test.each([
  ['What was your first pet called?', 'Pickle'],
  ['What was your childhood phone number?', ''],
])('%s takes over what stood in the answer as %j', async (question, answer) => {
  const stopHosting = openPicker.subscribe(() => {});
  const { held } = await openOnlineDetails();
  fireEvent.changeText(screen.getByTestId('SecurityAnswerField'), 'Pickle');
  fireEvent.press(screen.getByText('Please choose a security question'));
  openPicker.get()?.answer({ type: 'confirm', value: [question] });
  await settle();
  expect(screen.getByText(question)).toBeTruthy();
  const shown = screen.getByTestId('SecurityAnswerField').props.value;
  expect([held('securityQuestionAnswer'), shown]).toEqual([answer, answer]);
  stopHosting();
});

test('a step that gets no answer can be sent again, and moves on once', async () => {
  const pass = holdTime();
  const arrive = club.delayOnce('/cards');
  const app = openApp();
  await app.showScreen(GroupRegistrationWizard, {});
  await submit(app, 'cardCheck', card('40020001', '20260'));
  pass(10_000);
  await submit(app, 'cardCheck', {});
  expect(screen.getByLabelText('Step 2 of 3')).toBeTruthy();
  await submit(app, 'medicalCheck', ann);
  arrive();
  await settle();
  expect(screen.getByLabelText('Step 3 of 3')).toBeTruthy();
});

test('security questions that don’t come can be asked for again', async () => {
  const pass = holdTime();
  club.answerOnce('GET /security-questions', 'hangs');
  await openOnlineDetails();
  pass(10_000);
  fireEvent.press(screen.getByText('Try again'));
  await settle();
  expect(screen.queryByText('Try again')).toBeNull();
  expect(club.calls('GET /security-questions')).toHaveLength(2);
});

test('a phone number that answers the security question is kept as it is typed', async () => {
  const { store, held } = await openOnlineDetails();
  act(() => void store.dispatch(changeField('personalDetails', 'securityQuestionId', '2')));
  fireEvent.changeText(screen.getByTestId('SecurityAnswerField'), '+447700900123');
  await settle();
  const shown = screen.getByTestId('SecurityAnswerField').props.value;
  expect([held('securityQuestionAnswer'), shown]).toEqual(['+447700900123', '+447700900123']);
});

test('pre-registration asks for the address to be verified, and sends nothing', async () => {
  const app = openApp();
  await app.showScreen(OnlinePreRegistrationWizard, {});
  await submit(app, 'medicalCheck', ann);
  fireEvent.press(screen.getByText('Resend email'));
  await settle();
  expect(screen.getByText('Please verify your email')).toBeTruthy();
  expect(club.calls()).toEqual([]);
});
