/*
 * Checks the order of two pop-ups on the planner: the award comes first, and the video hint only
 * after it's closed. To make them compete, the answer the hint depends on is held back until the
 * award is on screen.
 */
import { logActivity, openActivity } from './activities';
import { button, expect, startAs, test } from './club';

test('an award is celebrated after a look at the calendar, and the video hint waits its turn', async ({
  page,
  club,
}) => {
  let answer = () => {};
  const isAnswered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  // Only readings are held, then answered with an empty list; the POST checked at the end goes
  // through untouched.
  await page.route('**/events/17*', async (route) => {
    if (route.request().method() !== 'GET') return route.fallback();
    await isAnswered;
    await route.fulfill({ response: await route.fetch(), json: { data: [] } });
  });
  await startAs(page, club, 'first.weigh.in@example.org');
  await page.getByTestId('PlannerTab').click();
  await page.getByTestId('dailyOverview.openCalendar').click();
  await page.locator('[data-testid^="calendar-"]').first().waitFor();
  // Only a calendar that has faded in counts as shown.
  await page.waitForFunction(() => {
    // Looks at every layer around the calendar, since one that is still half transparent dims all
    // it contains.
    const day = document.querySelector('[data-testid^="calendar-"]');
    const layers = [...document.querySelectorAll('[style*="opacity"]')].filter((el) => el.contains(day));
    return layers.every((layer) => getComputedStyle(layer).opacity === '1');
  });
  await button(page, 'Today').click();

  await button(page, 'Add activity').click();
  await openActivity(page, 'Walking');
  await logActivity(page, 0, 30);
  await expect(page.getByText('Stridon!')).toBeVisible();

  const hint = page.getByText('Use the activity search');
  // Registered before answer() lets the reading go, or the response could slip by unseen.
  const response = page.waitForResponse('**/events/17*');
  answer();
  await (await response).finished();
  // Hovering works only if nothing covers the button, so a hint lying over the award would already
  // fail here.
  await button(page, 'Done').hover();
  await expect(hint).toBeHidden();
  await button(page, 'Done').click();
  await expect(hint).toBeVisible();
  await button(page, 'Continue').click();
  await expect(hint).toBeHidden();
  // Polled, because the request may go out a little after the hint has closed.
  await expect
    .poll(async () => (await club.requests('/events/17')).map(({ method }) => method))
    .toContain('POST');
});
