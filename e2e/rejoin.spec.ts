import type { Page } from '@playwright/test';
import { pickWeight } from './buildProfile';
import { button, expect, holdRequests, pressAgain, startAs, test } from './club';
import { elsewhere } from './weighIn';

const FAILURE = 'Oops, something went wrong. Please try again in a moment.';

test.slow();

async function fillContactDetails(page: Page) {
  await page.getByTestId('AddressLine1').fill('4 Mill Lane');
  await page.getByTestId('CityOrTown').fill('Ripon');
  await page.getByTestId('County').fill('North Yorkshire');
  await page.getByPlaceholder('Phone number').fill('01234567890');
}

test('a member lapsed long ago starts again, once, and not before it has worked', async ({ page, club }) => {
  const joy = 'lapsed.40.days@example.org';
  await startAs(page, club, joy);
  await button(page, 'Check my info').click();
  const next = button(page, 'Continue');
  await page.getByTestId('healthEatingDisorder0').click();
  await expect(next).toBeDisabled();
  await expect(page.getByText('Please let us know if you are pregnant')).toHaveCount(0);
  await page.getByTestId('healthEatingDisorder1').click();
  await page.getByTestId('healthMedicalDiagnosis0').click();
  await page.getByRole('checkbox').click();
  await page.getByTestId('healthPregnant0').click();
  await expect(next).toBeDisabled();
  await page.getByTestId('healthPregnant1').click();
  await next.click();

  await expect(page.getByText('Your weight and height')).toBeVisible();
  await next.click();
  await expect(page.getByText('Please fill in your current weight')).toBeVisible();
  await pickWeight(page, 15);
  await pressAgain(page, next);
  await fillContactDetails(page);
  await next.click();

  await expect(page.getByText('Start my journey again')).toBeVisible();
  await expect(page.getByText('Pick up my current journey')).toHaveCount(0);
  await expect(next).toBeDisabled();
  await pickWeight(page, 12);
  await next.click();
  await club.fail({ method: 'POST', path: '/v2/journeys', status: 500, times: 1 });
  const release = await holdRequests(page, '**/v2/journeys');
  const confirm = button(page, 'Yes, restart');
  await confirm.click();
  await expect(confirm).toBeDisabled();
  release();
  await expect(page.getByText(FAILURE)).toBeVisible();
  await pressAgain(page, confirm);

  await expect(button(page, 'Your Vittara essentials')).toBeVisible();
  await expect(page.getByText('I’ll do this later')).toHaveCount(0);
  const restarts = await club.requests('/v2/journeys');
  expect(restarts.map(({ status }) => status)).toEqual([500, 200]);
  expect(restarts[1]?.body).toMatchObject({
    startDateUTC: expect.stringMatching(/T00:00:00\.000Z$/),
  });
  const ask = await elsewhere(club, joy);
  expect(await ask('GET', '/account/v2/accounts/me')).toMatchObject({
    phoneNumber: '01234 567 890',
    accountState: 3,
  });

  await button(page, 'Your Vittara essentials').click();
  await expect(page.getByTestId('StepsToSuccessScrollView')).toBeVisible();
  await page.goBack();
  await page.getByTestId('ShowHideProgress').click();
  await expect(page.getByTestId('WeightProgress')).toContainText(/Start15st.*Current15st.*Target12st/);
  await expect(page.getByText('There are no awards to display.')).toBeVisible();

  // There is no chart before a journey's first weigh-in.
  await ask('POST', '/community/v2/profiles/me/weigh-ins/weight', { weight: 95 });
  await page.reload();
  await page.getByTestId('ProfileAvatar').click();
  await page.getByTestId('ProgressChartPreviewButton').last().click();
  const chart = page.getByTestId('ProgressChart');
  await chart.getByLabel('Key to the flags').click();
  await expect(chart.getByText(/^Start \( 15/)).toBeVisible();
  await expect(chart.getByText(/^Target \( 12/)).toBeVisible();
  await expect(button(page, 'Check my info')).toHaveCount(0);
});

test('a member lapsed lately picks up the old journey, after a restart that was cancelled and one refused', async ({
  page,
  club,
}) => {
  await page.clock.install();
  await startAs(page, club, 'lapsed.10.days@example.org');
  await button(page, 'Check my info').click();
  const next = button(page, 'Continue');
  await page.getByTestId('healthEatingDisorder1').click();
  await page.getByTestId('healthMedicalDiagnosis1').click();
  await expect(page.getByText('Are you pregnant?')).toHaveCount(0);
  await next.click();
  await pickWeight(page, 14);
  await next.click();

  await fillContactDetails(page);
  await page.getByLabel('United Kingdom').click();
  await page.locator('select').selectOption('Cyprus');
  await page.getByRole('dialog').getByRole('button').last().click();
  await expect(page.getByTestId('AddressLine1')).toHaveValue('');
  await expect(page.getByPlaceholder('Phone number')).toHaveValue('');
  await fillContactDetails(page);
  await page.getByTestId('Postcode').fill('8010');
  await next.click();

  await pickWeight(page, 12);
  await next.last().click();
  const release = await holdRequests(page, '**/v1/accounts/*');
  await button(page, 'Yes, restart').click();
  await expect(button(page, 'Cancel')).toBeDisabled();
  await page.clock.fastForward(10_000);
  await button(page, 'Cancel').click();
  release();

  await pressAgain(page, next.last());
  await expect(button(page, 'Yes, restart')).toBeEnabled();
  await club.fail({ method: 'PATCH', path: '/accounts/', status: 500, times: 1 });
  await button(page, 'Yes, restart').click();
  await expect(page.getByText(FAILURE)).toBeVisible();
  await button(page, 'Cancel').click();
  // The closed question hands the focus back, and the page scrolls along.
  await expect(next.last()).toBeFocused();
  await next.first().click();
  await expect(page.getByText(FAILURE)).toHaveCount(0);
  await button(page, 'Yes, continue').click();

  await button(page, 'I’ll do this later').click();
  await expect(page.getByTestId('Greeting')).toHaveText('Hi Stan');
  expect(await club.requests('/v2/journeys')).toEqual([]);
});
