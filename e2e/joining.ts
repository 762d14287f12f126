import { expect, type Page } from '@playwright/test';

/** The blank at its end is part of it. */
export const newPassword = 'apples and 4 pears ';

export const fillIn = async (page: Page, fields: Record<string, string>) => {
  for (const [testId, text] of Object.entries(fields)) await page.getByTestId(testId).fill(text);
};

/** Gets from each field to the next by Return. */
const typeThrough = async (page: Page, fields: Record<string, string>) => {
  for (const [index, [testId, text]] of Object.entries(fields).entries()) {
    const field = page.getByTestId(testId);
    if (index > 0) await expect(field).toBeFocused();
    await field.fill(text);
    await field.press('Enter');
  }
};

export const tap = async (page: Page, ...testIds: string[]) => {
  for (const testId of testIds) await page.getByTestId(testId).last().click();
};

const turnWheels = async (page: Page, entries: string[]) => {
  for (const [column, entry] of entries.entries())
    await page.getByRole('listbox').nth(column).selectOption(entry);
  await page.getByRole('button', { name: 'Done' }).click();
};

export const measure = async (page: Page, what: 'Weight' | 'Height', ...entries: string[]) => {
  await tap(page, `${what}Picker`);
  await turnWheels(page, entries);
};

export const choose = async (page: Page, dropdown: string, entry: string) => {
  await page.getByLabel(dropdown, { exact: true }).click();
  await turnWheels(page, [entry]);
};

export const bornOn = async (page: Page, day: string) => {
  await tap(page, 'DatePicker');
  await page.locator('input[type=date]').fill(day);
  await page.getByRole('button', { name: 'Confirm', exact: true }).click();
};

export const introduceAnn = async (page: Page) => {
  await typeThrough(page, { FirstNameField: 'Ann', LastNameField: 'Lee' });
  await bornOn(page, '1980-03-03');
  await tap(page, 'FemaleButton', 'PregnacyNoButton', 'BreastfeedingNoButton');
  await measure(page, 'Weight', '12', '0.0');
  await measure(page, 'Height', "5'", '6"');
};

export const chooseSecrets = async (page: Page) => {
  await typeThrough(page, { PasswordField: newPassword, ConfirmPasswordField: newPassword });
  await choose(page, 'Please choose a security question', 'What was your first pet called?');
  await fillIn(page, { SecurityAnswerField: 'Pickle' });
};

export const checkCard = async (page: Page, email: string, region: string, card: string, pin: string) => {
  await typeThrough(page, { EmailAddressField: email, ConfirmEmailAddressField: email });
  await choose(page, 'Select your region', region);
  await typeThrough(page, { GroupRegistrationCardField: card, GroupRegistrationPinField: pin });
  await tap(page, 'GroupRegistrationNextButton');
};
