/*
 * Runs the app in a browser and compares what the page does with the events that the club's
 * control door hands back. Consent is a value in the page's local storage, so the tests change it
 * between steps and then look at what arrived. The first test also counts outgoing requests,
 * because an empty event list alone wouldn't show that the page kept quiet. The last tests patch
 * the app's scripts on their way to the browser, so that the consent question is asked.
 */
import type { Page } from '@playwright/test';
import type { CollectedEvent } from '../services/analytics/seed';
import { logActivity, openActivity } from './activities';
import { button, expect, members, signIn, test, untilPressable } from './club';
import { openFoodSearch, openPlanner, searchFood } from './planner';

/**
 * Local storage belongs to an origin, so the app must be open in the page before this is called.
 * No reload follows most calls: the next event has to obey the new answer at once.
 */
const answerConsent = (page: Page, answer: 'granted' | 'refused') =>
  page.evaluate((value) => localStorage.setItem('consent.C0002', value), answer);

async function openEstimator(page: Page) {
  await page.getByTestId('ZetsEstimateCta').first().click();
  await expect(page.getByTestId('ZetsEstimateCta')).toBeHidden();
}

test('events arrive with consent; without it nothing leaves the phone, then or later', async ({
  page,
  club,
}) => {
  const events = () => club.control('GET', 'events') as Promise<CollectedEvent[]>;
  let sent = 0;
  // Counted in the browser, apart from the list that the services keep, so a request that was sent
  // but not recorded would still show.
  page.on('request', (request) => {
    if (request.url().includes('/analytics/')) sent += 1;
  });
  const estimateAndReturn = async () => {
    await openEstimator(page);
    await page.goBack();
    await expect(page.getByTestId('ZetsEstimateCta')).toBeVisible();
    await untilPressable(page);
  };

  // Not asked yet: the sign-in stays untold.
  await openFoodSearch(page, club, () => signIn(page, club, members.group));
  await searchFood(page, 'xylophone');
  await answerConsent(page, 'refused');
  await estimateAndReturn();
  expect(sent).toBe(0);

  await answerConsent(page, 'granted');
  await estimateAndReturn();
  // The whole list is compared, so the trip made during the refusal must not turn up late as a
  // second event.
  await expect.poll(events).toEqual([
    {
      name: 'zetsEstimatorCta',
      attributes: expect.objectContaining({
        category: 'zets-estimator',
        pageSource: 'global-app',
        memberId: expect.any(String),
      }),
    },
  ]);

  // The estimator is opened a third time while consent is refused. Granting it and reloading gives
  // an event that was kept back its chance to go, yet one zetsEstimatorCta must remain.
  await answerConsent(page, 'refused');
  await estimateAndReturn();
  await answerConsent(page, 'granted');
  await page.reload();
  // Only what the home screen tells at every start is added.
  await expect
    .poll(async () => (await events()).map(({ name }) => name))
    .toEqual(['zetsEstimatorCta', 'memberWeekDays']);
  // The club may have a request before the browser has told of it.
  await expect.poll(() => sent).toBe(2);
});

test('a search for an activity is told, and so is the activity once it is logged', async ({ page, club }) => {
  await openPlanner(page, club);
  await answerConsent(page, 'granted');
  await button(page, 'Add activity').click();
  await openActivity(page, 'Walking');
  await logActivity(page, 0, 20);
  const events = () => club.control('GET', 'events') as Promise<CollectedEvent[]>;
  await expect
    .poll(async () => (await events()).filter(({ name }) => /activity/i.test(name)))
    .toMatchObject([
      { name: 'searchQueryActivity', attributes: { category: 'search', query: 'Walking', numResults: 3 } },
      { name: 'activityAdded', attributes: { category: 'activity', activityName: 'Walking' } },
    ]);
});

/** As a build for members has it. The settings are a JSON text within the bundle. */
const withConsentManager = (page: Page) =>
  page.route('**/*.js', async (route) => {
    const response = await route.fetch();
    // The optional backslash is captured and reused, so the inserted quotes are escaped like those
    // around them: \"analytics\":{\"url becomes
    // \"consentManager\":{\"enableFeature\":true},\"analytics\":{\"url. A script without that text
    // passes through unchanged.
    const body = (await response.text()).replace(
      /(\\?")analytics\1:\{\1url/,
      '$1consentManager$1:{$1enableFeature$1:true},$&',
    );
    await route.fulfill({ contentType: 'text/javascript', body });
  });

for (const [answer, told] of [
  ['Yes, that’s fine', ['loginGlobal', 'memberWeekDays', 'role', 'searchQueryFood']],
  ['No, thank you', []],
] as const) {
  test(`the first screen asks for consent once: "${answer}"`, async ({ page, club }) => {
    // The route has to stand before the page is opened, or the scripts would load unpatched.
    await withConsentManager(page);
    await page.goto(club.app);
    await page.getByRole('button', { name: answer }).click();
    await openFoodSearch(page, club, () => signIn(page, club, members.group));
    await searchFood(page, 'xylophone');
    await expect(page.getByTestId('ZetsEstimateCta').first()).toBeVisible();
    const events = () => club.control('GET', 'events') as Promise<CollectedEvent[]>;
    // Sorted, because the order of arrival doesn't matter here; the expected names are therefore
    // listed alphabetically. After a refusal the empty list matches on the first poll, which is
    // why the search result is awaited beforehand.
    await expect.poll(async () => (await events()).map(({ name }) => name).sort()).toEqual(told);
    // A script may still be on its way through the handler when the test ends; its error then must
    // not fail the story.
    await page.unrouteAll({ behavior: 'ignoreErrors' });
  });
}
