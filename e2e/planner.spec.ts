import type { Page } from '@playwright/test';
import { type Club, expect, members, pressAgain, signIn, test } from './club';

const row = (page: Page, name: string) =>
  page
    .getByTestId('PlannedDayScrollView')
    .getByTestId(/^MealCategory\d/)
    .filter({ hasText: name });
const rows = (page: Page) => row(page, '');
const banner = (page: Page, text: string) => expect(page.getByText(text)).toBeVisible();

async function openPlanner(page: Page, club: Club) {
  await signIn(page, club, members.group);
  await page.getByTestId('PlannerTab').click();
  await expect(row(page, 'Tea without milk')).toBeVisible();
}

async function choose(page: Page, option: string) {
  await page.getByTestId('ElantoOptionsMenu').click();
  await page.getByText(option, { exact: true }).click();
}

async function add(page: Page, name: string, meal: string) {
  await page.getByRole('button', { name: `add to ${meal}` }).click();
  await page.getByTestId('FoodButton').click();
  await page.getByTestId('FoodSearchField').fill(name);
  await page.getByTestId('FoodSearchField').press('Enter');
  await page.getByTestId('FoodSearchResults').getByRole('button', { name }).first().click();
  await page.getByTestId('AddToPlannerButton').click();
}

async function slideAway(page: Page, name: string) {
  const { x, y, width, height } = (await row(page, name).boundingBox()) ?? {
    x: 0,
    y: 0,
    width: 0,
    height: 0,
  };
  await page.mouse.move(x + width / 2, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(x + width / 4, y + height / 2, { steps: 8 });
  await page.mouse.move(x + 4, y + height / 2, { steps: 4 });
  await page.mouse.up();
}

test('a food goes into the meal it was added from; the allowance is warned of once per plan', async ({
  page,
  club,
}) => {
  await openPlanner(page, club);
  const warning = page.getByRole('alertdialog', { name: 'You’ve reached your daily Kivos allowance' });

  await add(page, 'Chocolate wafer', 'Lunch');
  await expect(warning).toBeVisible();
  await warning.getByRole('button', { name: 'OK' }).click();
  await page.getByTestId('PageHeaderBackButton').click();
  await expect(row(page, 'Chocolate wafer')).toHaveAttribute('data-testid', 'MealCategory1');

  await add(page, 'Banana', 'Breakfast');
  await expect(row(page, 'Banana')).toHaveAttribute('data-testid', 'MealCategory0');
  await expect(warning).toBeHidden();

  await page.getByTestId('PageHeaderBackButton').click();
  await choose(page, 'Switch to Vittara PX');
  await page.getByRole('button', { name: 'Switch plan' }).click();
  await expect(warning).toBeVisible();
});

test('a row slides away for good only when the service has removed it', async ({ page, club }) => {
  await openPlanner(page, club);
  await slideAway(page, 'Tea without milk');
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(row(page, 'Tea without milk')).toBeVisible();

  await club.fail({ method: 'DELETE', path: '/plannedfoods', status: 500, times: 1 });
  await slideAway(page, 'Tea without milk');
  await page.getByRole('button', { name: 'Remove' }).click();
  await banner(page, 'Oh no, it’s not quite worked – please try again');
  await expect(row(page, 'Tea without milk')).toBeVisible();

  await slideAway(page, 'Tea without milk');
  await page.getByRole('button', { name: 'Remove' }).click();
  await banner(page, 'Tea without milk has been removed from your plan');
  await expect(row(page, 'Tea without milk')).toBeHidden();
});

test('ticked foods are deleted, then all; what is refused stays ticked', async ({ page, club }) => {
  await openPlanner(page, club);
  const count = await rows(page).count();
  await choose(page, 'Edit your foods');
  await row(page, 'Tea without milk').getByTestId('EditItemCheckbox').click();

  await club.fail({ method: 'DELETE', path: '/plannedfoods', status: 500, times: 1 });
  await page.getByTestId('DeleteSelectedItems').click();
  await page.getByTestId('ConfirmAlert').click();
  await banner(page, 'Oh no, it’s not quite worked – please try again');
  await expect(row(page, 'Tea without milk').getByRole('checkbox')).toBeChecked();

  await pressAgain(page, page.getByTestId('DeleteSelectedItems'));
  await pressAgain(page, page.getByTestId('ConfirmAlert'));
  await expect(rows(page)).toHaveCount(count - 1);

  await choose(page, 'Edit your foods');
  await page.getByTestId('DeleteAllItems').click();
  await pressAgain(page, page.getByTestId('ConfirmAlert'));
  await expect(rows(page)).toHaveCount(0);
});

test('a reset is told only once it has happened, and can be left offline', async ({
  page,
  club,
  context,
}) => {
  await openPlanner(page, club);
  await choose(page, 'Reset your plan');
  await context.setOffline(true);
  await expect(page.getByRole('button', { name: 'Reset my plan' })).toBeDisabled();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByText('Before you')).toBeHidden();
  await context.setOffline(false);

  const reset = async () => {
    await choose(page, 'Reset your plan');
    await page.getByRole('button', { name: 'Reset my plan' }).click();
  };
  await club.fail({ method: 'DELETE', path: '/days/', status: 500, times: 1 });
  await reset();
  await banner(page, 'Oh no, it’s not quite worked – please try again');
  await expect(row(page, 'Tea without milk')).toBeVisible();
  await reset();
  await banner(page, 'Your planned day has been reset');
  await expect(rows(page)).toHaveCount(0);
});

test('a day’s meals are copied to the next', async ({ page, club }) => {
  await openPlanner(page, club);
  const count = await rows(page).count();
  await page.getByTestId('dailyOverview.moveForward').click();
  await expect(rows(page)).toHaveCount(0);
  const shown = await page.getByTestId('dailyOverview.openCalendar').innerText();
  // An icon stands before the date.
  const target = shown.slice(shown.search(/\w/));
  await page.getByTestId('dailyOverview.moveBack').click();
  await expect(rows(page)).toHaveCount(count);

  await choose(page, 'Copy meals to another day');
  if (/ 1st /.test(target))
    await page
      .getByRole('button', { name: /^\w+ \d{4}$/ })
      .last()
      .click();
  await page.getByRole('button', { name: target }).click();
  await page.getByText('All', { exact: true }).click();
  await page.getByRole('button', { name: 'Copy' }).click();
  await page.getByTestId('ConfirmAlert').click();
  await expect(page.getByTestId('dailyOverview.openCalendar')).toContainText(target);
  await expect(rows(page)).toHaveCount(count);
});

test('a day that couldn’t be loaded can be tried again', async ({ page, club }) => {
  await openPlanner(page, club);
  await club.fail({ path: '/food/', status: 500 });
  await page.getByTestId('dailyOverview.moveForward').click();
  const retry = page.getByText("Oops, something's gone wrong! Please try again...");
  await expect(retry).toBeVisible();
  await club.heal();
  await retry.click();
  await expect(page.getByTestId('dailyOverviewRoundels0')).toBeVisible();
});
