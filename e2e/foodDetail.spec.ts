/*
 * Follows foods from their detail page into the plan and back out, comparing the screen with the
 * requests the service received. kivos reads the day's figure and additions lists the attempts to
 * add, so a test can tell a refused or doubled request from a good one. Rows are found by name
 * through plannedRows, and their test id tells which meal they're in.
 */
import type { Page } from '@playwright/test';
import { type Club, expect, pressAgain, test } from './club';
import { openFood, openPlanner, plannedRows } from './planner';

/**
 * Turns the half sign into a decimal: "12½" becomes "12.5", and "½" alone ".5", which Number reads
 * as 0.5.
 */
const kivos = async (page: Page) =>
  Number((await page.getByTestId('ZetRoundel').innerText()).replace('½', '.5'));
/**
 * Refused attempts count as well. Longer paths that merely contain /plannedfoods are left out.
 */
const additions = async (club: Club) =>
  (await club.requests('/plannedfoods')).filter(
    ({ method, path }) => method === 'POST' && path.endsWith('/plannedfoods'),
  );

test('a food is added as chosen: once, however slow, and only when the service has taken it', async ({
  page,
  club,
}) => {
  await openPlanner(page, club);
  // Taken before anything is added, as the last check compares with it: two portions at 5 each
  // make 10 more.
  const before = await kivos(page);
  await openFood(page, 'Banana bread', 'Lunch');
  await expect(page.getByText('Adding a food')).toBeVisible();
  await expect(page.getByRole('tab', { name: '5 Kivos' })).toBeVisible();
  await expect(page.getByText('1 portion')).toBeVisible();
  await expect(page.getByText('Lunch', { exact: true }).last()).toBeVisible();
  await expect(page.getByText(/^Today, /)).toBeVisible();
  await page.getByTestId('IncreasePortionButton').click();
  await expect(page.getByRole('tab', { name: '10 Kivos' })).toBeVisible();

  const add = page.getByTestId('AddToPlannerButton');
  // The 800 ms leave time to see the button busy and disabled before the refusal arrives.
  await club.fail({ method: 'POST', path: '/plannedfoods', status: 500, delayMs: 800, times: 1 });
  await add.click();
  await expect(add).toHaveAttribute('aria-busy', 'true');
  await expect(add).toBeDisabled();
  await expect(page.getByText('Oh no, it’s not quite worked – please try again')).toBeVisible();
  // The refusal must not reset the member's choice.
  await expect(page.getByText('2 portions')).toBeVisible();
  expect(await additions(club)).toHaveLength(1);

  await add.click();
  await expect(page.getByText('Banana bread has been added to your plan')).toBeVisible();
  await expect(page.getByTestId('FoodSearchField')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await page.goBack();
  await expect(plannedRows(page, '2 x Banana bread')).toHaveAttribute('data-testid', 'MealCategory1');
  // The figure may follow later than the new row, so it's read again until it fits.
  await expect.poll(() => kivos(page)).toBe(before + 10);
});

test('beyond the day’s Bonavit choices, a food is added only if the member agrees', async ({
  page,
  club,
}) => {
  await openPlanner(page, club);
  await openFood(page, 'Skimmed milk', 'Lunch');
  await expect(page.getByText('Adding a food')).toBeVisible();
  // One portion to begin with, so two presses make three.
  await page.getByTestId('IncreasePortionButton').click();
  await page.getByTestId('IncreasePortionButton').click();
  await expect(page.getByText('3 portions')).toBeVisible();

  // Looked up anew at each use, so it serves for both times the question appears.
  const question = page.getByRole('alertdialog', {
    name: 'You’ve used all of your Bonavit choices today',
  });
  await page.getByTestId('AddToPlannerButton').click();
  await question.getByRole('button', { name: 'No, I’ll choose something else' }).click();
  await expect(page.getByText('3 portions')).toBeVisible();
  // Declining sends nothing at all; the request goes out only after the "Yes" below, and once.
  expect(await additions(club)).toHaveLength(0);

  await pressAgain(page, page.getByTestId('AddToPlannerButton'));
  await question.getByRole('button', { name: 'Yes, count as Kivos' }).click();
  await expect(page.getByText(/^Skimmed milk.* has been added to your plan$/)).toBeVisible();
  expect(await additions(club)).toHaveLength(1);
});

test('a planned recipe is moved to another meal, then removed with its foods', async ({ page, club }) => {
  await openPlanner(page, club);
  // Found by name, not by meal, so the same locator still fits after the recipe has moved.
  const recipe = plannedRows(page, 'Porridge with warm berries');
  await recipe.click();
  await expect(page.getByRole('button', { name: 'View recipe' })).toBeVisible();
  await page.getByRole('button', { name: 'Bookmark Porridge with warm berries' }).click();
  await page.getByTestId('IncreaseMealButton').click();
  await page.getByRole('button', { name: 'Update' }).click();
  await expect(page.getByText('Porridge with warm berries has been updated')).toBeVisible();
  await expect(recipe).toHaveAttribute('data-testid', 'MealCategory1');

  // A screen opens one page in two seconds.
  await expect(async () => {
    // The click is repeated until the page opens. The short limit matters: with the usual one a
    // click that did nothing would use up much of the time. The name also shows that the earlier
    // bookmark was kept.
    await recipe.click();
    await expect(page.getByRole('button', { name: /^Bookmarked Porridge/ })).toBeVisible({ timeout: 1000 });
  }).toPass();
  await page.getByRole('button', { name: 'Remove item' }).click();
  // Without exact, "Remove" would match "Remove item" too.
  await page.getByRole('button', { name: 'Remove', exact: true }).click();
  await expect(page.getByText('Porridge with warm berries has been removed from your plan')).toBeVisible();
  await expect(recipe).toBeHidden();
  // A food of the recipe, which has to leave the plan together with it.
  await expect(plannedRows(page, 'Frozen mixed berries')).toBeHidden();
});

test('an own food shows its changes at once, and leaves the list when removed', async ({ page, club }) => {
  await openPlanner(page, club);
  await page.getByRole('button', { name: 'add to Lunch' }).click();
  await page.getByTestId('FoodButton').click();
  await page.getByRole('tab', { name: 'My foods' }).click();
  await page.getByRole('button', { name: 'Gran’s apple cake' }).click();
  await page.getByRole('button', { name: 'Edit' }).click();
  await page.getByLabel('Food name').fill('Apple cake');
  await page.getByRole('button', { name: 'Update' }).click();
  // Names match regardless of case and in part, so without exact the old "Gran’s apple cake" would
  // pass as well.
  await expect(page.getByRole('heading', { name: 'Apple cake', exact: true })).toBeVisible();

  await page.getByRole('button', { name: 'Remove from my foods' }).click();
  await page.getByRole('button', { name: 'Remove', exact: true }).click();
  // Waits for a food that stays, so the list is drawn before the next line looks for the missing
  // one. There the loose match helps: it rules out the old name along with the new.
  await expect(page.getByRole('button', { name: 'Market-stall cheese' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Apple cake' })).toBeHidden();
});
