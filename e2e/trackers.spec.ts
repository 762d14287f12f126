/*
 * Connects fitness trackers and follows their activities into the planner. Connecting starts a
 * first import by itself, and the Sync button starts later ones. An import has two stages: the
 * club accepts or refuses the request, and the outcome follows separately, over a websocket in the
 * story that drops it. The helpers read the three places that must agree: the day on the page, the
 * tokens in the tab's session storage, and the imports on the club's record.
 */
import type { Page } from '@playwright/test';
import { button, type Club, expect, members, pressAgain, startAs, test } from './club';
import { openPlanner } from './planner';
import { answerTracker, connect, openConnections } from './trackers';

const SYNCED = 'Great! You’ve synced successfully';
const FAILED = 'Oh no, it’s not quite worked – please try again';

const day = (page: Page) => page.getByTestId('PlannedDayScrollView');
/**
 * Takes in both "Hike" and "Hiking", so a workout that arrives twice under different names is
 * counted twice.
 */
const hikes = (page: Page) => day(page).getByText(/^Hik(e|ing)\b/);
/**
 * A tracker without a token adds nothing, so no connection gives an empty list.
 */
const tokensOn = (page: Page) =>
  page.evaluate(() =>
    ['fitbit', 'google'].flatMap((name) => sessionStorage.getItem(`halvora.${name}`) ?? []),
  );
/**
 * Reduces each import to its status and its number of activities: [202, 2] is an accepted one with
 * two.
 */
const imports = async (club: Club) =>
  (await club.requests('/activity-imports')).map(({ status, body }) => [
    status,
    (body as { activities: [] }).activities.length,
  ]);

async function connectFromPlanner(page: Page, club: Club, tracker: string) {
  await openPlanner(page, club);
  await button(page, 'Connect your fitness app').click();
  await connect(page, tracker);
  await page.getByTestId('PageHeaderBackButton').filter({ visible: true }).click();
}

async function expectArrivedOnce(page: Page) {
  await expect(day(page).getByText("Today's step count: 8,000")).toBeVisible();
  // An enabled button means that the sync is over. Counting earlier could find one hike with a
  // second still on its way.
  await expect(button(page, 'Sync')).toBeEnabled();
  await expect(hikes(page)).toHaveCount(1);
}

for (const tracker of ['Fitbit', 'Google Fit']) {
  test(`${tracker} brings the day’s steps and workout once, and renews an expired token`, async ({
    page,
    club,
  }) => {
    await connectFromPlanner(page, club, tracker);
    await expectArrivedOnce(page);
    await expect(day(page).getByText(/^\d\d:\d\d on \d\d\/\d\d\/\d{4}$/)).toBeVisible();
    await expect(button(page, 'Connect your fitness app')).toBeHidden();

    const [before = ''] = await tokensOn(page);
    // The path names an alternative for each tracker, so one line serves both runs. The single 401
    // makes the app renew its token and ask again.
    await club.fail({ path: 'list.json|/sessions', status: 401, times: 1 });
    await button(page, 'Sync').click();
    // Connecting has sent two activities, and the sync after it sends one.
    await expect
      .poll(() => imports(club))
      .toEqual([
        [202, 2],
        [202, 1],
      ]);
    await expectArrivedOnce(page);
    expect(await tokensOn(page)).not.toEqual([before]);

    const elsewhere = JSON.stringify([
      await club.requests(),
      await page.evaluate(() => ({ ...localStorage })),
    ]);
    // The token belongs in session storage alone: none of its values may turn up in a request to
    // the club or in localStorage, which outlasts the tab.
    for (const token of Object.values<string>(JSON.parse(before))) expect(elsewhere).not.toContain(token);
  });
}

test('an import that is refused, then fails, then loses its hub arrives once in the end', async ({
  page,
  club,
}) => {
  await club.fail({ method: 'POST', path: '/activity-imports', status: 500, times: 1 });
  await connectFromPlanner(page, club, 'Fitbit');
  await expect.poll(() => imports(club)).toEqual([[500, 2]]);
  await expect(day(page).getByText('Nothing to show right now')).toBeVisible();
  // A refused first import leaves the day empty but isn't announced. The failure after a tap on
  // Sync, below, is.
  await expect(page.getByText(FAILED)).toBeHidden();

  await club.control('POST', 'imports', { fate: 'fail' });
  await button(page, 'Sync').click();
  await expect(page.getByText(FAILED)).toBeVisible();
  await expect(hikes(page)).toHaveCount(0);

  await club.control('POST', 'imports', { fate: 'wait' });
  // Has to be started before the step that opens the socket, since it hears only sockets opened
  // later. That is why both calls run beside their step in `Promise.all`.
  const registered = () =>
    page
      .waitForEvent('websocket')
      .then((socket) =>
        socket.waitForEvent('framereceived', ({ payload }) => payload.includes('OnRegistered')),
      );
  await Promise.all([registered(), button(page, 'Sync').click()]);
  await Promise.all([registered(), club.control('POST', 'drop-hub')]);
  await expect(button(page, 'Sync')).toHaveText('Syncing');

  // Success is released only after the second socket has registered, so the outcome has to come by
  // way of the new connection.
  await club.control('POST', 'imports', { fate: 'succeed' });
  await expect(page.getByText(SYNCED)).toBeVisible();
  await expectArrivedOnce(page);
  // No fourth entry: losing the hub hasn't sent the import again. The number stays at two because
  // nothing had arrived before.
  expect(await imports(club)).toEqual([
    [500, 2],
    [202, 2],
    [202, 2],
  ]);
});

test('one tracker at a time; a disconnection that fails is told', async ({ page, club }) => {
  await startAs(page, club, 'group');
  await openConnections(page);
  await connect(page, 'Fitbit');

  await button(page, 'Google Fit').click();
  await expect(page.getByText('Oops!')).toBeVisible();
  await button(page, 'Disconnect').click();
  await expect(button(page, 'Fitbit')).toBeVisible();
  await expect(page.getByText('Oops!')).toBeHidden();
  await expect(page.getByText('Connect to Google Fit')).toBeHidden();
  expect(await club.requests('/fitbit/oauth2/revoke')).toMatchObject([{ status: 200 }]);

  await pressAgain(page, button(page, 'Google Fit'));
  // The second answer presses Connect again, so a denial has to leave the member on the tracker's
  // screen.
  await answerTracker(page, 'Deny');
  await answerTracker(page, 'Allow');
  await pressAgain(page, button(page, 'Done'));
  await button(page, 'Google Fit, connected').click();

  await club.fail({ path: '/oauth2/revoke', status: 503, times: 1 });
  await button(page, 'Disconnect').click();
  await expect(page.getByText(FAILED)).toBeVisible();
  await pressAgain(page, button(page, 'Disconnect'));
  await expect(page.getByText('Connect to Google Fit')).toBeVisible();
  const changes = (await club.requests('/wearable-devices')).filter(({ method }) => method !== 'GET');
  // Fitbit added and removed, then Google Fit added and removed. The disconnection that failed has
  // left no DELETE of its own.
  expect(changes.map(({ method }) => method)).toEqual(['POST', 'DELETE', 'POST', 'DELETE']);
});

test('the next member finds no token, and an invitation of their own to dismiss', async ({ page, club }) => {
  await connectFromPlanner(page, club, 'Fitbit');
  expect(await tokensOn(page)).toHaveLength(1);
  await page.getByTestId('MoreTab').click();
  await page.getByTestId('LogoutButton').click();

  // Signing in by hand keeps the same tab, whose session storage would still hold the token if the
  // app didn't clear it.
  await page.getByTestId('LoginButton').click();
  await page.getByTestId('UsernameField').fill(members.online);
  await page.getByTestId('PasswordField').fill(members.password);
  await page.getByTestId('SignInButton').click();
  await page.getByTestId('PlannerTab').click();
  await expect.poll(() => tokensOn(page)).toEqual([]);

  await button(page, 'Close this announcement').click();
  await button(page, 'Got it').click();
  await expect(button(page, 'Connect your fitness app')).toBeHidden();
});
