import { screenIds } from '@/config/screenIds';
import type { Phone } from '../driver';
import type { Roads } from '../road';

const NEXT = 'GroupRegistrationNextButton';
const email = 'ann.lee@example.org';
const password = 'apples and 4 pears';

/** An iPhone's wheel opens on the first entry; Android shows a list. */
async function chooseFirst(phone: Phone, entry: string) {
  const choice = phone.platform === 'ios' ? 'Done' : entry;
  await phone.doubleTap('ChooseDropdownOption', choice);
  await phone.press(choice);
}

async function bornOn(phone: Phone, day: string) {
  const noon = `${day}T12:00:00`;
  phone.host.disk('picker').set('date', noon);
  await phone.press('DatePicker');
  if (phone.platform === 'android') return phone.press('OK');
  await phone.raise('onChange', { timestamp: Date.parse(noon), utcOffset: 0 }, 'Date');
  await phone.press('Confirm');
}

async function turnFirstWheel(phone: Phone, picker: string, notches: number) {
  await phone.doubleTap(picker, 'Cancel');
  for (let turned = 0; turned < notches; turned += 1) {
    await phone.raise('onAccessibilityAction', { actionName: 'increment' });
  }
  await phone.press('Done');
}

async function introduceAnn(phone: Phone) {
  await phone.type('FirstNameField', 'Ann');
  await phone.submit('FirstNameField');
  await phone.type('LastNameField', 'Lee');
  await bornOn(phone, '1960-03-03');
  await phone.see('03/03/1960');
  for (const answer of ['FemaleButton', 'PregnacyNoButton', 'BreastfeedingNoButton'])
    await phone.press(answer);
  await turnFirstWheel(phone, 'WeightPicker', 12);
  await turnFirstWheel(phone, 'HeightPicker', 3);
}

async function chooseSecrets(phone: Phone) {
  await phone.type('PasswordField', password);
  await phone.type('ConfirmPasswordField', password);
  await chooseFirst(phone, 'What was your first pet called?');
  await phone.type('SecurityAnswerField', 'Pickle');
}

async function fillInCard(phone: Phone, card: string, pin: string) {
  await phone.type('EmailAddressField', email);
  await phone.type('ConfirmEmailAddressField', email);
  await chooseFirst(phone, 'United Kingdom');
  await phone.type('GroupRegistrationCardField', card);
  await phone.type('GroupRegistrationPinField', pin);
  await phone.press(NEXT);
}

async function checkCard(phone: Phone, card: string, pin: string) {
  await phone.press('JoinTodayButton');
  await phone.press(['SubscribeScrollView', 'Register for TethraOnline']);
  await fillInCard(phone, card, pin);
}

async function signIn(phone: Phone) {
  await phone.press('LoginButton');
  await phone.type('UsernameField', email);
  await phone.type('PasswordField', password);
  await phone.press('SignInButton');
  await phone.see('ContinueToBuildProfileButton');
}

export default {
  'a visitor joins online and signs in': async (phone) => {
    await phone.press('JoinTodayButton');
    await phone.press(['SubscribeScrollView', 'Join now']);
    await introduceAnn(phone);
    await phone.press('EatingDisordersNoButton');
    await phone.press('MedicalConditionsNoButton');
    await phone.press('NextButton');

    await phone.type('EmailAddressField', email);
    await phone.type('ConfirmEmailAddressField', email);
    await chooseSecrets(phone);
    await phone.type('AddressLookupField', '12 mill la');
    await phone.press(/^12 Mill Lane/);
    await phone.see('Postcode');
    await phone.type('PhoneNumberField', '01234567890');
    await phone.press('AddToTermsCheckbox');
    await phone.press('NextButton');
    await signIn(phone);
  },

  'a visitor joins with a group card and signs in': async (phone) => {
    await checkCard(phone, '40020001', '20260');
    await introduceAnn(phone);
    await phone.press(NEXT);

    await chooseSecrets(phone);
    await phone.press(NEXT);
    await phone.see('Please fill in your postcode');
    await phone.type('Postcode', 'M1 1AE');
    await phone.press('AddToTermsCheckbox');
    await phone.press(NEXT);
    await signIn(phone);
  },

  'a member with a card recovers a forgotten address': async (phone) => {
    await checkCard(phone, '40010001', '11111');
    await phone.press('Recover my account');
    await bornOn(phone, '1986-04-17');
    await phone.press('AccountRecoveryNextButton');
    await phone.type('SecurityAnswerField', 'Biscuit');
    await phone.press('AccountRecoveryNextButton');
    await phone.see('group.member@example.org');
    await phone.press('AccountRecoveryNextButton');
    await phone.see('UsernameField');
  },

  'the pre-registration, which nothing opens, leads from the medical check to the e-mail’s confirmation':
    async (phone) => {
      await phone.see('JoinTodayButton');
      await phone.open('showModal', screenIds.ONLINE_PRE_REGISTRATION);
      await introduceAnn(phone);
      await phone.press('EatingDisordersNoButton');
      await phone.press('MedicalConditionsNoButton');
      await phone.press('NextButton');
      await phone.see('Please verify your email');
    },

  'the card check works as a screen of its own, which nothing opens': async (phone) => {
    await phone.see('JoinTodayButton');
    await phone.open('showModal', screenIds.GROUP_REGISTRATION_CARD_CHECK);
    await fillInCard(phone, '40010001', '11111');
    await phone.see('Recover my account');
  },
} satisfies Roads;
