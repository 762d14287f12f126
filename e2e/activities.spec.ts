/*
 * Plays through what a member does with activities in the planner: logging, changing, removing,
 * creating an own kind and bookmarking. Each test works the page by its buttons and fields, and
 * tells the club's services beforehand which request to refuse, once, so that the same action can
 * then be tried again and succeed. What the page shows is checked after each step, and the
 * requests are counted where a repeat would do harm.
 */
import type { Page } from '@playwright/test';
import { activityRow, chooseDuration, openActivity } from './activities';
import { button, type Club, expect, pressAgain, startAs, test } from './club';
import { openPlanner, slideAway } from './planner';

/**
 * Hidden copies of the text are filtered out first, as an expectation on a locator fails when
 * several elements match. `exact` has no effect on a regular expression, which may match a part of
 * the text.
 */
const shown = (page: Page, text: string | RegExp) =>
  expect(page.getByText(text, { exact: true }).filter({ visible: true })).toBeVisible();
/**
 * Refused attempts are in the list too, each with its status, so a test can tell a retry from a
 * doubled entry.
 */
const posts = async (club: Club, path: string) =>
  (await club.requests(path)).filter(({ method }) => method === 'POST');

test('a first activity is logged once, however slow, and earns the entry award', async ({ page, club }) => {
  await startAs(page, club, 'first.weigh.in@example.org');
  await page.getByTestId('PlannerTab').click();
  await button(page, 'Add activity').click();
  await shown(page, 'Get started by adding your first activity');
  await openActivity(page, 'Walking');

  const add = page.getByTestId('AddToPlannerButton');
  await add.click();
  await shown(page, 'Activity entries need to be 1 minute or more');
  // One hour and 30 minutes: the tick box later names it so, and the ring counts it as 90.
  await chooseDuration(page, 1, 30);
  await page.getByTestId('ActivityCompleteCheckbox').click();
  // Has to be set before the press. The delay of 1.5 seconds keeps the request under way long
  // enough to see that the button is disabled meanwhile.
  await club.fail({ method: 'POST', path: '/activities', status: 500, delayMs: 1500, times: 1 });
  await pressAgain(page, add);
  await expect(add).toBeDisabled();
  await shown(page, /something's gone wrong/);
  // The chosen duration must outlive the refusal, since the next press sends it without choosing
  // again.
  await shown(page, '1 hr 30 mins');
  await add.click();

  await shown(page, 'Walking has been added to your plan');
  await expect(page.getByText('Stridon!')).toBeVisible();
  await button(page, 'Done').click();
  await expect(page.getByRole('checkbox', { name: 'Walking 1 hour 30 minutes' })).toBeChecked();
  await expect(page.getByTestId('dailyOverviewRoundels1')).toContainText('90');
  // One refused and one accepted: a third entry would mean that an impatient press had been sent
  // as well.
  expect((await posts(club, '/v2/activities')).map(({ status }) => status)).toEqual([500, 201]);
});

test('an activity is ticked, changed and slid away; the ring follows', async ({ page, club }) => {
  await openPlanner(page, club);
  const ring = page.getByTestId('dailyOverviewRoundels1');
  await expect(ring).toContainText('50');
  await page.getByRole('checkbox', { name: 'Yoga 20 minutes' }).click();
  await page.getByRole('checkbox', { name: 'Yoga 20 minutes', checked: true }).waitFor();

  await activityRow(page, 'Yoga').click();
  await chooseDuration(page, 0, 45);
  await button(page, 'Save').click();
  await expect(page.getByRole('checkbox', { name: 'Yoga 45 minutes' })).toBeChecked();
  // Yoga grew from 20 to 45 minutes, and those 25 bring the ring from 50 to 75.
  await expect(ring).toContainText('75');

  const walking = activityRow(page, 'Walking');
  const question = page.getByRole('alertdialog', { name: 'Remove Item?' });
  const answer = async (name: string) => {
    await slideAway(page, walking);
    await expect(question).toContainText('Would you like to remove Walking?');
    await question.getByRole('button', { name }).click();
  };
  // Cancelling must leave the row in place, because the next answer slides the same row again. The
  // same holds for the refused removal after it.
  await answer('Cancel');
  await club.fail({ method: 'DELETE', path: '/activities', status: 500, times: 1 });
  await answer('Remove');
  await shown(page, /not quite worked/);
  await answer('Remove');
  await shown(page, 'Walking has been removed from your plan');
  await expect(walking).toHaveCount(0);
  // Walking's 30 minutes are gone from the 75, which leaves Yoga's 45.
  await expect(ring).toContainText('45');
});

test('an own kind of activity is created, edited and deleted; refusals keep what was typed', async ({
  page,
  club,
}) => {
  await openPlanner(page, club);
  await button(page, 'Add activity').click();
  await page.getByTestId('ActivitySearchField').fill('tightrope');
  await page.getByTestId('ActivitySearchField').press('Enter');
  await shown(page, 'No search results found');
  await page.getByTestId('CreateOwnActivityButton').click();
  const create = page.getByTestId('CreateActivityButton');
  await create.click();
  await shown(page, 'Oops, this field is blank! Please enter activity name');
  await shown(page, 'Oops, this field is blank! Please enter activity description.');

  await page.getByTestId('ActivityName').fill('Skipping');
  await page.getByTestId('ActivityDescription').fill('With a rope');
  await page.getByTestId('ActivityCategory').click();
  await club.fail({ method: 'POST', path: '/activity-types', status: 500, times: 1 });
  await pressAgain(page, create);
  await shown(page, /something's gone wrong/);
  await pressAgain(page, create);
  await shown(page, "Skipping has been added to the 'My activities' section in the planner");
  // The refused attempt and the one that worked. The press on the blank form must have sent
  // nothing, or there would be three.
  expect(await posts(club, '/activity-types')).toHaveLength(2);
  await expect(page.getByTestId('ActivitySearchField')).toBeEmpty();

  // Matches the old and the new name, as a locator is looked up afresh at each use: it finds
  // Skipping now, and at the end shows that neither name is left.
  const listed = page.getByTestId('ActivitySearchItem').filter({ hasText: /Skipping|Rope/ });
  await listed.click();
  await page.getByRole('tab', { name: 'muscle' }).click();
  await shown(page, 'This is a muscle strengthening activity');
  await button(page, 'Edit').click();
  await page.getByTestId('ActivityName').fill('Rope work');
  await club.fail({ method: 'PUT', path: '/activity-types', status: 500, times: 1 });
  await button(page, 'Update').click();
  await shown(page, /something's gone wrong/);
  await pressAgain(page, button(page, 'Update'));
  await expect(page.getByRole('heading', { name: 'Rope work' })).toBeVisible();
  await shown(page, 'With a rope');

  await button(page, 'Remove').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Remove' }).click();
  await expect(page.getByTestId('ActivitySearchField')).toBeVisible();
  await expect(listed).toHaveCount(0);
});

test('bookmarked activities show three at first, and all on a page of their own', async ({ page, club }) => {
  await openPlanner(page, club);
  await button(page, 'Add activity').click();
  // Four, one more than the section shows at first, so that the short list and the full page can
  // be told apart.
  for (const name of ['Walking', 'Brisk walking', 'Nordic walking', 'Yoga']) {
    await openActivity(page, name);
    await button(page, 'Bookmark').click();
    await expect(button(page, 'Bookmarked')).toBeVisible();
    await page.goBack();
  }
  // Drops what the page holds in memory, so the bookmarks found afterwards must have been kept
  // elsewhere.
  await page.reload();
  await page.getByTestId('PlannerTab').click();
  await button(page, 'Add activity').click();
  await page.getByTestId('BookmarkedActivitiesTab').click();
  const listed = page.getByTestId('ActivitySearchItem').filter({ visible: true });
  await expect(listed).toHaveCount(3);
  await page.getByTestId('BookmarkSectionViewAllButton').first().click();
  await expect(listed).toHaveCount(4);
});
