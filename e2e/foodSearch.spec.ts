import type { Page } from '@playwright/test';
import { expect, test } from './club';
import { foundFoods, openFoodSearch, searchFood } from './planner';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });

test('a food found by a misspelt name is planned and then heads the recent foods', async ({ page, club }) => {
  await openFoodSearch(page, club);
  await expect(foundFoods(page).nth(5)).toBeVisible();
  await searchFood(page, 'choclate');
  await expect(page.getByText('Results for chocolate instead of choclate')).toBeVisible();
  await expect(foundFoods(page).first()).toContainText('Chocolate');

  await searchFood(page, 'apple');
  await expect(foundFoods(page).first()).toHaveText(/^Apple\W*Free$/);
  await foundFoods(page).first().click();
  await page.getByTestId('AddToPlannerButton').click();
  await expect(page.getByText('Apple has been added to your plan')).toBeVisible();
  await page.getByTestId('CancelSearch').click();
  await expect(foundFoods(page).first()).toHaveText(/^Apple\W*Free$/);
  await expect(foundFoods(page).nth(5)).toBeVisible();
});

test('a cancelled search leads back to the tab it came from', async ({ page, club }) => {
  await openFoodSearch(page, club);
  await tab(page, 'Bookmarks').click();
  await expect(foundFoods(page).first()).toContainText('Banana');
  await tab(page, 'My foods').click();
  await expect(foundFoods(page).first()).toContainText('Gran’s apple cake');
  await searchFood(page, 'soup');
  await expect(foundFoods(page).first()).toContainText('soup');
  await page.getByTestId('CancelSearch').click();
  await expect(tab(page, 'My foods')).toHaveAttribute('aria-selected', 'true');
  await expect(foundFoods(page).first()).toContainText('Gran’s apple cake');
});

test('results come page by page as the member scrolls', async ({ page, club }) => {
  const pages = async () => (await club.requests('/search/food')).length;
  await openFoodSearch(page, club);
  await searchFood(page, 's');
  await expect(foundFoods(page).first()).toBeVisible();
  expect(await pages()).toBe(1);
  await page.mouse.move(200, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    expect(await pages()).toBe(2);
  }).toPass();
});

test('an unknown food can be estimated; a failed search can be tried again', async ({ page, club }) => {
  await openFoodSearch(page, club);
  await searchFood(page, 'qqqqzz');
  await expect(page.getByTestId('ZetsEstimateCta')).toBeVisible();

  await club.fail({ path: '/search/food', status: 500 });
  await searchFood(page, 'soup');
  await expect(page.getByText("Oops, something's gone wrong!")).toBeVisible();
  await club.heal();
  await page.getByText('Try again', { exact: true }).click();
  await expect(foundFoods(page).first()).toContainText('soup');
});

test('offline the member is told, and the list comes with the connection', async ({
  page,
  club,
  context,
}) => {
  await openFoodSearch(page, club);
  await expect(foundFoods(page).first()).toBeVisible();
  await context.setOffline(true);
  await expect(page.getByText('No internet connection.')).toBeVisible();
  await tab(page, 'Bookmarks').click();
  await expect(page.getByText('we need an internet connection to work')).toBeVisible();
  await context.setOffline(false);
  await expect(foundFoods(page).first()).toContainText('Banana');
});
