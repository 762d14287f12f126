import type { Page } from '@playwright/test';
import { buildProfile } from './buildProfile';
import { type Club, expect, pressAgain, test, untilPressable } from './club';
import { bornOn, checkCard, chooseSecrets, fillIn, introduceAnn, measure, newPassword, tap } from './joining';
import { lesson } from './lesson';

const ann = 'ann.lee@example.org';

// West of Greenwich, where a day held as midnight UTC is easily shown as the one before.
test.use({ timezoneId: 'America/Los_Angeles' });

const begin = async (page: Page, club: Club, way: 'Join now' | 'Register for TethraOnline') => {
  await page.goto(club.app);
  await tap(page, 'JoinTodayButton');
  await page.getByRole('button', { name: way }).last().click();
};

const accountsSent = (page: Page) => {
  const bodies: Record<string, unknown>[] = [];
  page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().endsWith('/accounts/'))
      bodies.push(request.postDataJSON());
  });
  return bodies;
};

const signInAsAnn = async (page: Page) => {
  await expect(page.getByText('All that’s left to do now is log in')).toBeVisible();
  const kept = await page.evaluate(() =>
    JSON.stringify([{ ...localStorage }, { ...sessionStorage }, location.href]),
  );
  expect(kept).not.toMatch(/pears|Pickle|20260|1980/);
  await tap(page, 'LoginButton');
  await fillIn(page, { UsernameField: ann, PasswordField: newPassword });
  await tap(page, 'SignInButton');
};

test('a visitor joins online despite refusals, builds a profile and arrives at the first lesson', async ({
  page,
  club,
}) => {
  test.slow();
  const sent = accountsSent(page);
  const next = page.getByTestId('NextButton');
  await begin(page, club, 'Join now');
  await next.click();
  await expect(page.getByText('Please fill in your first name')).toBeInViewport();
  await introduceAnn(page);
  await expect(page.getByTestId('DatePicker')).toHaveText('03/03/1980');
  await tap(page, 'EatingDisordersNoButton', 'MedicalConditionsNoButton');

  await measure(page, 'Height', "6'", '6"');
  await next.click();
  await expect(page.getByRole('link', { name: 'Go to public website' })).toBeVisible();
  await expect(next).toBeDisabled();
  await measure(page, 'Height', "5'", '6"');
  await pressAgain(page, next);

  await expect(page.getByText('Ann', { exact: true })).toBeVisible();
  const taken = 'online.member@example.org';
  await fillIn(page, { EmailAddressField: taken, ConfirmEmailAddressField: taken });
  await chooseSecrets(page);
  await fillIn(page, { AddressLookupField: '12 mill la' });
  await page.getByRole('button', { name: /^12 Mill Lane/ }).click();
  await expect(page.getByTestId('Postcode')).toHaveValue('WF10 1AA');
  const phoneNumber = page.getByTestId('PhoneNumberField');
  await phoneNumber.pressSequentially('+441234557890');
  await expect(phoneNumber).toHaveValue('01234 557 890');
  for (const key of [...Array(5).fill('ArrowLeft'), 'Backspace', '6']) await phoneNumber.press(key);
  await expect(phoneNumber).toHaveValue('01234 567 890');
  await tap(page, 'AddToTermsCheckbox');
  await expect(page.getByTestId('AddToTermsCheckbox')).toBeChecked();
  await next.click();
  await expect(page.getByText('This email address is already registered')).toBeInViewport();

  await fillIn(page, { EmailAddressField: ann, ConfirmEmailAddressField: ann });
  await page.route('**/accounts/', (route) => route.abort(), { times: 1 });
  await pressAgain(page, next);
  await expect(page.getByText("Oops, something's gone wrong!")).toBeInViewport();
  await untilPressable(page);
  await next.dblclick();

  await signInAsAnn(page);
  expect(sent).toHaveLength(3);
  expect(sent[2]).toMatchObject({
    email: ann,
    gender: 'Female',
    dateOfBirth: '1980-03-03T00:00:00.000Z',
    initialWeight: expect.closeTo(76.2, 1),
    height: expect.closeTo(167.6, 0),
    addressLine1: '12',
    addressLine2: 'Mill Lane',
    addressLine3: '',
    country: 'GB',
    phoneNumber: '01234 567 890',
    securityQuestionId: 1,
    receiveSupportEmails: false,
    isGroupRegister: false,
  });
  await buildProfile(page, 'online');
  await expect(lesson(page).getByText('Hi Ann')).toBeVisible();
});

test('a visitor with a card mends a wrong PIN, joins, builds a profile and arrives at the first lesson', async ({
  page,
  club,
}) => {
  test.slow();
  const sent = accountsSent(page);
  const next = page.getByTestId('GroupRegistrationNextButton');
  await begin(page, club, 'Register for TethraOnline');
  await checkCard(page, ann, 'Ireland', '40030001', '99999');
  await expect(page.getByText('Card and pin problem')).toBeVisible();
  await page.getByRole('button', { name: 'Try again' }).click();
  await fillIn(page, { GroupRegistrationPinField: '20260' });
  await pressAgain(page, next);

  await expect(page.getByLabel('Step 2 of 3')).toBeVisible();
  await introduceAnn(page);
  await next.click();
  await chooseSecrets(page);
  await fillIn(page, { PhoneNumberField: '0871234567', AddressLine1: '3 Church Street' });
  await tap(page, 'AddToTermsCheckbox', 'AddToSupportEmailCheckbox');
  await expect(page.getByTestId('AddToSupportEmailCheckbox')).toBeChecked();
  // The wizard is closed while the account is being made.
  await page.route(
    '**/accounts/',
    async (route) => {
      await page.getByRole('button', { name: 'Close' }).last().click();
      await expect(next).toBeHidden();
      await route.continue();
    },
    { times: 1 },
  );
  await next.click();

  await signInAsAnn(page);
  expect(sent).toMatchObject([
    { region: 3, phoneNumber: '087 1234567', receiveConsultantSupportEmails: true, isGroupRegister: true },
  ]);
  expect(sent[0]).not.toHaveProperty('country');
  await buildProfile(page, 'group');
  await expect(lesson(page).getByText('Hi Ann')).toBeVisible();
});

test('a member with a card recovers a forgotten address, and can check another card afterwards', async ({
  page,
  club,
}) => {
  const next = page.getByTestId('AccountRecoveryNextButton');
  await begin(page, club, 'Register for TethraOnline');
  await checkCard(page, ann, 'United Kingdom', '40010001', '11111');
  await page.getByRole('button', { name: 'Recover my account' }).click();
  await bornOn(page, '1986-04-17');
  await next.click();
  await expect(page.getByText('What was your first pet called?')).toBeVisible();
  await fillIn(page, { SecurityAnswerField: 'Rex' });
  await next.click();
  await expect(page.getByText('Please check your answer')).toBeVisible();
  await fillIn(page, { SecurityAnswerField: ' biscuit ' });
  await pressAgain(page, next);
  await expect(page.getByText('group.member@example.org')).toBeVisible();
  await next.click();
  await expect(page.getByTestId('UsernameField')).toBeVisible();

  await page.getByRole('button', { name: /card/i }).last().click();
  await expect(page.getByTestId('GroupRegistrationPinField')).toHaveValue('');
  await checkCard(page, ann, 'United Kingdom', '40060001', '20260');
  await page.getByRole('button', { name: 'Contact us' }).last().click();
  await expect(
    page
      .getByTestId('ContactUsPostcode')
      .or(page.getByRole('heading', { name: /contact/i }))
      .first(),
  ).toBeVisible();
});
