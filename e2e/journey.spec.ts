import type { Page } from '@playwright/test';
import { button, expect, members, pressAgain, startAs, test } from './club';
import { elsewhere, next, nextButton, pick } from './weighIn';

/** What the page posts there from now on; the club's own log hides weights. */
function watchPosts(page: Page, path: string) {
  const bodies: Record<string, unknown>[] = [];
  page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().endsWith(path)) bodies.push(request.postDataJSON());
  });
  return bodies;
}

async function choose(page: Page, opener: string, ...entries: [string, string]) {
  await pressAgain(page, button(page, opener));
  await pick(page, ...entries);
}

async function pickDay(page: Page, day?: string) {
  if (day) await page.getByLabel('Date', { exact: true }).fill(day);
  await button(page, 'Confirm').click();
}

test.describe('far from the club’s own time zone', () => {
  test.use({ timezoneId: 'Pacific/Auckland' });

  test('a group member starts a journey from an earlier day, and goes on to weigh in', async ({
    page,
    club,
  }) => {
    const sent = watchPosts(page, 'group-start');
    await startAs(page, club, 'no.journey@example.org');
    await button(page, 'Start my journey').click();
    await expect(nextButton(page)).toBeDisabled();
    await button(page, 'Add start date').click();
    await pickDay(page, '2021-03-05');
    await expect(page.getByText('05 Mar')).toBeVisible();
    await next(page);

    await page.getByRole('switch', { name: 'Centimeters' }).click();
    await choose(page, 'edit', '1m', '70cm');
    await next(page);
    await page.getByRole('switch', { name: 'Kilograms' }).click();
    await choose(page, 'Add current weight', '90', '.0');
    await club.fail({ method: 'PATCH', path: '/accounts/', status: 500, times: 1 });
    await next(page);
    await expect(page.getByRole('alert')).toBeVisible();
    await next(page);
    await choose(page, 'Add start weight', '95', '.0');
    await next(page);

    await choose(page, 'Add target weight', '57', '.0');
    await expect(page.getByRole('alert')).toContainText('BMI');
    await expect(nextButton(page)).toBeDisabled();
    await choose(page, 'edit', '65', '.0');
    await club.fail({ path: 'group-start', status: 500, times: 1 });
    await next(page);
    await expect(page.getByRole('alert')).toBeVisible();
    await next(page);
    await expect(page.getByText("You're all set!")).toBeVisible();
    const { startDateUTC, ...measures } = sent[1] ?? {};
    expect(measures).toEqual({ currentHeight: 170, startWeight: 95, targetWeight: 65 });
    expect(new Date(String(startDateUTC)).toLocaleDateString('en-GB', { timeZone: 'Pacific/Auckland' })).toBe(
      '05/03/2021',
    );

    await next(page);
    await expect(page.getByText('How was your week?')).toBeVisible();
  });

  test('a restart is told when refused, runs once, and leaves nothing of the old journey', async ({
    page,
    club,
  }) => {
    const ask = await elsewhere(club, 'group');
    await ask('PATCH', '/account/v1/accounts/10001', { weightUnit: 1, heightUnit: 1 });
    const sent = watchPosts(page, '/v2/journeys');
    await startAs(page, club, 'group');
    const oldAward = page.getByRole('img', { name: /^Award for (?!Vittara essentials)/ });
    await page.getByTestId('ProfileAvatar').click();
    await expect(oldAward.first()).toBeVisible();
    await page.getByTestId('ProgressChartPreviewButton').last().click();
    const chart = page.getByTestId('ProgressChart');
    await expect(chart.getByLabel('Weight, week by week')).toBeVisible();
    await page.goBack();
    await page.getByTestId('PageHeaderBackButton').click();

    await page.getByTestId('MoreTab').click();
    await page.getByTestId('SettingsButton').click();
    await page.getByTestId('RestartJourneyButton').click();
    await page.getByTestId('PasswordField').fill(members.password);
    await page.keyboard.press('Enter');
    const onward = page.getByTestId('RestartJourneyNextButton');
    await onward.click();
    await expect(onward).toBeDisabled();
    await page.getByTestId('RestartJourneyStartDatePicker').click();
    await pickDay(page, '2024-03-04');
    await onward.click();
    await page.getByTestId('RestartJourneyChangeHeightText').click();
    await page.getByTestId('HeightPicker').click();
    await pick(page, '1m', '65cm');
    await page.getByTestId('WeightPicker').click();
    await pick(page, '80', '.0');
    await onward.click();
    await button(page, 'Skip').click();
    for (const row of [
      'Start date: 04-03-24',
      '1m 65cm',
      '80.0kgs',
      'Target weight: Not set',
      'Weigh-in day: Monday',
    ])
      await expect(page.getByText(row)).toBeVisible();
    await onward.dblclick({ delay: 60 });
    await expect(page.getByText('Last check!')).toBeVisible();
    expect(sent).toEqual([]);

    const body = { error: { message: 'Not just now' } };
    await club.fail({ path: '/v2/journeys', status: 400, body, times: 1 });
    await onward.click();
    await expect(page.getByText('Not just now')).toBeVisible();
    await club.fail({ path: '/v2/journeys', delayMs: 1500, times: 1 });
    await pressAgain(page, onward);
    await expect(button(page, 'Cancel')).toBeHidden();
    await page.getByTestId('PageHeaderBackButton').last().click();
    await expect(page.getByText('We’ve restarted your journey')).toBeVisible();
    const journey = {
      startDateUTC: '2024-03-04',
      currentHeight: 165,
      startWeight: 80,
      targetWeight: null,
      overrideMinimumStartWeightBmi: false,
    };
    expect(sent).toEqual([journey, journey]);

    await page.getByTestId('PageHeaderRightCloseButton').click();
    await expect(page.getByTestId('RestartJourneyButton')).toBeVisible();
    await page.getByTestId('PageHeaderBackButton').click();
    await page.getByTestId('HomeTab').click();
    await button(page, 'Start your weigh-in').waitFor();
    // There is no chart before a journey's first weigh-in.
    await ask('POST', '/community/v2/profiles/me/weigh-ins/weight', { weight: 80 });
    await page.getByTestId('ProfileAvatar').click();
    await expect(page.getByTestId('WeightProgress').last()).toContainText('80');
    await expect(oldAward).toHaveCount(0);
    await page.getByTestId('ProgressChartPreviewButton').last().click();
    await chart.getByLabel('Key to the flags').click();
    await expect(chart.getByText(/^Start \( 80/)).toBeVisible();
  });
});

test('a journey that starts today asks for one weight, kept through a change of unit, and names the next weigh-in day', async ({
  page,
  club,
}) => {
  const sent = watchPosts(page, 'group-start');
  await startAs(page, club, 'no.journey@example.org');
  await button(page, 'Start my journey').click();
  await button(page, 'Add start date').click();
  await pickDay(page);
  await next(page);
  await expect(page.getByText('Is this your correct height?')).toBeVisible();
  await next(page);
  await expect(page.getByLabel('Step 4 of 6')).toBeVisible();
  await choose(page, 'Add start weight', '15', '7.5');
  await page.getByRole('switch', { name: 'Kilograms' }).click();
  await expect(page.getByText('98.66')).toBeVisible();
  await club.fail({ method: 'PATCH', path: '/accounts/', status: 500, times: 1 });
  await next(page);
  await choose(page, 'Add target weight', '76', '.2');
  await next(page);
  await expect(page.getByText("You're ready to weigh in again on Tuesday")).toBeVisible();
  expect(sent).toMatchObject([
    { currentHeight: 180, startWeight: expect.closeTo(98.656), targetWeight: 76.2 },
  ]);
  await pressAgain(page, button(page, 'Done'));
  await expect(page.getByTestId('WeighInButton')).toBeVisible();
  await expect(button(page, 'Start my journey')).toBeHidden();
});

test('a pregnant member is held up offline, and then handed to her short weigh-in', async ({
  page,
  club,
}) => {
  await page.route('**/v4/profiles/*', async (route) => {
    const response = await route.fetch();
    const { data } = await response.json();
    await route.fulfill({ response, json: { data: { ...data, isPregnant: true } } });
  });
  const sent = watchPosts(page, 'group-start');
  await startAs(page, club, 'no.journey@example.org');
  await button(page, 'Start my journey').click();
  await button(page, 'Add start date').click();
  await pickDay(page, '2021-03-05');
  await next(page);
  await expect(page.getByText('Is this your correct height?')).toBeVisible();
  await next(page);
  await choose(page, 'Add current weight', '15', '0.0');
  await next(page);
  await choose(page, 'Add start weight', '15', '7.5');
  await next(page);
  await choose(page, 'Add target weight', '12', '0.0');

  await page.context().setOffline(true);
  // The banner lies over the header.
  await page.getByRole('alert').getByRole('button', { name: 'Close' }).click();
  await next(page);
  await expect(page.getByText('No Network Connection Available')).toBeVisible();
  expect(sent).toEqual([]);
  await page.context().setOffline(false);
  await expect(page.getByText('No Network Connection Available')).toBeHidden();
  await next(page);
  await expect(page.getByText("You're all set!")).toBeVisible();
  await next(page);
  await expect(page.getByLabel('Step 1 of 2')).toBeVisible();
  await page.unrouteAll({ behavior: 'ignoreErrors' });
});

test('a new online member confirms weight and height once, before the first weigh-in', async ({
  page,
  club,
}) => {
  await startAs(page, club, 'first.weigh.in@example.org');
  await page.getByTestId('WeighInButton').click();
  await next(page);
  await choose(page, 'edit', '1', '0.0');
  await expect(nextButton(page)).toBeDisabled();
  await choose(page, 'edit', '14', '0.0');
  await next(page);
  await club.fail({ path: 'start-details', status: 500, times: 1 });
  await next(page);
  await expect(page.getByRole('alert')).toBeVisible();
  await next(page);
  await button(page, 'I want to weigh in later').click();
  await page.getByTestId('WeighInButton').click();
  await expect(page.getByText('How was your week?')).toBeVisible();
});

test('a healthy BMI leads to the refund and out of the app', async ({ page, club }) => {
  const ask = await elsewhere(club, 'healthy.weight@example.org');
  await ask('PATCH', '/account/v1/accounts/10011', { weightUnit: 1, heightUnit: 1 });
  const sent = watchPosts(page, 'start-details');
  await startAs(page, club, 'healthy.weight@example.org');
  await page.getByTestId('WeighInButton').click();
  await next(page);
  await choose(page, 'edit', '60', '.0');
  await next(page);
  await choose(page, 'edit', '1m', '75cm');
  await next(page);
  await expect(page.getByText('Fantastic!')).toBeVisible();
  expect(sent).toEqual([{ height: 175, weight: 60 }]);
  await next(page);
  await expect(page.getByText('Cancel and refund')).toBeVisible();
  await button(page, 'Close').click();
  await expect(page.getByText('Membership cancelled')).toBeVisible();
  await button(page, 'Logout').click();
  await expect(page.getByTestId('LoginButton')).toBeVisible();
  await expect(page.getByText('Membership cancelled')).toHaveCount(0);
});
