import type { Page } from '@playwright/test';
import { expect, startAs, test } from './club';

const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const food = (page: Page, name: RegExp) => page.getByRole('checkbox', { name });
const back = (page: Page) => page.getByTestId('PageHeaderBackButton').filter({ visible: true }).click();

test('a member highlights foods in the guides, and finds them again', async ({ page, club }) => {
  const openGuides = async () => {
    await page.getByTestId('MoreTab').click();
    await page.getByRole('button', { name: 'Food guides' }).click();
  };
  await startAs(page, club, 'group');
  await openGuides();
  await expect(shown(page, 'What’s on the menu?')).toBeVisible();
  await club.fail({ path: '/food-guides/zerofood', status: 500, times: 1 });
  await button(page, 'Zerofood').click();
  await expect(shown(page, 'Unlimited Zerofood')).toBeVisible();
  await button(page, 'Try again').click();
  await button(page, 'Fruit').click();
  await food(page, /^Apple/).click();
  await expect(shown(page, '1 highlighted')).toBeVisible();

  await club.fail({
    method: 'POST',
    path: '/highlighted-food-guide-items',
    status: 500,
    delayMs: 500,
    times: 1,
  });
  await food(page, /^Pear/).check();
  await expect(food(page, /^Pear/)).not.toBeChecked();
  await expect(shown(page, '1 highlighted')).toBeVisible();
  await back(page);
  await expect(page.getByTestId('FoodGuidesSubCategoryButtonHighlighter1')).toBeVisible();

  await page.reload();
  await openGuides();
  await button(page, 'Zerofood').click();
  await button(page, 'Fruit').click();
  await expect(food(page, /^Apple/)).toBeChecked();
  await back(page);
  await back(page);
  await button(page, 'Kivos').click();
  await button(page, 'Sauces and spreads').click();
  await expect(food(page, /^Mayonnaise/)).toHaveText(/5\.0Light mayonnaise.*2\.0$/);
});
