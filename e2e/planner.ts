import type { Locator, Page } from '@playwright/test';
import { type Club, expect, startAs } from './club';

/** The rows of the shown day, or those that hold this text. */
export const plannedRows = (page: Page, text = '') =>
  page
    .getByTestId('PlannedDayScrollView')
    .getByTestId(/^MealCategory\d/)
    .filter({ hasText: text });

/** Signs in as the member whose day is planned already, and shows it. */
export async function openPlanner(page: Page, club: Club, enter = () => startAs(page, club, 'group')) {
  await enter();
  await page.getByTestId('PlannerTab').click();
  await expect(plannedRows(page, 'Tea without milk')).toBeVisible();
}

export async function chooseOption(page: Page, option: string) {
  await page.getByTestId('ElantoOptionsMenu').click();
  await page.getByText(option, { exact: true }).click();
}

export async function openFoodSearch(page: Page, club: Club, enter?: () => Promise<void>) {
  await openPlanner(page, club, enter);
  await page.getByTestId('FloatingButton').click();
  await page.getByTestId('FoodButton').click();
  await expect(page.getByTestId('FoodSearchField')).toBeVisible();
}

export async function searchFood(page: Page, words: string) {
  await page.getByTestId('FoodSearchField').fill(words);
  await page.getByTestId('FoodSearchField').press('Enter');
}

export const foundFoods = (page: Page) => page.getByTestId('FoodSearchResults').getByRole('button');

/** Looks a food up from within a meal and opens it. */
export async function openFood(page: Page, name: string, meal: string) {
  await page.getByRole('button', { name: `add to ${meal}` }).click();
  await page.getByTestId('FoodButton').click();
  await searchFood(page, name);
  await page.getByTestId('FoodSearchResults').getByRole('button', { name }).first().click();
}

export async function slideAway(page: Page, row: Locator) {
  // Waits for a row that is still sliding back: it takes no new drag.
  await row.hover();
  const { x, y, width, height } = (await row.boundingBox()) ?? {
    x: 0,
    y: 0,
    width: 0,
    height: 0,
  };
  await page.mouse.down();
  await page.mouse.move(x + width / 4, y + height / 2, { steps: 8 });
  await page.mouse.move(x + 4, y + height / 2, { steps: 4 });
  await page.mouse.up();
}
