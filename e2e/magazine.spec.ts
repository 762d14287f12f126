import type { Page } from '@playwright/test';
import { type Club, expect, startAs, test } from './club';

const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const back = (page: Page) => page.getByTestId('PageHeaderBackButton').filter({ visible: true }).click();

async function openMore(page: Page, club: Club, row: string) {
  await startAs(page, club, 'online');
  await page.getByTestId('MoreTab').click();
  await page.getByTestId(row).click();
}

test('a member pages, searches, reads and likes success stories', async ({ page, club }) => {
  await startAs(page, club, 'group');
  await club.fail({ path: '/success-stories/search', status: 500, times: 1 });
  await page.getByTestId('SuccessStoriesTab').click();
  await button(page, 'Try again').click();
  await button(page, /^Priya,/).hover();
  await expect(async () => {
    await page.mouse.wheel(0, 900);
    await expect(button(page, /^Winston,/)).toBeInViewport({ timeout: 500 });
  }).toPass();

  await page.getByRole('searchbox').fill('salad');
  await page.keyboard.press('Enter');
  await expect(shown(page, '3 Results for salad')).toBeVisible();

  await club.fail({ path: '/success-stories/carol', status: 404 });
  await button(page, /^Carol,/).click();
  await expect(page.getByRole('alertdialog')).toContainText('this content isn’t available right now');
  await page.getByRole('alertdialog').getByRole('button', { name: 'Ok' }).click();

  await button(page, /^Priya,/).click();
  await expect(shown(page, 'Lost 3st 1lb')).toBeVisible();
  await expect(page.getByLabel('Starting weight, 14 stone 7 pounds')).toContainText('14st 7lbs');
  await expect(page.getByLabel('Weight now, 11 stone 6 pounds')).toContainText('11st 6lbs');
  const like = page.getByTestId('LikeInteraction').filter({ visible: true });
  await expect(like).toContainText('212');
  await like.click();
  await expect(like).toContainText('213');

  // Two stories that name each other.
  await button(page, /^Ella,/).click();
  await expect(shown(page, 'Cheaper than chips')).toBeVisible();
  await button(page, /^Priya,/).click();
  await expect(like).toContainText('213');
  await back(page);
  await expect(shown(page, 'Cheaper than chips')).toBeVisible();
});

test('a filtered feature plays its video, which stops when the quiz opens', async ({ page, club }) => {
  await openMore(page, club, 'FeaturesButton');
  await page.getByTestId('FilterButton').click();
  await page.getByRole('button', { name: /Topic/, expanded: false }).click();
  await page.getByRole('checkbox', { name: /Food ideas/i }).click();
  await page.getByRole('checkbox', { name: /Eating out/i }).click();
  await button(page, /apply/i).click();
  await expect(page.getByTestId('FilterButton')).toContainText('(1)');
  await expect(shown(page, '10 Results')).toBeVisible();

  await button(page, /^Your first week/).click();
  await expect(page.getByRole('listitem')).toHaveText([/^1Choose/, /^2Put/, /^3Tell/]);
  await button(page, 'View next image').click();
  await expect(button(page, 'View image 2')).toHaveAttribute('aria-pressed', 'true');
  const dots = await button(page, 'View image 2').evaluate((dot) => {
    dot.scrollIntoView({ block: 'center' });
    return dot.getBoundingClientRect().top;
  });
  await page.mouse.move(100, dots - 100);
  await page.mouse.down();
  await page.mouse.move(300, dots - 100, { steps: 5 });
  await page.mouse.up();
  await expect(button(page, 'View image 1')).toHaveAttribute('aria-pressed', 'true');

  await button(page, 'Activity video').click();
  const video = page.locator('video');
  const position = () => video.evaluate(({ currentTime }: HTMLVideoElement) => currentTime);
  const seek = (seconds: number) =>
    video.evaluate(
      (player: HTMLVideoElement, currentTime) => void Object.assign(player, { currentTime }),
      seconds,
    );
  const ranges = async () =>
    (await club.requests('video_engagement')).map(({ path }) => new URLSearchParams(path).get('range'));
  await expect.poll(position).toBeGreaterThan(0.5);
  await seek(10);
  await expect.poll(ranges).toContain('5..10');
  await seek(15);
  await expect(video).toHaveJSProperty('ended', true);
  await expect.poll(ranges).toContain('10..15');

  await video.evaluate((player: HTMLVideoElement) => player.play());
  await button(page, 'Take the quiz').click();
  const quiz = page.frameLocator('iframe[src$="/a/1001"]');
  await quiz.getByLabel('After a meal').check();
  await expect(quiz.getByText('That’s it. A list helps, too.')).toBeVisible();
  await expect(video).toHaveJSProperty('paused', true);

  await back(page);
  await expect(video).toBeVisible();
  await expect(video).toHaveJSProperty('paused', true);
  expect(await position()).toBeLessThan(15);
  expect(await club.requests('video_view')).toHaveLength(1);
});

test('a link in the terms opens the privacy policy at its section', async ({ page, club }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await openMore(page, club, 'TermsButton');
  await page.getByRole('link', { name: 'privacy policy' }).click();
  await expect(page.getByRole('heading', { name: 'Privacy policy' })).not.toBeInViewport();
  await expect(page.getByRole('heading', { name: /^Cookies/ })).toBeInViewport();
  await back(page);
  await expect(page.getByRole('heading', { name: 'Your membership' })).toBeVisible();
});

test('a visitor reads the privacy policy and finds the form as it was left', async ({ page, club }) => {
  await page.goto(club.app);
  await page.getByTestId('JoinTodayButton').click();
  await button(page, 'Join now').last().click();
  await page.getByTestId('FirstNameField').fill('Ann');
  await page.getByRole('link', { name: 'You can read it here.' }).click();
  await expect(page.getByRole('heading', { name: /^Cookies/ })).toBeVisible();
  await back(page);
  await expect(page.getByTestId('FirstNameField')).toBeVisible();
  await expect(page.getByTestId('FirstNameField')).toHaveValue('Ann');
});
