import type { Locator, Page } from '@playwright/test';
import { expect, pressAgain, startAs, test } from './club';

test('each section comes by itself: one that hangs or fails holds up no other', async ({ page, club }) => {
  await club.fail({ path: '/awards', hang: true }, { path: '/pages/home', status: 500, times: 1 });
  await startAs(page, club, 'online');
  await expect(page.getByTestId('Greeting')).toHaveText('Hi Owen');
  await expect(page.getByTestId('WeighInButton')).toBeEnabled();
  await page.getByTestId('ShowHideProgress').click();
  await expect(page.getByTestId('WeightProgress')).toBeVisible();

  await expect(page.getByTestId('PostArticle1')).toBeVisible();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByTestId('DailyInspirationArticle')).toBeVisible();
  await expect(page.getByTestId('RecipeArticle4')).toBeVisible();
  const leftOf = async (tile: string) => (await page.getByTestId(tile).boundingBox())?.x;
  expect(await leftOf('FeatureArticle1'), 'tiles of all kinds line up').toBe(await leftOf('RecipeArticle1'));
  await page.getByRole('button', { name: 'Food search' }).click();
  await expect(page.getByTestId('FoodSearchField')).toBeVisible();
});

test('a goal is added after a refusal, ticked, kept over a restart and binned', async ({ page, club }) => {
  await startAs(page, club, 'online');
  await page.getByTestId('ShowHideActionPlan').click();
  await expect(page.getByText('Example:')).toBeVisible();
  await page.getByLabel('Add to my action plan').click();
  await page.getByText('What I’m going to do').click();
  await expect(page.getByRole('textbox')).toBeFocused();
  await page.keyboard.type('  Walk   daily ');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('textbox')).toHaveCount(2);
  await expect(page.getByRole('textbox').first()).toBeFocused();
  await club.fail({ method: 'POST', path: '/goals', status: 500, times: 1 });
  await page.getByText('Apply').click();
  await expect(page.getByRole('alert')).toBeVisible();
  await pressAgain(page, page.getByText('Apply'));

  await expect(page.getByLabel('Walk daily. Not completed.')).toBeVisible();
  await page.getByRole('checkbox', { name: 'Walk daily' }).click();
  await expect(page.getByLabel('Delete this goal')).toBeEnabled();
  await page.reload();
  await page.getByTestId('ShowHideActionPlan').click();
  await expect(page.getByLabel('Walk daily. Completed.')).toBeVisible();
  await page.getByLabel('Delete this goal').click();
  await expect(page.getByText('Example:')).toBeVisible();
});

test('the e-mail reminder comes once a day, and the smart prompt only after it', async ({ page, club }) => {
  await page.addInitScript(() => localStorage.setItem('install_date', '2020-01-01'));
  await startAs(page, club, 'unconfirmed.email@example.org');
  await expect(page.getByRole('dialog')).toContainText('unconfirmed.email@example.org');
  await page.evaluate(() => {
    const visit = { date: new Date().toISOString() };
    const names = ['threeTimesInDay', 'threeTimesInWeek', 'goodMoodWeightLoss', 'activeCommunity'];
    const record = {
      sessionDates: [visit, visit],
      smartPromptTriggers: Object.fromEntries(names.map((name) => [name, false])),
      lastPromptTriggerDate: null,
      showSmartPrompt: false,
    };
    localStorage.setItem('SMART_PROMPT_TRIGGERS10017', JSON.stringify(record));
  });
  const body = { error: { code: 'email.alreadyconfirmed' } };
  await club.fail({ path: '/send-email-confirmation', status: 400, body });
  await page.getByTestId('ResendEmailButton').click();
  await expect(page.getByText('Your email has already been verified')).toBeVisible();
  await expect(page.getByRole('dialog')).toContainText('How are you finding the app?');

  await page.reload();
  await page.getByTestId('ShowHideActionPlan').click();
  await expect(page.getByText('Example:')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

/** How far the middle of the hole in the darkness lies from the middle of its subject. */
const missOf = async (page: Page, subject: Locator) => {
  const path = (await page.getByTestId('QuickTourSpotlight').locator('path').getAttribute('d')) ?? '';
  const [left = Number.NaN, cy = 0, rx = 0] = /ZM(.+?),(.+?)a(\S+)/.exec(path)?.slice(1).map(Number) ?? [];
  const { x = 0, y = 0, width = 0, height = 0 } = (await subject.boundingBox()) ?? {};
  return Math.hypot(left + rx - x - width / 2, cy - y - height / 2);
};

const subjects = [
  'ProfileAvatar',
  'Notifications',
  'HomeTab',
  'RecipesTab',
  'PlannerTab',
  'CommunityTab',
  'MoreTab',
];

for (const viewport of [
  { width: 320, height: 568 },
  { width: 390, height: 844 },
  { width: 820, height: 1180 },
]) {
  test(`the tour lights up each subject at ${viewport.width} points, and is offered until finished`, async ({
    page,
    club,
  }) => {
    await page.setViewportSize(viewport);
    await startAs(page, club, 'quick.tour@example.org');
    const banner = page.getByRole('button', { name: 'Take the quick tour' });
    await banner.click();
    await page.getByText('Maybe later').click();
    await banner.click();

    const onwards = page.getByRole('dialog').getByRole('button').last();
    for (const subject of subjects) {
      await pressAgain(page, onwards);
      await expect.poll(() => missOf(page, page.getByTestId(subject)), { message: subject }).toBeLessThan(1);
    }
    expect((await club.requests('/events/')).filter(({ method }) => method === 'POST')).toEqual([]);
    await pressAgain(page, page.getByText('Finish'));
    await pressAgain(page, page.getByText('Get started'));
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect(banner).toHaveCount(0);
    expect((await club.requests('/events/14')).filter(({ method }) => method === 'POST')).toHaveLength(1);
  });
}

test('a tour that couldn’t be fetched comes at the next tap', async ({ page, club }) => {
  await page.route('**/QuickTour-*.js', (route) => route.abort());
  await startAs(page, club, 'quick.tour@example.org');
  const banner = page.getByRole('button', { name: 'Take the quick tour' });
  await banner.click();
  await expect(page.getByText('Oh no, it’s not quite worked – please try again')).toBeVisible();
  await page.unrouteAll();
  await pressAgain(page, banner);
  await expect(page.getByRole('dialog')).toContainText('Maybe later');
});
