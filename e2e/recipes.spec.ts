import type { Page } from '@playwright/test';
import { type Club, expect, startAs, test } from './club';
import { openPlanner, plannedRows } from './planner';

const tile = (page: Page, title: string) =>
  page.getByTestId('RecipeSearchResults').getByText(title, { exact: true }).filter({ visible: true });

async function openRecipes(page: Page, club: Club) {
  await startAs(page, club, 'group');
  await page.getByTestId('RecipesTab').click();
  await expect(page.getByText(/^\d+ Results$/)).toBeVisible();
}

async function search(page: Page, words: string) {
  await page.getByTestId('RecipeSearchField').fill(words);
  await page.getByTestId('RecipeSearchField').press('Enter');
}

test('recipes are searched, after a failure too, and all come back page by page', async ({ page, club }) => {
  await openRecipes(page, club);
  const all = await page.getByText(/^\d+ Results$/).innerText();
  await expect(page.getByRole('button', { name: '1 filter applied' })).toBeVisible();

  await club.fail({ method: 'GET', path: '/recipes/search', status: 500, times: 1 });
  await search(page, 'soup');
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByText(/^\d+ Results for soup$/)).toBeVisible();
  await expect(tile(page, 'Pea and mint soup')).toBeVisible();
  await expect(page.getByTestId('AllTab')).toBeHidden();

  await search(page, 'gravel');
  await expect(page.getByTestId('NoRecipesText')).toBeVisible();
  await page.getByTestId('CancelSearch').click();
  await expect(page.getByText(all, { exact: true })).toBeVisible();
  await page.getByTestId('RecipeSearchResults').hover();
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    await expect(tile(page, 'Sunday beef stew')).toBeVisible({ timeout: 300 });
  }).toPass();
});

test('ticked filters are counted, and sent once when applied', async ({ page, club }) => {
  await openRecipes(page, club);
  await page.getByTestId('FilterButton').click();
  await expect(page.getByText('Recipe filter')).toBeVisible();
  await page.getByText('Cuisine', { exact: true }).click();
  await page.getByRole('checkbox', { name: 'Italian' }).click();
  await page.getByText('Thai', { exact: true }).click();
  await expect(page.getByText('Cuisine (2)')).toBeVisible();
  await page.getByRole('spinbutton', { name: 'Sort by: Most recent' }).click();
  await page.getByRole('option', { name: 'Most relevant' }).click();
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByRole('spinbutton', { name: 'Sort by: Most relevant' })).toBeVisible();
  await page.getByRole('button', { name: 'Apply' }).click();

  await expect(page.getByRole('button', { name: '3 filters applied' })).toBeVisible();
  await expect(tile(page, 'Mushroom rigatoni')).toBeVisible();
  await expect(tile(page, 'Lantern-night pumpkin soup')).toBeHidden();
  const sent = await club.requests('/recipes/search');
  const filtered = sent.filter(({ path }) => path.includes('cuisine=17'));
  expect(filtered.map(({ path }) => new URLSearchParams(path).get('sort'))).toEqual(['']);
});

test('a recipe is read, liked, bookmarked and planned from the tab', async ({ page, club }) => {
  await openRecipes(page, club);
  await search(page, 'cottage pie');
  await tile(page, 'Cottage pie with a golden top').click();
  await expect(
    page.getByText('Deduct 6 Kivos if using cheddar cheese as a Bonavit calcium choice.'),
  ).toBeVisible();
  await page.getByRole('tab', { name: 'Method' }).click();
  await expect(page.getByText(/Meanwhile boil the potatoes/)).toBeVisible();

  const likes = page.getByTestId('NumberOfLikes');
  const before = Number(await likes.innerText());
  await page.getByTestId('LikeInteraction').dblclick();
  await expect(likes).toHaveText(String(before + 1));
  await page.getByTestId('BookmarkInteraction').last().click();
  await page.getByTestId('AddToPlannerInteraction').click();
  await page.getByTestId('AddToPlannerButton').click();
  await expect(page.getByText('Cottage pie with a golden top has been added to your plan')).toBeVisible();

  await page.reload();
  await page.getByTestId('RecipesTab').click();
  for (const tab of ['RecentTab', 'BookmarksTab']) {
    await page.getByTestId(tab).click();
    await expect(page.getByRole('button', { name: /^Bookmarked Cottage pie/ })).toBeVisible();
  }
  await page.getByTestId('PlannerTab').click();
  await expect(plannedRows(page, 'Cottage pie with a golden top')).toBeVisible();
});

test('the supermarket’s range opens beside the app, which keeps its recipe', async ({ page, club }) => {
  await openRecipes(page, club);
  await search(page, 'thai green');
  await tile(page, 'Thai green chicken curry').click();
  const opened = page.context().waitForEvent('page');
  await page.getByRole('button', { name: 'See the range' }).first().click();
  await expect(await opened).toHaveURL(/food-range$/);
  await expect(page.getByTestId('AddToPlannerInteraction')).toBeVisible();
});

test('from the planner, a recipe goes into the meal it was looked for in', async ({ page, club }) => {
  await openPlanner(page, club);
  await page.getByRole('button', { name: 'add to Lunch' }).click();
  await page.getByTestId('RecipeButton').click();
  await tile(page, 'Lantern-night pumpkin soup').click();
  await page.getByTestId('AddToPlannerInteraction').click();
  await page.getByTestId('AddToPlannerButton').click();
  await expect(page.getByText('Lantern-night pumpkin soup has been added to your plan')).toBeVisible();

  const planned = plannedRows(page, 'Lantern-night pumpkin soup');
  // A screen makes one move in two seconds.
  await expect(async () => {
    const back = page.getByTestId('PageHeaderBackButton').filter({ visible: true }).last();
    // The planner has none, and may have come into view just after the last look.
    if (await back.isVisible()) await back.click({ timeout: 500 });
    await expect(planned).toBeVisible({ timeout: 700 });
  }).toPass();
  await expect(planned).toHaveAttribute('data-testid', 'MealCategory1');
});
