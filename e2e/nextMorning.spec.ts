import type { Page } from '@playwright/test';
import { chooseDuration, openActivity } from './activities';
import { button, type Club, expect, startAs, test } from './club';

const DAY_MS = 86_400_000;

/** The phone sleeps for a day, with the app left open. */
async function sleep(page: Page, club: Club) {
  const turn = (state: 'hidden' | 'visible') =>
    page.evaluate((value) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  await turn('hidden');
  await club.control('POST', 'clock', { days: 1 });
  await page.clock.setSystemTime((await page.evaluate(() => Date.now())) + DAY_MS);
  await turn('visible');
}

async function planWalk(page: Page) {
  await chooseDuration(page, 0, 30);
  await page.getByTestId('AddToPlannerButton').click();
  await page.getByTestId('PageHeaderBackButton').filter({ visible: true }).click();
}

// The React Compiler keeps what is read from the clock, and the unit tests go without it.
test('an app that was left open in the evening goes by the new day in the morning', async ({
  page,
  club,
}) => {
  await page.clock.install();
  await startAs(page, club, 'award.under.way@example.org');
  await page.getByTestId('PlannerTab').click();
  await page.getByTestId('dailyOverview.moveForward').click();
  await button(page, 'Add activity').click();
  await openActivity(page, 'Walking');
  await planWalk(page);
  const walk = page.getByRole('checkbox', { name: 'Walking 30 minutes' });
  await expect(walk).toBeDisabled();
  await sleep(page, club);
  await walk.click();
  await expect(walk).toBeChecked();

  await page.getByTestId('AwardButton').click();
  const days = page.getByTestId('MovessaAwardSummary').getByText(/^Today$|day \d/);
  await expect(days.filter({ hasText: 'Today' })).toBeVisible();
  const today = (await days.allTextContents()).indexOf('Today');
  await button(page, 'Add an activity').click();
  await openActivity(page, 'Walking');
  await page.getByTestId('IncreaseDateButton').click();
  await page.getByTestId('DecreaseDateButton').click();
  await sleep(page, club);
  const date = await page.evaluate(() => new Date().getDate());
  await expect(page.getByText(`Today, ${date}`)).toBeVisible();
  await planWalk(page);
  await expect(days.nth(today + 1)).toHaveText('Today');
});
