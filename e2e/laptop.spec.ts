/*
 * Checks that a laptop's mouse and keyboard are enough: where the focus lands after a change of
 * page, tab, step or dialog, and that pages, pickers and strips scroll without a finger. The focus
 * checks share one locator, which looks up the focused element anew each time. One group turns
 * touch back on, to drag the same picker that the mouse wheel turns.
 */
import type { Page } from '@playwright/test';
import { chromiumPath } from '../script/chromium.mjs';
import { button, expect, startAs, test } from './club';
import { openCommunity } from './community';
import { next } from './weighIn';

// Headless Chromium is started with its scroll bars hidden unless that flag is left out, and the
// last test needs a bar to drag.
test.use({
  hasTouch: false,
  launchOptions: { executablePath: chromiumPath, ignoreDefaultArgs: ['--hide-scrollbars'] },
});

/** The text of what a screen reader goes on from, and the tab key. */
const focused = (page: Page) => page.locator(':focus');

test('the focus goes into each new page, tab and step, and back to what led there', async ({
  page,
  club,
}) => {
  await startAs(page, club, 'group');
  await page.getByTestId('RecipesTab').click();
  await expect(focused(page)).toContainText('Recipe search');
  await expect(focused(page)).not.toContainText('Hi Grace');

  const tile = page.getByRole('button', { name: /^Spiced festive oat bars/ });
  await tile.click();
  const story = page.getByText('The whole house will smell of December.');
  // Paging down moves the text up, so a y smaller than this one proves that the page scrolled.
  const { y = 0 } = (await story.boundingBox()) ?? {};
  // The first press may come before the page has its focus, or its full length.
  await expect(async () => {
    await page.keyboard.press('PageDown');
    expect((await story.boundingBox())?.y).toBeLessThan(y);
  }).toPass();
  await page.goBack();
  await expect(tile).toBeFocused();

  await page.getByTestId('HomeTab').click();
  await page.getByTestId('WeighInButton').click();
  await page.getByTestId('WeightPicker').click();
  const pounds = page.locator('select').nth(1);
  await pounds.selectOption('5.0');
  await pounds.hover();
  // The wheel turns what lies under the mouse, hence the hover before it. One turn of 100 takes
  // the picker one row on, from 5.0 to 5.5.
  await page.mouse.wheel(0, 100);
  await expect(pounds).toHaveValue('5.5');
  await button(page, 'Done').click();
  const gain = page.getByText("You've gained 0.5lbs this week.");
  await expect(gain).toBeVisible();
  await next(page);
  // Until the old step is gone, the focus check below could pass on the step being left.
  await expect(gain).toBeHidden();
  await expect(focused(page)).toBeVisible();
});

test('the focus follows the steps of a profile being built, and of the lesson', async ({ page, club }) => {
  await startAs(page, club, 'half.built@example.org');
  await button(page, 'I have none of the above').click();
  await expect(focused(page)).toContainText('How active are you?');

  await startAs(page, club, 'forced.lesson@example.org');
  await button(page, 'Let’s begin').click();
  await expect(focused(page)).toContainText('Three steps');
});

test('a dialog that no button has opened gives the focus back to the page', async ({ page, club }) => {
  await openCommunity(page, club);
  await page.getByTestId('PostButton').click();
  await page.getByTestId('PostTitleField').fill('Soup');
  // Leaving with a title typed brings up the question, so the dialog has no opener to hand the
  // focus back to when the next step back closes it.
  await page.goBack();
  await expect(page.getByText('Save your post?')).toBeVisible();
  await page.goBack();
  await expect(focused(page)).toContainText('Publish your post');
});

test.describe('with a touch screen', () => {
  test.use({ hasTouch: true });

  test('a finger turns a picker’s wheel', async ({ page, club }) => {
    await startAs(page, club, 'group');
    await page.getByTestId('WeighInButton').tap();
    await page.getByTestId('WeightPicker').tap();
    const pounds = page.locator('select').nth(1);
    await pounds.selectOption('5.0');
    const { x = 0, y = 0, width = 0, height = 0 } = (await pounds.boundingBox()) ?? {};
    const finger = await page.context().newCDPSession(page);
    // Each number is how far the finger is above the picker's middle, in pixels. With none, the
    // list of points is empty, as the protocol wants for touchEnd.
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...moved: number[]) =>
      finger.send('Input.dispatchTouchEvent', {
        type,
        touchPoints: moved.map((way) => ({ x: x + width / 2, y: y + height / 2 - way })),
      });
    await touch('touchStart', 0);
    for (let way = 10; way <= 150; way += 10) await touch('touchMove', way);
    // A finger that rests before it lifts doesn't fling the wheel on.
    for (let rest = 0; rest < 5; rest++) await touch('touchMove', 150 + (rest % 2));
    await touch('touchEnd');
    // The exact row depends on how the drag settles, so anything from 6 up to just under 8 will
    // do.
    await expect(pounds).toHaveValue(/^(6|7)\./);
  });
});

test('a plain mouse reaches the end of a strip by its bar', async ({ page, club }) => {
  await startAs(page, club, 'group');
  const strip = page.getByTestId('QuickAccessButtons');
  const last = button(page, 'Support articles');
  await strip.scrollIntoViewIfNeeded();
  await expect(last).not.toBeInViewport();
  const { x, y, width, height } = (await strip.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  // The bar runs along the strip's lower edge, so the mouse goes down 4 pixels above it, near the
  // left end where the handle rests before any scrolling.
  await page.mouse.move(x + 40, y + height - 4);
  await page.mouse.down();
  await page.mouse.move(x + width, y + height - 4, { steps: 5 });
  await page.mouse.up();
  await expect(last).toBeInViewport({ ratio: 1 });
});
