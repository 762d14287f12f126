/*
 * Plays through the life of an activity award: started, filled with logged minutes, won, run out,
 * restarted and cancelled. A test signs in as a seeded member whose award is at the stage it
 * needs, then works through the day screen or the award screen. Results are checked on the screen
 * and, in several tests, in the requests that the services logged or the events that the collector
 * holds. Dates come from the browser, whose time zone can differ from that of the test process.
 */
import type { Locator, Page } from '@playwright/test';
import dayjs from 'dayjs';
import type { CollectedEvent } from '../services/analytics/seed';
import { logActivity, openActivity } from './activities';
import { button, type Club, expect, pressAgain, startAs, test } from './club';

/**
 * Hidden copies of a text are left out, as two matches would make a click or a visibility check
 * fail. For toBeHidden it is enough that no visible copy remains.
 */
const shown = (page: Page, text: string) => page.getByText(text, { exact: true }).filter({ visible: true });
const chart = (page: Page) => page.getByRole('slider', { name: 'Minutes that count, by week' });
const card = (page: Page, index: number) => page.getByTestId(`MovessaCardItem-${index}`);
/**
 * Read inside the page, so that an emulated time zone counts. The Swedish locale writes a date as
 * YYYY-MM-DD, which dayjs can parse.
 */
const todayOn = async (page: Page) => dayjs(await page.evaluate(() => new Date().toLocaleDateString('sv')));

/**
 * Refused attempts are kept as well, so a test can check a 500 between two successes.
 */
const writes = async (club: Club) =>
  (await club.requests('/activity-goals')).filter(({ method }) => method === 'POST' || method === 'PUT');

/** What the collector has of the awards, as "event attribute=value". */
const reported = (club: Club) => async () =>
  ((await club.control('GET', 'events')) as CollectedEvent[])
    .filter(({ attributes }) => attributes.category === 'movessa')
    .flatMap(({ name, attributes }) =>
      Object.entries(attributes)
        .filter(([key]) => key.startsWith('award'))
        .map(([key, value]) => `${name} ${key}=${value}`),
    )
    .sort();

/**
 * Consent is stored after startAs has put the page on the app's origin, and before the planner
 * opens, so that the events from there on are reported.
 */
async function openDay(page: Page, club: Club, member: string) {
  await startAs(page, club, `award.${member}@example.org`);
  await page.evaluate(() => localStorage.setItem('consent.C0002', 'granted'));
  await page.getByTestId('PlannerTab').click();
}

async function openAward(page: Page, club: Club, member: string) {
  await openDay(page, club, member);
  await page.getByTestId('AwardButton').click();
}

/**
 * A negative distance drags to the left. The hover comes first because it scrolls the element into
 * view, and the box measured afterwards is then the right one. The move is split into 12 steps, so
 * that the page sees a drag and not a single jump.
 */
async function drag(page: Page, from: Locator, distance: number) {
  await from.hover();
  const { x = 0, y = 0, width = 0, height = 0 } = (await from.boundingBox()) ?? {};
  await page.mouse.down();
  await page.mouse.move(x + width / 2 + distance, y + height / 2, { steps: 12 });
  await page.mouse.up();
}

async function walk(page: Page, hours: number, minutes: number) {
  await button(page, 'Add an activity').click();
  await openActivity(page, 'Walking');
  await logActivity(page, hours, minutes);
}

test.describe('on the other side of the world', () => {
  // Auckland is 12 or 13 hours ahead of UTC, so for about half of the day its date is already the
  // next one. A start date taken from UTC would then be a day early.
  test.use({ timezoneId: 'Pacific/Auckland' });

  test('bronze starts on the member’s own today, and a long walk counts for one day’s share', async ({
    page,
    club,
  }) => {
    await openAward(page, club, 'ready');
    // Dragging left brings the second card into view; the Bronze button then has to bring the
    // first one back for the double click.
    await drag(page, shown(page, 'Bronze award'), -150);
    await expect(card(page, 1)).toBeInViewport({ ratio: 1 });
    await button(page, 'Bronze award').click();
    // Two quick clicks must start one award. The check on the writes below also compares the
    // length of the list, so a second request would fail it.
    await card(page, 0).dblclick();
    for (const text of ['Wk 1', 'Wk 4', 'Today', 'Add at least 5 min of activity.'])
      await expect(shown(page, text)).toBeVisible();
    const today = await todayOn(page);
    expect(await writes(club)).toMatchObject([
      { body: { activityGoalType: 2, startDateUTC: today.format('YYYY-MM-DD') } },
    ]);

    // Of the 60 minutes logged, 15 count for the day, so 30 are still to go in the week.
    await walk(page, 1, 0);
    await expect(page.getByTestId('ActivitySearchField')).toBeVisible();
    await page.getByTestId('PageHeaderBackButton').filter({ visible: true }).click();
    await expect(shown(page, '30 min to go!')).toBeVisible();
    await expect(chart(page)).toHaveAttribute(
      'aria-valuetext',
      `Week 1 of 4: ${today.format('dddd')} 15 minutes`,
    );
  });
});

test('bronze is earned by logging, and celebrated once', async ({ page, club }) => {
  test.slow();
  await openAward(page, club, 'ready');
  await button(page, 'Start date, Start today').first().click();
  // Starting 23 days ago makes today the 24th day: three full weeks are 21 days, so it is the
  // third day of week 4. A date field takes its value as YYYY-MM-DD.
  await page
    .getByLabel('Date', { exact: true })
    .fill((await todayOn(page)).subtract(23, 'day').format('YYYY-MM-DD'));
  await button(page, 'Confirm').click();
  await card(page, 0).click();
  await expect(shown(page, '15 min to go!')).toBeVisible();
  // Dragging the chart to the right goes back a week, from week 4 to week 3, where nothing is left
  // to do.
  await drag(page, chart(page), 120);
  await expect(shown(page, 'Week 3')).toBeVisible();
  await expect(shown(page, '0 min to go!')).toBeVisible();

  // Exactly the 15 minutes that week 4 still lacked.
  await walk(page, 0, 15);
  await expect(shown(page, "You've achieved your Bronze award")).toBeVisible();
  await button(page, 'Go for Silver').click();
  await expect(card(page, 1)).toBeInViewport({ ratio: 1 });
  // The list is sorted by text, not by time, and duplicates stay in it, so the carousel's two
  // views are both expected. Polling allows for events that arrive after the screen has changed.
  await expect
    .poll(reported(club))
    .toEqual([
      'awardCompleted awardCompleted=Bronze Award',
      'awardStarted awardStarted=Bronze award',
      'popUpIconViewed awardCarouselPopUp=No Active Award',
      'popUpIconViewed awardCarouselPopUp=No Active Award',
      'popUpIconViewed awardCompletedPopUp=Bronze Award',
    ]);

  // The celebration has to stay away after a fresh start as well. The silver card is awaited
  // first, since a check for hidden text would pass at once on a screen that isn't drawn yet.
  await page.reload();
  await page.getByTestId('PlannerTab').click();
  await page.getByTestId('AwardButton').click();
  await expect(card(page, 1)).toBeInViewport({ ratio: 1 });
  await expect(shown(page, 'Congratulations!')).toBeHidden();
});

test('a tick on the day wins gold, which can be gone for again', async ({ page, club }) => {
  await openDay(page, club, 'nearly.gold');
  await page.getByRole('checkbox', { name: 'Brisk walking' }).click();
  await expect(shown(page, 'Congratulations!')).toBeVisible();
  await expect(shown(page, "You've achieved your Gold award")).toBeVisible();
  await button(page, 'Go for Gold again').click();
  await expect(card(page, 2)).toBeInViewport({ ratio: 1 });
});

test('a tick in the summary, refused at first, wins a second gold as platinum', async ({ page, club }) => {
  await openAward(page, club, 'gold.held');
  await button(page, 'Add more activity').click();
  // A locator is looked up anew at each use. The second click therefore finds its box only if the
  // refused tick has been taken back to unchecked.
  const open = page.getByTestId('MovessaAwardSummary').getByRole('checkbox', { checked: false });
  await club.fail({ method: 'PATCH', path: '/activities/', status: 500, times: 1 });
  await open.click();
  await expect(page.getByText(/not quite worked/)).toBeVisible();
  await open.click();
  await expect(shown(page, 'Huge congratulations on achieving your Platinum award')).toBeVisible();
  await expect(page.getByTestId('MovessaAwardSummary')).toBeHidden();
});

test('an award that has run out cannot be closed away; it is restarted, and then given up', async ({
  page,
  club,
}) => {
  await openAward(page, club, 'expired');
  await expect(shown(page, 'Try again?')).toBeVisible();
  // Escape must leave the dialog open: the next step looks for its button inside a dialog and
  // would time out without one.
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').getByRole('button', { name: 'Restart award' }).click();
  await expect(shown(page, 'Add at least 5 min of activity.')).toBeVisible();

  await button(page, 'Extra options menu').click();
  await page.getByTestId('CancelAwardEditMenuButton').click();
  await expect(page.getByText(/made towards your Bronze award\./)).toBeVisible();
  await button(page, 'Yes').click();
  await expect(shown(page, 'Go for an activity award!')).toBeVisible();
  expect(await writes(club)).toMatchObject([
    { status: 201, body: { activityGoalType: 2, restartGoalId: expect.any(String) } },
    { status: 204, body: 2 },
  ]);
  await expect
    .poll(reported(club))
    .toEqual([
      'awardCancelled awardCancelled=Bronze award',
      'awardRestarted awardRestarted=Bronze award',
      'popUpIconViewed awardFailedPopUp=Bronze award',
    ]);
});

test('from the day an award is restarted, and stands until its cancelling gets through', async ({
  page,
  club,
}) => {
  // No number of times is given, so the fault lasts until heal. It is set before the day opens,
  // because that is when the goals are read.
  await club.fail({ method: 'GET', path: '/activity-goals', status: 500 });
  await openDay(page, club, 'behind');
  await expect(button(page, 'Try again')).toBeVisible();
  await club.heal();
  await button(page, 'Try again').click();
  await expect(button(page, 'Track my progress')).toBeVisible();

  // The menu is opened several times in this test, so the wait in pressAgain keeps a press from
  // falling within 600 ms of the one before.
  const choose = async (entry: string) => {
    await pressAgain(page, page.getByTestId('ActivityExtraOptionsMenu'));
    await button(page, entry).click();
  };
  await choose('Restart award');
  await page
    .getByRole('dialog', { name: 'Restart your award' })
    .getByRole('button', { name: 'Restart award' })
    .click();
  // The dialog must be gone before the menu is pressed again, or it would lie over the button.
  await expect(shown(page, 'Restart your award')).toBeHidden();

  await club.fail({ method: 'PUT', path: '/activity-goals', status: 500, times: 1 });
  await choose('Cancel award');
  await button(page, 'Yes').click();
  await expect(page.getByText(/not quite worked/)).toBeVisible();
  await choose('Cancel award');
  await button(page, 'Yes').click();
  await expect(button(page, 'Start an activity award')).toBeVisible();
  // In order: the restart, the cancelling that was refused, and the one that got through.
  expect((await writes(club)).map(({ status }) => status)).toEqual([201, 500, 204]);
});

test('the question about a cancelled award isn’t asked again of one that another phone has started', async ({
  page,
  club,
}) => {
  await openDay(page, club, 'behind');
  await pressAgain(page, page.getByTestId('ActivityExtraOptionsMenu'));
  await button(page, 'Cancel award').click();
  const goals = /\/activity-goals\?/;
  // Set up after the first list was read, so the change appears at the next reading. It puts a
  // copy of the first goal, with another id and status, in front of the real ones.
  await page.route(goals, async (route) => {
    const list = await (await route.fetch()).json();
    await route.fulfill({ json: { ...list, data: [{ ...list.data[0], id: '1', status: 0 }, ...list.data] } });
  });
  // The wait begins before the click, as a quick answer could otherwise slip by. Once it has come,
  // the checks below look at a screen that could have asked again.
  const reread = page.waitForResponse(goals);
  await button(page, 'Yes').click();
  await reread;
  await expect(button(page, 'Track my progress')).toBeVisible();
  await expect(button(page, 'Yes')).toBeHidden();
});
