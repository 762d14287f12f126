/*
 * Follows the lesson that new members must take: that it can't be left early, keeps its place over
 * reloads and failed requests, and lets go once finished. Other cases make the lesson fail to
 * load, hang, or be switched off, and check that the member still reaches the app. The club's
 * answers are bent with its fail and heal calls, and requests are counted where the screen alone
 * can't show that something was sent.
 */
import type { Page } from '@playwright/test';
import { button, expect, pressAgain, startAs, test } from './club';
import { lesson, readOnTo } from './lesson';

const forced = 'forced.lesson@example.org';
/**
 * Finds the lesson's own page counter. A quiz has a separate one, an image named "page 1 of 3", so
 * the two can't be confused.
 */
const onPage = (page: Page, number: number) =>
  page.getByRole('progressbar', { name: `page ${number} of 23` });

test('a new member is led through the whole lesson, once', async ({ page, club }) => {
  test.slow();
  await startAs(page, club, forced);
  await expect(lesson(page).getByText('Hi Femi')).toBeVisible();
  await expect(button(page, 'Close')).toBeHidden();
  // Neither the app's back button nor the browser's may lead out of the first page while the
  // lesson is forced.
  await page.getByTestId('PageHeaderBackButton').click();
  await page.goBack();
  await expect(onPage(page, 1)).toBeVisible();

  await readOnTo(page, 'filling up');
  await button(page, 'Vittara video').click();
  await expect(page.locator('video')).toHaveAttribute('src', /lesson-zerofood/);

  // The first chapter never reaches the club before the app is ended.
  await club.fail({ method: 'PUT', path: '/progress', status: 500 });
  await readOnTo(page, 'three measured');
  const pending = () => page.evaluate(() => localStorage.getItem('store:pendingChapters'));
  // The failed chapter must be in the phone's storage before the reload, or the reload would test
  // nothing.
  await expect.poll(pending).toContain('chapterId');
  await page.reload();
  await expect(onPage(page, 9)).toBeVisible();
  await club.heal();
  await page.reload();
  // Once the club answers again, the next start has to deliver the waiting chapter. The reload
  // after this then shows that page 9 is still found with nothing pending.
  await expect.poll(pending).not.toContain('chapterId');
  await page.reload();
  await expect(onPage(page, 9)).toBeVisible();

  await readOnTo(page, '5-15 Kivos');
  await readOnTo(page, 'your first day');
  await button(page, 'Next').click();
  await page.getByRole('tab', { name: 'Dinner' }).click();
  await button(page, 'Bookmark Spicy chicken pasta').click();
  await expect(button(page, 'Bookmarked Spicy chicken pasta')).toBeVisible();

  await readOnTo(page, 'What next?');
  // Fails a single request, so the first press of Finish shows the error and the second, after the
  // reload, goes through without healing the club.
  await club.fail({ method: 'POST', path: '/events/18', status: 500, times: 1 });
  await button(page, 'Finish').click();
  await expect(page.getByText("Oops, something's gone wrong!")).toBeVisible();
  // Only the last press is missing, so that is where the next start leads.
  await page.reload();
  await button(page, 'Finish').click();
  await expect(lesson(page)).toBeHidden();
  // The request may go out after the lesson has closed, so it is polled for and not read once.
  await expect
    .poll(async () => (await club.requests('/learning-content-awards/search')).length)
    .toBeGreaterThan(0);

  await page.reload();
  // Opened by choice after it was finished, the lesson offers the Close button that was hidden at
  // the start.
  await button(page, 'Vittara essentials').click();
  await expect(onPage(page, 1)).toBeVisible();
  await button(page, 'Close').click();
  await expect(lesson(page)).toBeHidden();
});

test('a lesson that doesn’t load locks nobody out', async ({ page, club }) => {
  await club.fail({ path: '/learning-content/modules/', status: 500 });
  await startAs(page, club, forced);
  await expect(button(page, 'Try again')).toBeVisible();
  // Even a member who is forced to take the lesson gets a Close button when it can't be shown.
  await button(page, 'Close').click();

  await page.getByTestId('MoreTab').click();
  await page.getByTestId('FoodGuideButton').click();
  await expect(button(page, 'Try again')).toBeVisible();
  await club.heal();
  await button(page, 'Try again').click();
  await expect(onPage(page, 1)).toBeVisible();
});

test('nor does one whose answer never comes', async ({ page, club }) => {
  await club.fail({ path: '/learning-content/modules/', hang: true });
  // The clock must be in place before the app starts, so that the app's own timers run on it and
  // can be skipped.
  await page.clock.install();
  await startAs(page, club, forced);
  // Time may only be skipped once the request is out; skipped earlier, it would pass before the
  // app had begun to wait.
  await expect.poll(async () => (await club.requests('/learning-content/modules/')).length).toBe(1);
  await page.clock.fastForward(10_000);
  await button(page, 'Close').click();
  await expect(button(page, 'Vittara essentials')).toBeVisible();
});

test('back leads through a quiz’s questions, which start unanswered', async ({ page, club }) => {
  await startAs(page, club, 'online');
  await button(page, 'Vittara essentials').click();
  await expect(onPage(page, 1)).toBeVisible();
  // On the way here the question before was answered "True", and that answer is what must be
  // forgotten when back leads to it.
  await readOnTo(page, 'A jacket potato');
  await button(page, 'False').click();
  await expect(page.getByText('Not quite')).toBeVisible();

  const back = page.getByTestId('PageHeaderBackButton');
  await back.click();
  await expect(page.getByRole('img', { name: 'page 1 of 3' })).toBeVisible();
  // Next shows up only after an answer, so its absence means the question starts afresh.
  await expect(button(page, 'Next')).toBeHidden();
  await pressAgain(page, back);
  await expect(onPage(page, 6)).toBeVisible();
});

test('with the club’s switch off, nobody is made to take the lesson', async ({ page, club }) => {
  // Here the fail call gives a normal 200 answer with a chosen body, which turns the switch off.
  await club.fail({ path: '/configuration/force-new-members', status: 200, body: { data: false } });
  await startAs(page, club, forced);
  await expect.poll(async () => (await club.requests('/configuration/force-new-members')).length).toBe(1);
  await button(page, 'Vittara essentials').click();
  await expect(onPage(page, 1)).toBeVisible();
  await button(page, 'Close').click();
  await expect(lesson(page)).toBeHidden();
});
