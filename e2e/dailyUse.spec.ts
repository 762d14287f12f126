/*
 * Takes the planner through bad days: requests that hang, are refused, or lose their answer after
 * the service has done its work. Each test opens the planner first and only then arms the failure,
 * so that the first reading of the day succeeds. A failure without times lasts until club.heal.
 * The checks then ask that the screen matches what the service has taken, and that the member can
 * retry or leave.
 */
import type { Page } from '@playwright/test';
import { expect, members, test } from './club';
import { chooseOption, openFood, openPlanner, plannedRows } from './planner';

const FAILED = 'Oh no, it’s not quite worked – please try again';
const retry = (page: Page) => page.getByRole('button', { name: 'Try again' });

test('the planner opens on today, whichever day was seen last', async ({ page, club }) => {
  await openPlanner(page, club);
  // Matches the heading by its shape: weekday, day with a two-letter ending, month and a
  // four-digit year.
  const date = page.getByText(/^\w+day \d+\w\w \w+ \d{4}$/);
  const today = await date.innerText();
  await page.getByTestId('dailyOverview.moveBack').click();
  await expect(date).not.toHaveText(today);
  // The reload proves something only if another day has really been saved, so this waits until the
  // key is there and isn't today's. The "sv" locale writes dates as year-month-day, the form
  // compared here.
  await page.waitForFunction(() => {
    const saved = Object.values(localStorage).join();
    return (
      !saved.includes(`"activePlannedDay":"${new Date().toLocaleDateString('sv')}"`) &&
      saved.includes('activePlannedDay')
    );
  });
  await page.reload();
  await page.getByTestId('PlannerTab').click();
  await expect(plannedRows(page, 'Tea without milk')).toBeVisible();
  await expect(date).toHaveText(today);
});

// Two ways out of a session: the member logs out while food requests hang, or the service answers
// 401 and the app has to reach the start by itself.
for (const way of ['logs out', 'is refused'] as const) {
  test(`a member who ${way} on another day reaches the start, and can come back`, async ({ page, club }) => {
    const errors: Error[] = [];
    page.on('pageerror', (error) => errors.push(error));
    await openPlanner(page, club);
    await club.fail(way === 'logs out' ? { path: '/food/', hang: true } : { path: '/food/', status: 401 });
    // Going to another day makes the app ask for foods, which is what meets the failure.
    await page.getByTestId('dailyOverview.moveForward').click();
    if (way === 'logs out') {
      await page.getByTestId('MoreTab').click();
      await page.getByTestId('LogoutButton').click();
    }
    await expect(page.getByTestId('LoginButton')).toBeVisible();
    // The failure has no limit, so without this it would also hit the new session.
    await club.heal();
    await page.getByTestId('LoginButton').click();
    await page.getByTestId('UsernameField').fill(members.online);
    await page.getByTestId('PasswordField').fill(members.password);
    await page.getByTestId('SignInButton').click();
    await expect(page.getByTestId('PlannerTab')).toBeVisible();
    expect(errors).toEqual([]);
  });
}

test('what the service has taken shows, also when the day can’t be read again', async ({ page, club }) => {
  await openPlanner(page, club);
  // Breaks only the reading of the day and its totals; changes are still accepted. So what shows
  // below can't come from a fresh reading.
  await club.fail({ method: 'GET', path: '/food/.*(days/date|totalbydate)', status: 500 });
  await plannedRows(page, 'Tea without milk').click();
  await page.getByTestId('IncreaseMealButton').click();
  await page.getByRole('button', { name: 'Update' }).click();
  await expect(plannedRows(page, 'Tea without milk')).toHaveAttribute('data-testid', 'MealCategory1');
  await expect(retry(page)).toBeVisible();

  await chooseOption(page, 'Edit your foods');
  await page.getByTestId('DeleteAllItems').click();
  await page.getByTestId('ConfirmAlert').click();
  await expect(plannedRows(page)).toHaveCount(0);
  // With no totals to be had, the old ones mustn't stay on screen beside an empty plan. They
  // return after the retry.
  await expect(page.getByTestId('dailyOverviewRoundels0')).toBeHidden();
  await club.heal();
  await retry(page).click();
  await expect(page.getByTestId('dailyOverviewRoundels0')).toBeVisible();
});

test('a food whose answer is lost is there once, and the member isn’t asked to try again', async ({
  page,
  club,
}) => {
  await openPlanner(page, club);
  await openFood(page, 'Banana', 'Lunch');
  // The service gets the request and stores the food, but the browser sees a broken connection. An
  // app that simply sent it again would plan the banana twice.
  await page.route('**/plannedfoods', async (route) => {
    await route.fetch();
    await route.abort();
  });
  await page.getByTestId('AddToPlannerButton').click();
  await expect(page.getByTestId('AddToPlannerButton')).toBeHidden();
  await expect(plannedRows(page, 'Banana')).toHaveCount(1);
  await expect(page.getByText(FAILED)).toBeHidden();
});

test('whoever waits for a reset or a copy sees it, and can leave', async ({ page, club }) => {
  await openPlanner(page, club);
  // One for the reset and one for the copy. Neither is ever answered, so both waits last as long
  // as the test needs.
  await club.fail(
    { method: 'DELETE', path: '/days/', hang: true },
    { method: 'POST', path: '/days', hang: true },
  );
  await chooseOption(page, 'Reset your plan');
  await page.getByRole('button', { name: 'Reset my plan' }).click();
  await expect(page.getByRole('progressbar')).toBeVisible();

  // The reset is still hanging here; that another option can be opened shows that the member isn't
  // held.
  await chooseOption(page, 'Copy meals to another day');
  // The fifteenth exists in every month, whichever one the calendar shows.
  await page.getByTestId(/^calendar-.*-15$/).click();
  await page.getByText('All', { exact: true }).click();
  await page.getByRole('button', { name: 'Copy' }).click();
  await page.getByTestId('ConfirmAlert').click();
  await expect(page.getByTestId('ConfirmAlert')).toHaveAttribute('aria-busy', 'true');
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByTestId('ConfirmAlert')).toBeHidden();
  await page.goBack();
  await expect(plannedRows(page, 'Tea without milk')).toBeVisible();
});

test('a refused bookmark is taken back, and the member is told', async ({ page, club }) => {
  await openPlanner(page, club);
  await plannedRows(page, 'Porridge with warm berries').click();
  await club.fail({ method: 'POST', path: '/bookmarks', status: 500 });
  const bookmark = page.getByRole('button', { name: 'Bookmark Porridge with warm berries' });
  await bookmark.click();
  await expect(page.getByText(FAILED)).toBeVisible();
  // The name is back to "Bookmark …". A bookmark that had stayed set would read "Bookmarked …",
  // which this locator doesn't match.
  await expect(bookmark).toBeVisible();
});
