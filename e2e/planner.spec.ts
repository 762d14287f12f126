/*
 * Checks the planner in a browser: adding, removing, copying, resetting and switching plans, along
 * with what the member sees when the service refuses or can't be reached. The helpers open the
 * planner and find its rows, while the club fixture makes requests fail and hands back those it
 * received. Locators are looked up anew at each use, so one made early can be checked again after
 * the page has changed. Failures are arranged before the click that meets them, and the message is
 * awaited before the rows are checked.
 */
import type { Page } from '@playwright/test';
import { expect, pressAgain, test } from './club';
import { chooseOption, openFood, openPlanner, plannedRows, slideAway } from './planner';

const banner = (page: Page, text: string) => expect(page.getByText(text)).toBeVisible();

test('a food goes into the meal it was added from; the allowance is warned of once per plan', async ({
  page,
  club,
}) => {
  await openPlanner(page, club);
  const warning = page.getByRole('alertdialog', { name: 'You’ve reached your daily Kivos allowance' });

  await openFood(page, 'Chocolate wafer', 'Lunch');
  await page.getByTestId('AddToPlannerButton').click();
  await expect(warning).toBeVisible();
  await warning.getByRole('button', { name: 'OK' }).click();
  await page.goBack();
  // The test id carries the meal's place: MealCategory0 is Breakfast and MealCategory1 is Lunch,
  // so this shows where the food went.
  await expect(plannedRows(page, 'Chocolate wafer')).toHaveAttribute('data-testid', 'MealCategory1');

  await openFood(page, 'Banana', 'Breakfast');
  await page.getByTestId('AddToPlannerButton').click();
  await expect(plannedRows(page, 'Banana')).toHaveAttribute('data-testid', 'MealCategory0');
  // Checked after the row has appeared: the second food adds to the same plan without a second
  // warning.
  await expect(warning).toBeHidden();

  await page.goBack();
  // The other plan has had no warning yet, so the switch brings one.
  await chooseOption(page, 'Switch to Vittara PX');
  await page.getByRole('button', { name: 'Switch plan' }).click();
  await expect(warning).toBeVisible();
});

test('a row slides away for good only when the service has removed it', async ({ page, club }) => {
  await openPlanner(page, club);
  await slideAway(page, plannedRows(page, 'Tea without milk'));
  await page.getByRole('button', { name: 'Cancel' }).click();
  // The slide alone removes nothing; after Cancel the row is back.
  await expect(plannedRows(page, 'Tea without milk')).toBeVisible();

  // Fails a single DELETE. The second try below goes through to the service without any healing.
  await club.fail({ method: 'DELETE', path: '/plannedfoods', status: 500, times: 1 });
  await slideAway(page, plannedRows(page, 'Tea without milk'));
  await page.getByRole('button', { name: 'Remove' }).click();
  await banner(page, 'Oh no, it’s not quite worked – please try again');
  await expect(plannedRows(page, 'Tea without milk')).toBeVisible();

  await slideAway(page, plannedRows(page, 'Tea without milk'));
  await page.getByRole('button', { name: 'Remove' }).click();
  await banner(page, 'Tea without milk has been removed from your plan');
  await expect(plannedRows(page, 'Tea without milk')).toBeHidden();
});

test('ticked foods are deleted, then all; what is refused stays ticked', async ({ page, club }) => {
  await openPlanner(page, club);
  // Counted rather than written down, so the test doesn't hang on how many foods the day starts
  // with.
  const count = await plannedRows(page).count();
  await chooseOption(page, 'Edit your foods');
  await plannedRows(page, 'Tea without milk').getByTestId('EditItemCheckbox').click();

  await club.fail({ method: 'DELETE', path: '/plannedfoods', status: 500, times: 1 });
  await page.getByTestId('DeleteSelectedItems').click();
  await page.getByTestId('ConfirmAlert').click();
  await banner(page, 'Oh no, it’s not quite worked – please try again');
  // The tick outlives the refusal, so the same food can be deleted again without being chosen
  // anew.
  await expect(plannedRows(page, 'Tea without milk').getByRole('checkbox')).toBeChecked();

  await pressAgain(page, page.getByTestId('DeleteSelectedItems'));
  await pressAgain(page, page.getByTestId('ConfirmAlert'));
  await expect(plannedRows(page)).toHaveCount(count - 1);

  // The successful deletion has ended the editing, so it has to be opened again for the rest.
  await chooseOption(page, 'Edit your foods');
  await page.getByTestId('DeleteAllItems').click();
  await pressAgain(page, page.getByTestId('ConfirmAlert'));
  await expect(plannedRows(page)).toHaveCount(0);
});

test('a reset is told only once it has happened, and can be left offline', async ({
  page,
  club,
  context,
}) => {
  await openPlanner(page, club);
  await chooseOption(page, 'Reset your plan');
  // The connection goes while the dialog is open: resetting is barred, but Cancel must still work.
  await context.setOffline(true);
  await expect(page.getByRole('button', { name: 'Reset my plan' })).toBeDisabled();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByText('Before you')).toBeHidden();
  // Back online before the next part, whose failure has to come from the service and not from the
  // connection.
  await context.setOffline(false);

  const reset = async () => {
    await chooseOption(page, 'Reset your plan');
    await page.getByRole('button', { name: 'Reset my plan' }).click();
  };
  await club.fail({ method: 'DELETE', path: '/days/', status: 500, times: 1 });
  await reset();
  await banner(page, 'Oh no, it’s not quite worked – please try again');
  // The refusal has been told by now, and the day must still be whole.
  await expect(plannedRows(page, 'Tea without milk')).toBeVisible();
  await reset();
  await banner(page, 'Your planned day has been reset');
  await expect(plannedRows(page)).toHaveCount(0);
});

test('a day’s meals are copied to the next', async ({ page, club }) => {
  await openPlanner(page, club);
  const count = await plannedRows(page).count();
  await page.getByTestId('dailyOverview.moveForward').click();
  // The next day starts empty, so the rows found there at the end can only come from the copy.
  await expect(plannedRows(page)).toHaveCount(0);
  const shown = await page.getByTestId('dailyOverview.openCalendar').innerText();
  // An icon stands before the date.
  const target = shown.slice(shown.search(/\w/));
  await page.getByTestId('dailyOverview.moveBack').click();
  // Waits until the first day is shown again, so that its meals are the ones copied.
  await expect(plannedRows(page)).toHaveCount(count);

  await chooseOption(page, 'Copy meals to another day');
  // If the next day is the 1st, it lies in the following month, so the calendar is turned first.
  // The spaces keep "21st" and "31st" from matching.
  if (/ 1st /.test(target))
    await page
      .getByRole('button', { name: /^\w+ \d{4}$/ })
      .last()
      .click();
  await page.getByRole('button', { name: target }).click();
  // Exact, as "all" inside a longer text would match too.
  await page.getByText('All', { exact: true }).click();
  await page.getByRole('button', { name: 'Copy' }).click();
  await page.getByTestId('ConfirmAlert').click();
  // The planner moves to the day copied to, so the count below is taken there.
  await expect(page.getByTestId('dailyOverview.openCalendar')).toContainText(target);
  await expect(plannedRows(page)).toHaveCount(count);
});

test('an empty day is switched to the other plan and back', async ({ page, club }) => {
  await openPlanner(page, club);
  await page.getByTestId('dailyOverview.moveForward').click();
  await expect(plannedRows(page)).toHaveCount(0);
  // The order matters: the first switch has to create the empty day, the second changes the day
  // that is then there.
  for (const option of ['Switch to Vittara PX', 'Switch to Vittara']) {
    await chooseOption(page, option);
    await page.getByRole('button', { name: 'Switch plan' }).click();
  }
  // Reading the days also asks this path, so GET requests are left out and the writes remain.
  const switches = async () => (await club.requests('/days')).filter(({ method }) => method !== 'GET');
  // Polled, because the last write may still be on its way. The list must match in length too, so
  // a third write would fail.
  await expect.poll(switches).toMatchObject([
    { method: 'POST', status: 201, body: { isPX: true, plannedDayToReuseId: null } },
    { method: 'PATCH', status: 200, body: { isPX: false } },
  ]);
});

test('a day that couldn’t be loaded can be tried again', async ({ page, club }) => {
  await openPlanner(page, club);
  // No number of times is given, so the failure lasts until the club is healed, however often the
  // page asks.
  await club.fail({ path: '/food/', status: 500 });
  await page.getByTestId('dailyOverview.moveForward').click();
  const retry = page.getByRole('button', { name: 'Try again' });
  await expect(retry).toBeVisible();
  // Healed before the retry, which then has to fill the day without a reload.
  await club.heal();
  await retry.click();
  await expect(page.getByTestId('dailyOverviewRoundels0')).toBeVisible();
});

test('rings and a pager that can’t be fetched leave the day and a recipe readable', async ({
  page,
  club,
}) => {
  // Set before the page opens, as the scripts may be asked for at once. It matches built file
  // names such as "/Ring-a1b2.js" and leaves other scripts alone.
  await page.route(/\/(Ring|MeasuredPager)-\w+\.js/, (route) => route.abort());
  await openPlanner(page, club);
  const rings = page.getByTestId('dailyOverviewRoundels0').locator('circle');
  await expect(rings).toHaveCount(0);
  await page.getByTestId('RecipesTab').click();
  await page.getByText('Thai green chicken curry').click();
  await page.getByRole('tab', { name: 'Method' }).click();
  // The method has to be readable even though the pager's script never came.
  await expect(page.getByText('coconut').last()).toBeVisible();

  // The page isn't reloaded, so the rings must be fetched again on the way back to the planner.
  await page.unrouteAll();
  await page.goBack();
  await page.getByTestId('PlannerTab').click();
  await expect(rings.first()).toBeVisible();
});
