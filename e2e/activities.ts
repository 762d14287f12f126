import type { Page } from '@playwright/test';
import { button } from './club';

/** An activity's row on the day screen, by the button that opens it. */
export const activityRow = (page: Page, name: string) => button(page, `Edit ${name} activity`);

/** From the search, which the day screen's "Add activity" opens. */
export async function openActivity(page: Page, name: string) {
  await page.getByTestId('ActivitySearchField').fill(name);
  await page.getByTestId('ActivitySearchField').press('Enter');
  await page.getByText(/^Activities \([1-9]/).waitFor();
  await page
    .getByTestId('ActivitySearchItem')
    .filter({ has: page.getByText(name, { exact: true }) })
    .click();
}

export async function chooseDuration(page: Page, hours: number, minutes: number) {
  await page.getByTestId('ActivityDurationButton').click();
  await page.getByRole('listbox').first().selectOption({ index: hours });
  await page.getByRole('listbox').last().selectOption({ index: minutes });
  await button(page, 'Done').click();
}

/** Adds the activity that is open, as done. */
export async function logActivity(page: Page, hours: number, minutes: number) {
  await chooseDuration(page, hours, minutes);
  await page.getByTestId('ActivityCompleteCheckbox').click();
  await page.getByRole('checkbox', { name: 'Activity completed', checked: true }).waitFor();
  await page.getByTestId('AddToPlannerButton').click();
}
