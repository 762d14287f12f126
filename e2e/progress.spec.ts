/*
 * Works the progress chart, the changes of weight made from it and from the profile, and the list
 * of awards. openProfile signs a member in and opens the profile; openChart goes on to the chart
 * and returns the locators that the stories share. Width tells how the app is turned: the chart is
 * 844 pixels wide on its side, and the body is 390 upright. The last story compares the chart with
 * weights read from the service itself.
 */
import type { Page } from '@playwright/test';
import type { Member } from '../tests/members';
import { type Club, expect, pressAgain, startAs, test, untilPressable } from './club';
import { elsewhere, next, pick } from './weighIn';

// Replaces the phone-sized viewport of the configuration, so that the chart's full 844 pixels fit
// in the window.
test.use({ viewport: { width: 1000, height: 900 } });

const openProfile = async (page: Page, club: Club, member: Member) => {
  await startAs(page, club, member);
  await page.getByTestId('ProfileAvatar').click();
};

const openChart = async (page: Page) => {
  await page.getByTestId('ProgressChartPreviewButton').click();
  const chart = page.getByTestId('ProgressChart');
  await expect(chart).toHaveCSS('width', '844px');
  // The slider holds the current week as its value, and the buttons are the dates that can be
  // tapped.
  return { chart, week: chart.getByRole('slider'), dates: chart.getByRole('button', { name: /^Week/ }) };
};

/**
 * A weight is picked in two parts: "116" and ".5" make 116.5.
 */
const amend = async (page: Page, whole: string, part: string) => {
  await page.getByRole('button', { name: /^edit/i }).click();
  await pick(page, whole, part);
};

test('five years of weeks follow the finger, snap, and answer taps and keys', async ({ page, club }) => {
  await openProfile(page, club, 'five.years@example.org');
  const { chart, week, dates } = await openChart(page);
  await expect(week).toHaveAttribute('aria-valuenow', '260');
  // A missing box gives NaN, which equals no expected offset, so the polls below keep waiting
  // instead of passing by chance.
  const middleOf = async (element: typeof week) => {
    const box = await element.boundingBox();
    return box ? Math.round(box.x + box.width / 2) : Number.NaN;
  };
  const selected = dates.and(page.locator('[aria-pressed=true]'));
  // How far the selected date lies to the right of the slider's middle; 0 means that it has
  // snapped into place.
  const offLine = async () => (await middleOf(selected)) - (await middleOf(week));
  await expect.poll(offLine).toBe(0);

  await page.mouse.move(300, 450);
  await page.mouse.down();
  // The first 20 pixels get the drag going and are not followed. From 320 to 520 the chart moves
  // with the finger, hence the offset of 200.
  await page.mouse.move(320, 450);
  await page.mouse.move(520, 450, { steps: 5 });
  await expect.poll(offLine).toBe(200);
  // A finger that has come to rest doesn't flick.
  await page.waitForTimeout(150);
  await page.mouse.up();
  // Dragging to the right leads back in time: 200 pixels take the chart from week 260 to 257,
  // where it snaps.
  await expect(week).toHaveAttribute('aria-valuenow', '257');
  await expect.poll(offLine).toBe(0);

  await dates.last().click();
  await expect(week).toHaveAttribute('aria-valuenow', '260');
  await week.press('Home');
  await expect(week).toHaveAttribute('aria-valuetext', /Start weight 17 ?stones? 9 ?pounds/);
  // At the start there is no loss to speak of yet; it appears again one page on.
  await expect(chart.getByText('Weight loss')).toBeHidden();
  await week.press('PageUp');
  await expect(chart.getByText('Weight loss')).toBeVisible();
  await expect.poll(offLine).toBe(0);
  // With 260 weeks, drawing them all would leave fewer than two elements for each.
  expect(await chart.locator('*').count(), 'only what is near is drawn').toBeLessThan(450);

  await chart.getByLabel('Key to the flags').click();
  await expect(chart.getByText('Start ( 17st 9lbs )')).toBeVisible();
  await chart.getByLabel('Close').click();
  await expect(page.getByTestId('WeightProgress')).toBeVisible();
  await expect(page.locator('body')).toHaveCSS('width', '390px');
});

test('a week is amended after failures, and the chart shows it', async ({ page, club }) => {
  await openProfile(page, club, 'online');
  // Set before the chart opens, so that its first read of the history fails and "Try again" gets
  // the real answer.
  await club.fail({ method: 'GET', path: 'historic-weigh-ins', status: 500, times: 1 });
  const { chart, week } = await openChart(page);
  await chart.getByRole('button', { name: 'Try again' }).click();
  await expect(chart.getByRole('button', { name: 'Weigh in', exact: true })).toBeVisible();
  await week.press('Home');
  // Home is the start weight, so one step to the right is the first week after it.
  await week.press('ArrowRight');
  await chart.getByLabel('Amend this weigh-in').click();

  const save = page.getByRole('button', { name: 'Save' });
  await expect(page.getByText(/^Amending your weigh-in for \d+ \w+$/)).toBeVisible();
  // Nothing has been changed yet, so there is nothing to save.
  await expect(save).toBeDisabled();
  await amend(page, '116', '.5');
  await expect(save).toBeEnabled();
  await club.fail({ method: 'PATCH', path: '/weigh-ins/', status: 500, times: 1 });
  await save.click();
  await expect(page.getByRole('alert')).toBeVisible();
  // Checked once the alert is up, so the missing message can't just be late.
  await expect(page.getByText('Weigh-in weight updated')).toBeHidden();

  await pressAgain(page, save);
  await expect(page.getByText('Your weekly weigh-in has been updated to 116.5 kgs')).toBeVisible();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(chart).toHaveCSS('width', '844px');
  await expect(chart.getByText('116.5 kgs')).toBeVisible();
});

test('a target that is too low can’t be saved; a sound one shows on the card', async ({ page, club }) => {
  await openProfile(page, club, 'online');
  await page.getByTestId('PageHeaderEditUserProfileButton').click();
  await page.getByRole('button', { name: /^(edit|change).*start weight/i }).click();
  await expect(page.getByText('Privacy settings')).toBeHidden();
  // Back closes what is in front, not the menu under it.
  await page.goBack();
  await expect(page.getByText('Privacy settings')).toBeVisible();
  await page.getByRole('button', { name: /^(edit|change).*target weight/i }).click();
  await amend(page, '60', '.0');
  // 60 kilograms would take this member below a BMI of 20, so the choice is refused on the page
  // before anything can be sent.
  await expect(page.getByRole('alert')).toContainText('BMI of 20');
  await expect(page.getByRole('button', { name: 'Save' })).toBeDisabled();
  await untilPressable(page);
  await amend(page, '82', '.5');
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByTestId('WeightProgress').getByLabel('Target weight, 82.5 kilograms')).toBeVisible();
});

test('awards are filtered by tab, and all are back at the next visit', async ({ page, club }) => {
  await openProfile(page, club, 'group');
  const viewAll = page.getByRole('button', { name: 'View all' });
  const learnt = page.getByRole('img', { name: 'Award for Vittara essentials' });
  await viewAll.click();
  await expect(learnt.locator('svg')).toBeVisible();
  await page.getByRole('tab', { name: 'Weight loss' }).click();
  await expect(learnt).toBeHidden();
  await expect(page.getByRole('img', { name: /losing 10%/ })).toBeVisible();
  // Leaves with a filter still set, so the next visit shows whether it was kept.
  await page.getByRole('tab', { name: 'Activity' }).click();
  await page.getByRole('button', { name: 'Back' }).click();
  await pressAgain(page, viewAll);
  await expect(learnt).toBeVisible();
});

test('the week’s weigh-in opens upright from the chart, which turns back afterwards', async ({
  page,
  club,
}) => {
  await openProfile(page, club, 'online');
  const { chart } = await openChart(page);
  await chart.getByRole('button', { name: 'Weigh in', exact: true }).click();
  await expect(page.getByTestId('WeightPicker')).toBeVisible();
  // Picking a weight happens upright; the chart's width at the end shows that going back turns it
  // on its side again.
  await expect(page.locator('body')).toHaveCSS('width', '390px');
  await page.goBack();
  await expect(page.getByTestId('WeightPicker')).toBeHidden();
  await expect(chart).toHaveCSS('width', '844px');
});

test.describe('west of Greenwich', () => {
  // A date read as midnight UTC falls on the evening before in New York, so a mix-up of local and
  // UTC days would move weights to the wrong week.
  test.use({ timezoneId: 'America/New_York' });

  test('a year’s weights keep their weeks through both clock changes, and a new one joins them', async ({
    page,
    club,
  }) => {
    const ask = await elsewhere(club, 'abroad@example.org');
    // The expected weights come from the service, so the chart is held against its data and not
    // against fixed numbers.
    const { weighIns, weighInDay, currentJourney } = await ask('GET', '/community/v4/profiles/me');
    await openProfile(page, club, 'abroad@example.org');
    const { chart, week } = await openChart(page);
    await expect(week).toHaveAttribute('aria-valuenow', '55');
    // A screen of weeks is a quarter of a year.
    for (const weekNumber of [42, 29, 16, 3]) {
      await week.press('PageDown');
      // The list runs from newest to oldest, so it is counted from its end: week 3 is the third
      // from last. A week without a weight must be told as such.
      const { weight } = weighIns.at(-weekNumber);
      const told = weight ? `Weight ${weight} kilograms` : 'No weigh-in';
      await expect(week, `week ${weekNumber}`).toHaveAttribute('aria-valuetext', new RegExp(`${told}$`, 'i'));
    }

    await week.press('End');
    await chart.getByRole('button', { name: 'Weigh in', exact: true }).click();
    // Rounding up and adding a half gives a weight above the current one, so it can't be mistaken
    // for it: 80.2 becomes 81.5.
    const kilograms = Math.ceil(currentJourney.currentWeight);
    await page.getByTestId('WeightPicker').click();
    await pick(page, String(kilograms), '.5');
    await next(page);
    await page.getByRole('radio', { name: "I'm pleased" }).click();
    await next(page);
    await expect(page.getByLabel('Step 3 of 4')).toBeVisible();
    await next(page);
    await page.getByText('Tell us how much').click();
    await pick(page, '0', '.0');
    await next(page);
    await page.getByRole('button', { name: 'Continue' }).click();
    await expect(chart).toHaveCSS('width', '844px');
    await expect(chart.getByText(`${kilograms}.5 kgs`)).toBeVisible();

    // After a reload the tile shows what the service has kept, not what the page remembered.
    await page.reload();
    const tile = page.getByTestId('WeighInButton');
    await expect(tile).toContainText('Next weigh-in day is');
    // The tile ends in a date of ten characters, day first, which is turned round: 05/03/2024
    // becomes 2024-03-05.
    const date = (await tile.innerText()).slice(-10).split('/').reverse().join('-');
    // JavaScript reads a date without a time as UTC, so the weekday is asked for in UTC too;
    // getDay could name the day before, depending on the machine's zone.
    expect(new Date(date).getUTCDay(), 'the day that the tile names').toBe(weighInDay);
  });
});
