import type { Page } from '@playwright/test';
import { type Club, expect, members, signIn, test } from './club';

async function openFoodSearch(page: Page, club: Club) {
  await signIn(page, club, members.group);
  await page.getByTestId('PlannerTab').click();
  await page.getByTestId('FloatingButton').click();
  await page.getByTestId('FoodButton').click();
  await expect(page.getByTestId('FoodSearchField')).toBeVisible();
}

async function search(page: Page, words: string) {
  await page.getByTestId('FoodSearchField').fill(words);
  await page.getByTestId('FoodSearchField').press('Enter');
}

const rows = (page: Page) => page.getByTestId('FoodSearchResults').getByRole('button');
const tab = (page: Page, name: string) => page.getByRole('tab', { name });

test('a food found by a misspelt name is planned and then heads the recent foods', async ({ page, club }) => {
  await openFoodSearch(page, club);
  await expect(rows(page).nth(5)).toBeVisible();
  await search(page, 'choclate');
  await expect(page.getByText('Results for chocolate instead of choclate')).toBeVisible();
  await expect(rows(page).first()).toContainText('Chocolate');

  await search(page, 'apple');
  await expect(rows(page).first()).toHaveText(/^Apple\W*Free$/);
  await rows(page).first().click();
  await page.getByTestId('AddToPlannerButton').click();
  await expect(page.getByText('Apple has been added to your plan')).toBeVisible();
  await page.getByTestId('CancelSearch').click();
  await expect(rows(page).first()).toHaveText(/^Apple\W*Free$/);
  await expect(rows(page).nth(5)).toBeVisible();
});

test('a cancelled search leads back to the tab it came from', async ({ page, club }) => {
  await openFoodSearch(page, club);
  await tab(page, 'Bookmarks').click();
  await expect(rows(page).first()).toContainText('Banana');
  await tab(page, 'My foods').click();
  await expect(rows(page).first()).toContainText('Gran’s apple cake');
  await search(page, 'soup');
  await expect(rows(page).first()).toContainText('soup');
  await page.getByTestId('CancelSearch').click();
  await expect(tab(page, 'My foods')).toHaveAttribute('aria-selected', 'true');
  await expect(rows(page).first()).toContainText('Gran’s apple cake');
});

test('results come page by page as the member scrolls', async ({ page, club }) => {
  const pages = async () => (await club.requests('/search/food')).length;
  await openFoodSearch(page, club);
  await search(page, 's');
  await expect(rows(page).first()).toBeVisible();
  expect(await pages()).toBe(1);
  await page.mouse.move(200, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    expect(await pages()).toBe(2);
  }).toPass();
});

test('an unknown food can be estimated; a failed search can be tried again', async ({ page, club }) => {
  await openFoodSearch(page, club);
  await search(page, 'qqqqzz');
  await expect(page.getByTestId('ZetsEstimateCta')).toBeVisible();

  await club.fail({ path: '/search/food', status: 500 });
  await search(page, 'soup');
  await expect(page.getByText("Oops, something's gone wrong!")).toBeVisible();
  await club.heal();
  await page.getByText('Try again', { exact: true }).click();
  await expect(rows(page).first()).toContainText('soup');
});

test('offline the member is told, and the list comes with the connection', async ({
  page,
  club,
  context,
}) => {
  await openFoodSearch(page, club);
  await expect(rows(page).first()).toBeVisible();
  await context.setOffline(true);
  await expect(page.getByText('No internet connection.')).toBeVisible();
  await tab(page, 'Bookmarks').click();
  await expect(page.getByText('we need an internet connection to work')).toBeVisible();
  await context.setOffline(false);
  await expect(rows(page).first()).toContainText('Banana');
});
