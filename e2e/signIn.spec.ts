/*
 * Plays a member's way into the app and out of it, through wrong input, lost connections, expired
 * tokens and crashes. The `club` fixture serves the app, keeps a record of the requests that reach
 * its services and can be told to fail them. The stories therefore check two sides: what the page
 * shows, and what was sent to bring it about. Failures are set, and the record is emptied, just
 * before the step they concern, so that earlier traffic doesn't count. Where time is moved by
 * hand, the clock is installed before the page loads.
 */
import { expect, holdRequests, members, pressAgain, signIn, startAs, test } from './club';
import { scaleText } from './screens';

/**
 * The grant tells a sign-in (`password`) from a renewal (`refresh_token`). A request without a
 * body yields undefined here and drops out instead of throwing.
 */
const tokenRequests = (requests: { body?: unknown }[], grant: string) =>
  requests.filter(({ body }) => (body as { grant_type?: string } | undefined)?.grant_type === grant);

test('empty fields and a wrong password say what is wrong, without and with a request', async ({
  page,
  club,
}) => {
  await page.goto(club.app);
  await page.getByTestId('LoginButton').click();
  await page.getByTestId('SignInButton').click();
  await expect(page.getByTestId('LoginError')).toContainText('Please enter an email/username and password');
  // The message alone wouldn't show who found the mistake; no password grant in the record means
  // that the page did, without asking.
  expect(tokenRequests(await club.requests('/identity'), 'password')).toHaveLength(0);

  await page.getByTestId('UsernameField').fill(members.group);
  await page.getByTestId('PasswordField').fill('wrong');
  await pressAgain(page, page.getByTestId('SignInButton'));
  await expect(page.getByTestId('LoginError')).toContainText('Invalid username and password');

  // Only the password is typed again, so this also needs the username to have outlasted the
  // refusal.
  await page.getByTestId('PasswordField').fill(members.password);
  await pressAgain(page, page.getByTestId('SignInButton'));
  await expect(page.getByTestId('SuccessStoriesTab').first()).toBeVisible();
});

test('with large text on a small phone, Log in can still be reached', async ({ page, club }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await page.goto(club.app);
  await expect(page.getByTestId('LoginButton')).toBeEnabled();
  await scaleText(page);
  // The click is the real check: Playwright scrolls the button into view and times out if it stays
  // covered or out of reach.
  await page.getByTestId('LoginButton').click();
  await expect(page.getByTestId('UsernameField')).toBeVisible();
});

test('an online member gets the community tab, stays signed in over a reload and signs out', async ({
  page,
  club,
}) => {
  await signIn(page, club, members.online);
  await expect(page.getByTestId('CommunityTab').first()).toBeVisible();
  // A count of zero passes at once on a page that is still empty, so it means something only after
  // the community tab has been seen.
  await expect(page.getByTestId('SuccessStoriesTab')).toHaveCount(0);

  // Signing in has left requests of its own. With the record emptied, the single renewal counted
  // below belongs to the reload.
  await club.control('DELETE', 'requests');
  await page.reload();
  await expect(page.getByTestId('HomeTab').first()).toBeVisible();
  expect(tokenRequests(await club.requests('/identity'), 'refresh_token')).toHaveLength(1);

  await page.getByTestId('MoreTab').first().click();
  await page.getByTestId('LogoutButton').click();
  await expect(page.getByTestId('LoginButton')).toBeVisible();
  // The landing screen can appear before the revocation has arrived, hence the poll. The reload
  // after it shows that signing out has also removed what would sign the member in again.
  await expect.poll(async () => (await club.requests('/revocation')).length).toBeGreaterThan(0);
  await page.reload();
  await expect(page.getByTestId('LoginButton')).toBeVisible();
});

test('a tab that opens signed out clears what a closed one has left, but nothing that another still uses', async ({
  page,
  club,
  context,
}) => {
  await startAs(page, club, 'online');
  await expect(page.getByTestId('HomeTab').first()).toBeVisible();
  const second = await context.newPage();
  // Tabs of one context share localStorage, so the second tab can read what the first one has
  // stored.
  const lastMember = () => second.evaluate(() => localStorage.getItem('store:lastMember'));
  await second.goto(club.app);
  await expect(second.getByTestId('LoginButton')).toBeVisible();
  // The second tab has started signed out while the first is still open, and must have left the
  // first one's entry alone.
  expect(await lastMember()).toContain('10002');

  await page.close();
  // Clearing belongs to the start of a tab, so closing the first isn't enough: the second has to
  // start again. The poll allows for clearing that ends after the landing screen is drawn.
  await second.reload();
  await expect(second.getByTestId('LoginButton')).toBeVisible();
  await expect.poll(lastMember).not.toContain('10002');
});

test('a lost connection shows, and screens wait for it to return', async ({ page, club, context }) => {
  await signIn(page, club, members.group);
  await expect(page.getByTestId('HomeTab').first()).toBeVisible();

  await context.setOffline(true);
  await expect(page.getByText('No internet connection.')).toBeVisible();
  await page.getByTestId('RecipesTab').first().click();
  await expect(page.getByText('No Network Connection Available')).toBeVisible();
  // Nothing is tapped after this, so the waiting screen has to notice the connection by itself.
  await context.setOffline(false);
  await expect(page.getByText('No Network Connection Available')).toBeHidden();
});

test('a start without an answer keeps the member signed in and goes on by itself', async ({ page, club }) => {
  await signIn(page, club, members.group);
  await expect(page.getByTestId('HomeTab').first()).toBeVisible();
  // Set after signing in, so only the start that follows the reload meets it. A 503 says nothing
  // about the session, unlike a 401, so the member must not be signed out.
  await club.fail({ path: '/identity/', status: 503 });

  await page.clock.install();
  await page.reload();
  await expect(page.getByText('We’re having a few problems talking to our systems.')).toBeVisible();
  // Healing comes before the clock moves; the other way round, the next try would meet the 503
  // again.
  await club.heal();
  await page.clock.fastForward(10_000);
  await expect(page.getByTestId('HomeTab').first()).toBeVisible();
});

test('a start that waits for an answer in vain says so, and asks again', async ({ page, club }) => {
  const ACCOUNT = '/account/v2/accounts/';
  await club.fail({ path: ACCOUNT, hang: true });
  await page.clock.install();
  await startAs(page, club, 'group');
  // The request must be on its way before time moves, or the ten seconds could pass before the app
  // has begun to wait for its answer.
  await expect.poll(async () => (await club.requests(ACCOUNT)).length).toBe(1);
  await page.clock.fastForward(10_000);
  await expect(page.getByText('We’re having a few problems talking to our systems.')).toBeVisible();
  await club.heal();
  // The first ten seconds used up the wait for an answer; these ten bring the next try, which
  // finds the service healed. No tap is needed in between.
  await page.clock.fastForward(10_000);
  await expect(page.getByTestId('HomeTab').first()).toBeVisible();
});

test('requests that find the access token expired share one renewal', async ({ page, club }) => {
  await club.control('POST', 'token-lifetime', { seconds: 3 });
  await signIn(page, club, members.group);
  await expect(page.getByTestId('HomeTab').first()).toBeVisible();
  // Just over the three seconds that the token lives. The longer lifetime is set before the
  // planner opens, so the renewed token can't expire during the story.
  await page.waitForTimeout(3100);
  await club.control('POST', 'token-lifetime', { seconds: 600 });
  await club.control('DELETE', 'requests');

  await page.getByTestId('PlannerTab').first().click();
  await expect(page.getByText('Tea without milk')).toBeVisible();
  const requests = await club.requests();
  expect(tokenRequests(requests, 'refresh_token')).toHaveLength(1);
  // One renewal proves sharing only if several requests needed the token, hence more than two.
  // That none got a 401 shows that they waited for the new token instead of being sent with the
  // old one.
  expect(requests.filter(({ path }) => /^\/(food|activity)\//.test(path)).length).toBeGreaterThan(2);
  expect(requests.filter(({ status }) => status === 401)).toEqual([]);
});

test.describe(() => {
  // The group has no name because it only confines this option to the one story.
  test.use({ mayCrash: true });

  test('after a failure that nothing handled, the app starts again where the member is signed in', async ({
    page,
    club,
  }) => {
    await signIn(page, club, members.group);
    await expect(page.getByTestId('HomeTab').first()).toBeVisible();
    // The braces and `void` keep the promise from being returned. Otherwise `evaluate` would wait
    // for it and the rejection would fail the test instead of going unhandled in the page.
    await page.evaluate(() => {
      void Promise.reject(new Error('Nobody expected this'));
    });
    await expect(page.getByText('Well, this is embarrassing')).toBeVisible();
    await page.getByRole('button', { name: 'Restart app' }).click();
    await expect(page.getByText('Well, this is embarrassing')).toBeHidden();
    await expect(page.getByTestId('HomeTab').first()).toBeVisible();
  });
});

test('a session that the services refuse ends on the landing screen, once', async ({ page, club }) => {
  // Home asks these services too: refused first, it would end the session before the tap.
  const release = await holdRequests(page, /\/(food|activity)\/v\d/);
  await signIn(page, club, members.group);
  await expect(page.getByTestId('HomeTab').first()).toBeVisible();
  // Two services refuse, so several answers can each call for the end of the session. Only one
  // revocation is expected from them.
  await club.fail({ path: '/food/', status: 401 }, { path: '/activity/', status: 401 });
  await club.control('DELETE', 'requests');
  await page.getByTestId('PlannerTab').first().click();
  release();
  await expect(page.getByTestId('LoginButton')).toBeVisible();
  await expect.poll(async () => (await club.requests('/revocation')).length).toBe(1);
  await page.reload();
  await expect(page.getByTestId('LoginButton')).toBeVisible();
});

test('a forgotten password: what is typed wrongly is said at the field, then the mail is sent', async ({
  page,
  club,
}) => {
  await page.goto(club.app);
  await page.getByTestId('LoginButton').click();
  await page.getByTestId('ForgotPasswordButton').click();
  const error = page.getByTestId('ForgotPasswordError');
  const send = page.getByTestId('PasswordResetButton');

  await send.click();
  await expect(error).toContainText('Email is required');
  // Not empty, so it passes the first check, but without a domain it fails the second.
  await page.getByTestId('ForgotPasswordField').fill('name@');
  await pressAgain(page, send);
  await expect(error).toContainText('Please enter a valid email address');

  // The code in the body matters: this refusal leads to a text of its own with a way back, not to
  // an error at the field.
  const refusal = { error: { code: 'email.notconfirmed', message: '', fields: [] } };
  await club.fail({ method: 'POST', path: '/request-password-reset', status: 400, body: refusal, times: 1 });
  await page.getByTestId('ForgotPasswordField').fill(members.group);
  await pressAgain(page, send);
  await expect(page.getByTestId('InfoText')).toContainText('we need you to verify your email address.');
  await page.getByTestId('BackToLogin').click();
  await expect(page.getByTestId('SignInButton')).toBeVisible();
});

test('the browser’s back button goes back a screen instead of leaving the app', async ({ page, club }) => {
  await page.goto(club.app);
  await page.getByTestId('LoginButton').click();
  await page.getByTestId('ForgotPasswordButton').click();
  await expect(page.getByTestId('PasswordResetButton')).toBeVisible();
  // Each of the two taps has added a step to the browser's history, so two steps back undo them in
  // reverse: first the sign-in screen, then the landing screen.
  await page.goBack();
  await expect(page.getByTestId('SignInButton')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('LoginButton')).toBeVisible();
});

for (const script of ['screens', '__common', 'featureAreas']) {
  test(`screens come at the next try when the script "${script}" couldn’t be fetched`, async ({
    page,
    club,
  }) => {
    // Blocked before the page loads, so that an early fetch of the script fails too. The star
    // takes in whatever the build puts after the name.
    await page.route(`**/${script}-*.js`, (route) => route.abort());
    await page.goto(club.app);
    await page.getByTestId('LoginButton').click();
    const retry = page.getByRole('button', { name: 'Try again' });
    await expect(retry).toBeVisible();
    // Without this the retry would be aborted like the first fetch.
    await page.unrouteAll();
    await retry.click();
    await expect(page.getByTestId('SignInButton')).toHaveText('Log in');
  });
}
