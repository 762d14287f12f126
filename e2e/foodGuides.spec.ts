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

test('the plan’s introduction plays its videos, shows an example day and gives its award', async ({
  page,
  club,
}) => {
  // No screen leads there, but the club may name any page of the plan among the bookmarks.
  const bookmarks = [
    { id: 1, _type: 'VittaraBookmark', title: 'Introduction', link: '/intro', page: 'hv.vittara_intro' },
  ];
  await club.fail({ path: '/pages/vittara-bookmarks-page', status: 200, body: { data: { bookmarks } } });
  await startAs(page, club, 'first.weigh.in@example.org');
  await page.getByTestId('MoreTab').click();
  await button(page, 'Bookmarks').click();
  await page.getByRole('tab', { name: 'Vittara' }).click();
  await page.getByRole('link', { name: 'Introduction' }).click();

  await button(page, 'Watch the video').first().click();
  await expect
    .poll(() => page.locator('video').evaluate((video: HTMLVideoElement) => video.currentTime))
    .toBeGreaterThan(0);
  await button(page, 'Close').click();

  const firstTip = shown(page, 'Lean bacon grilled');
  await firstTip.hover();
  const { x, y } = (await firstTip.boundingBox()) ?? { x: 0, y: 0 };
  await page.mouse.down();
  await page.mouse.move(5, y + 10, { steps: 8 });
  await page.mouse.up();
  await expect.poll(async () => (await shown(page, /^Baked beans/).boundingBox())?.x).toBeCloseTo(x, 0);

  await page.getByRole('tab', { name: 'Lunch' }).click();
  // As by the tab key, which reaches the dishes that are out of view, too.
  await page.getByLabel('Bookmark Spicy chicken pasta').press('Enter');
  await expect(button(page, 'Bookmarked Spicy chicken pasta')).toBeInViewport();
  await expect(page.getByRole('tab', { name: 'Dinner' })).toBeInViewport();

  await button(page, 'Continue your journey').click();
  await expect(shown(page, /You’ve earned your Vittara hero award/)).toBeVisible();
  await page.getByTestId('VtAwardButton').click();
  await expect(page.getByRole('link', { name: 'Introduction' })).toBeVisible();
});
