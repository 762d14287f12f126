import type { Page } from '@playwright/test';
import { type Club, expect, pressAgain, startAs, test } from './club';
import { elsewhere, next, nextButton, pick } from './weighIn';

const COMPLETE = 'Your weekly weigh-in is complete.';
const CURRENT = '/community/v2/profiles/me/weigh-ins/current';
const MOOD = 'How do you feel about your weight change?';

const tile = (page: Page) => page.getByTestId('WeighInButton');
const writes = async (club: Club) =>
  (await club.requests('/weigh-ins/'))
    .filter(({ method }) => method === 'POST')
    .map(({ path, body }) => [path.split('/').pop(), body]);

test('a member weighs in, wins an award, and closes the week', async ({ page, club }) => {
  const ask = await elsewhere(club, 'group');
  const { weighIns } = await ask('GET', '/community/v4/profiles/me');
  await ask('PATCH', `/community/v1/profiles/me/weigh-ins/${weighIns[0].id}`, { weight: 80 });
  await ask('PATCH', '/account/v1/accounts/10001', { weightUnit: 1 });
  await startAs(page, club, 'group');
  await tile(page).click();

  await expect(page.getByText('How was your week?')).toBeVisible();
  await expect(nextButton(page)).toBeDisabled();
  await page.getByTestId('WeightPicker').click();
  await pick(page, '79', '.5');
  await expect(page.getByText("You've lost 0.5 kgs this week.")).toBeVisible();
  await page.getByText(/^Did you achieve/).click();
  await page.getByRole('checkbox', { name: 'Slimmer of the week' }).click();
  await next(page);

  await expect(page.getByText('You’ve lost 0.5 kgs and achieved 1 new award!')).toBeVisible();
  await expect(page.getByLabel('79.5 kilograms', { exact: true })).toBeVisible();
  await next(page);
  await page.getByRole('radio', { name: "I'm thrilled" }).click();
  await next(page);
  await expect(page.getByText('Well done', { exact: true })).toBeVisible();
  await next(page);

  await page.getByText('Tell us how much').click();
  await pick(page, '1', '.0');
  await page.getByText('Add an item (0 added)').click();
  await page.getByText('What I’m going to do to stay on track', { exact: true }).last().click();
  await page.getByRole('textbox').first().fill('Walk daily');
  await page.getByText('Apply').click();
  await expect(page.getByText('Add an item (1 added)')).toBeVisible();
  await next(page);
  await expect(page.getByText(COMPLETE)).toBeVisible();
  expect(await writes(club)).toEqual([
    [
      'weight',
      expect.objectContaining({ generateWarning: false, slimmerOfTheWeek: true, slimmerOfTheMonth: 1 }),
    ],
    ['mood', { emotion: 0 }],
    ['commitment', expect.objectContaining({ acceptWarning: false })],
    ['goals', { goals: [{ text: 'Walk daily', achieved: false }] }],
    ['share', {}],
  ]);
  expect(await ask('GET', CURRENT)).toMatchObject({ weight: 79.5, commitment: 1 });

  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(tile(page)).toBeDisabled();
  await expect(page.getByText('This week I’d love to lose 1 kg')).toBeVisible();
});

test('a half-done week goes on where it was, after a restart too, and each refusal is told', async ({
  page,
  club,
}) => {
  await startAs(page, club, 'week.half.done@example.org');
  await tile(page).click();
  await expect(page.getByText(MOOD)).toBeVisible();
  await expect(page.getByLabel('Step 2 of 4')).toBeVisible();
  await page.getByRole('radio', { name: "I'm pleased" }).click();
  await club.fail({ method: 'POST', path: '/mood', status: 500, body: {}, times: 1 });
  await next(page);
  await expect(page.getByText('Oops, something went wrong, please try again later.')).toBeVisible();
  await next(page);
  await expect(page.getByLabel('Step 3 of 4')).toBeVisible();

  await page.reload();
  await tile(page).click();
  await page.getByText('See my support').click();
  await page.getByRole('button', { name: 'Show more' }).first().click();
  await page
    .getByRole('button', { name: /^article link/ })
    .first()
    .click();
  await expect(page.getByRole('button', { name: 'Show less' })).toBeHidden();
  await page.goBack();
  await page.getByTestId('PageHeaderBackButton').last().click();
  await next(page);

  await next(page);
  await expect(page.getByText('Please select the weight you want to lose next week')).toBeVisible();
  await page.getByText('Tell us how much').click();
  await pick(page, '9', '½');
  await next(page);
  await expect(page.getByText(/is more than we’d recommend/)).toBeVisible();
  await page.getByRole('button', { name: 'edit', exact: true }).click();
  await pick(page, '1', '½');
  await club.fail({ method: 'POST', path: '/share', status: 500, body: {}, times: 1 });
  await next(page);
  await expect(page.getByText('Oops, something went wrong, please try again later.')).toBeVisible();
  await expect(page.getByText(COMPLETE)).toBeHidden();

  await page.reload();
  await tile(page).click();
  await expect(page.getByLabel('1.5 lbs', { exact: true })).toBeVisible();
  await next(page);
  await expect(page.getByText(COMPLETE)).toBeVisible();
});

test.describe('on the other side of the world', () => {
  test.use({ timezoneId: 'Pacific/Auckland' });

  test('a pregnant member’s stones and pounds are what is sent, shown and reopened', async ({
    page,
    club,
  }) => {
    await startAs(page, club, 'pregnant.member@example.org');
    await tile(page).click();
    await page.getByTestId('WeightPicker').click();
    await pick(page, '22', '0.0');
    await expect(page.getByText(/there has been a typing error/)).toBeVisible();
    await expect(nextButton(page)).toBeDisabled();
    await pressAgain(page, page.getByRole('button', { name: 'edit', exact: true }));
    await pick(page, '12', '7.5');
    await next(page);
    await expect(page.getByText(/^Thanks for logging your weight/)).toBeVisible();

    await page.reload();
    await tile(page).click();
    await expect(page.getByLabel('12 stone 7.5 lbs', { exact: true })).toBeVisible();
    await next(page);
    await expect(page.getByText(COMPLETE)).toBeVisible();
    expect((await writes(club)).map(([what]) => what)).toEqual(['weight', 'share']);
    const ask = await elsewhere(club, 'pregnant.member@example.org');
    expect(await ask('GET', CURRENT)).toMatchObject({ weight: 79.60546093676122 });
  });
});
