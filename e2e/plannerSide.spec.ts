/*
 * Takes the planner's options menu from the signed-in member's planned day to what the page and
 * the service show afterwards. Every story enters through openFromPlanner, which waits for the
 * planned day before it chooses an option. Where a failure is wanted, club.fail sets it up before
 * the click that meets it; the stories that try again call club.heal first. Target days are
 * computed from the clock, so no story is tied to a fixed date.
 */
import type { Page } from '@playwright/test';
import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import { type Club, expect, pressAgain, test } from './club';
import { chooseOption, openPlanner } from './planner';

// The "Do" in the long dates comes from this plugin. Without it dayjs reads the D alone and leaves
// the o, giving "1o" instead of "1st".
dayjs.extend(advancedFormat);

const day = (page: Page) => page.getByTestId('PlannedDayScrollView');
/**
 * Exact matching keeps "Copy" from also finding longer names that contain it. Playwright ignores
 * the flag for a regular expression.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

async function openFromPlanner(page: Page, club: Club, option: string) {
  await openPlanner(page, club);
  await chooseOption(page, option);
}

test('one meal is copied to another day, which then shows', async ({ page, club }) => {
  await openFromPlanner(page, club, 'Copy meals to another day');
  await button(page, 'Copy').click();
  await expect(page.getByText('Please choose the date you’d like to copy to.')).toBeVisible();

  // The first of next month can't be today, and it exists in every month: 31 January gives 1
  // February.
  const target = dayjs().add(1, 'month').startOf('month');
  await button(page, target.format('MMMM YYYY')).click();
  await page.getByTestId(`calendar-${target.format('YYYY-MM-DD')}`).click();
  await pressAgain(page, button(page, 'Copy'));
  await expect(page.getByText('Please choose the meals you’d like to copy.')).toBeVisible();

  await page.getByRole('checkbox', { name: 'Lunch' }).click();
  await pressAgain(page, button(page, 'Copy'));
  // This breaks a read, not the copy itself, so the first attempt has to stop before it posts
  // anything.
  await club.fail({ method: 'GET', path: '/days/date', status: 500 });
  await page.getByTestId('ConfirmAlert').click();
  await expect(page.getByText('Please remove the deleted custom food')).toBeVisible();

  await club.heal();
  await pressAgain(page, button(page, 'Copy'));
  await page.getByTestId('ConfirmAlert').click();
  const longDate = target.format('dddd Do MMMM YYYY');
  await expect(page.getByText(`Success! You’ve copied your meals to ${longDate}`)).toBeVisible();
  await expect(page.getByText(longDate, { exact: true })).toBeVisible();
  await expect(day(page).getByText('Jacket potato')).toBeVisible();
  // Lunch alone was ticked, so another meal's food must not arrive with it. The potato is awaited
  // first, which proves that the copied day has loaded.
  await expect(day(page).getByText('Tea without milk')).toBeHidden();

  // Reads of the same path are logged too, hence the filter. The array must match in length, so a
  // POST from the failed attempt would break this.
  const copies = (await club.requests('/days')).filter(({ method }) => method === 'POST');
  expect(copies).toMatchObject([{ status: 201, body: { mealCategoryIdsToReuse: [1] } }]);
});

test('a copy that the service refuses is no success', async ({ page, club }) => {
  await openFromPlanner(page, club, 'Copy meals to another day');
  await page.getByTestId(`calendar-${dayjs().startOf('month').format('YYYY-MM-DD')}`).click();
  await page.getByRole('checkbox', { name: 'All' }).click();
  await club.fail({ method: 'POST', path: '/days', status: 400 });
  await button(page, 'Copy').click();
  await page.getByTestId('ConfirmAlert').click();
  await expect(page.getByText('Please remove the deleted custom food')).toBeVisible();
  await expect(page.getByText(dayjs().startOf('month').format('dddd Do MMMM YYYY'))).toBeVisible();
  // Checked after the refusal has appeared; earlier it would pass simply because nothing had
  // happened yet.
  await expect(page.getByText('Success!')).toBeHidden();
});

test('a meal keeps its name until the service has taken the new one', async ({ page, club }) => {
  await openFromPlanner(page, club, 'Rename your meal categories');
  await button(page, 'Edit Lunch').click();
  const field = page.getByRole('textbox', { name: 'Lunch' });
  // A name made of spaces counts as empty.
  await field.fill('   ');
  await expect(button(page, 'Save')).toBeDisabled();
  await field.fill('Midday feast');

  await club.fail({ method: 'PATCH', path: '/mealcategories', status: 500 });
  await button(page, 'Save').click();
  await button(page, 'Confirm').click();
  await expect(page.getByText('Oh no, it’s not quite worked')).toBeVisible();
  // The typed name outlives the failure, so the second Save needs no new typing.
  await expect(field).toHaveValue('Midday feast');

  await club.heal();
  await pressAgain(page, button(page, 'Save'));
  await button(page, 'Confirm').click();
  await expect(button(page, 'Edit Midday feast')).toBeVisible();
  await page.goBack();
  await expect(day(page).getByText('Midday feast')).toBeVisible();
});

test('the day is shown by the plan’s categories, each of which is explained', async ({ page, club }) => {
  await openFromPlanner(page, club, 'Vittara view');
  await expect(page.getByText(dayjs().format('Do MMMM YYYY')).filter({ visible: true })).toBeVisible();
  await expect(page.getByLabel(/Tea without milk,.*Zerofood/).filter({ visible: true })).toBeVisible();
  await button(page, 'Find out more about Bonavits').click();
  await expect(page.getByRole('dialog')).toContainText('Bonavit');
});
