import { button, type Club, expect, pressAgain, test, untilPressable } from './club';
import { openFoodSearch, plannedRows, searchFood } from './planner';

const created = async (club: Club) =>
  (await club.requests('/custom-foods')).filter(({ method }) => method === 'POST');

test('an own food is created once, also after a failure and with a double tap', async ({ page, club }) => {
  const save = page.getByTestId('CreateCustomFoodButton');
  await openFoodSearch(page, club);
  await page.getByTestId('CreateOwnFoodButton').click();
  await page.getByTestId('CustomFoodNameField').fill('Oats');
  await page.getByTestId('BxbButton').click();
  await save.click();
  await expect(page.getByText('Please add a Kivo value')).toBeVisible();
  expect(await created(club)).toHaveLength(0);

  await page.getByTestId('CustomFoodQuantityInput').fill('40g');
  await page.getByTestId('CustomFoodZetInput').click();
  await page.locator('select').nth(0).selectOption('2');
  await page.locator('select').nth(1).selectOption('½');
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByTestId('CustomFoodZetInput')).toHaveText('2 ½');

  await club.fail({ method: 'POST', path: '/custom-foods', status: 500, body: {} });
  await pressAgain(page, save);
  await expect(page.getByText("Oops, something's gone wrong!")).toBeVisible();
  await expect(page.getByTestId('CustomFoodNameField')).toHaveValue('Oats');
  await club.heal();
  await club.control('DELETE', 'requests');

  await club.fail({ method: 'POST', path: '/custom-foods', delayMs: 1000 });
  await untilPressable(page);
  await save.dblclick();
  await expect(page.getByText("Oats has been added to the 'My foods' section in the planner")).toBeVisible();
  await expect(page.getByRole('tab', { name: 'My foods' })).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('button', { name: /^Oats/ })).toBeVisible();
  const requests = await created(club);
  expect(requests).toHaveLength(1);
  expect(requests[0]?.body).toMatchObject({
    name: 'Oats',
    vittaraCategory: 'BonavitB',
    portionName: '40g',
    zets: '2.5',
  });

  await page.getByRole('button', { name: /^Oats/ }).click();
  await page.getByTestId('AddToPlannerButton').click();
  await expect(page.getByText('Oats has been added to your plan')).toBeVisible();
  await expect(page.getByTestId('FoodSearchField')).toBeVisible();
  await page.goBack();
  await plannedRows(page, ' x Oats').click();
  await page.getByTestId('DecreasePortionButton').click();
  await expect(page.getByRole('button', { name: /^Bookmark/ })).toBeHidden();
  await button(page, 'Update').click();
  await expect(plannedRows(page, ' x Oats')).toBeVisible();
});

test('a product that the search lacks is estimated from its label and kept', async ({ page, club }) => {
  const estimate = page.getByTestId('ZetsEstimate_BUTTON');
  const estimates = async () => (await club.requests('/ZetsEstimator/Estimate')).length;
  await openFoodSearch(page, club);
  await searchFood(page, 'qqqqzz');
  await page.getByTestId('ZetsEstimateCta').click();
  await expect(page.getByTestId('ZetsEstimateProductName')).toHaveValue('qqqqzz');

  await page.getByTestId('ZetsEstimateZerofoodAllowance').click();
  await page.getByTestId('ZetsEstimateNoZerofood').click();
  await page.getByRole('button', { name: /don’t have a Zerofood allowance/ }).click();
  await expect(page.getByRole('heading', { name: /don’t have a Zerofood allowance/ })).toBeVisible();
  await page.goBack();
  await page.getByTestId('ZetsEstimateAllowanceBackButton').click();
  for (const [row, unit] of [
    ['PackageInfoPer100', 'per 100ml'],
    ['PackageInfoKcal', 'kJ'],
  ] as const) {
    await page.getByTestId(row).click();
    await page.getByRole('radio', { name: unit }).click();
    await expect(page.getByRole('radio', { name: unit })).toBeChecked();
    await page.goBack();
    await expect(page.getByTestId(row)).toContainText(unit);
  }
  await button(page, 'Nutrition information').click();
  await expect(estimate).toBeHidden();
  await expect(page.getByRole('heading', { name: 'Nutrition information' })).toBeVisible();
  await page.goBack();
  for (const field of ['Fat', 'Carbohydrates', 'Sugar', 'Protein', 'PortionSize']) {
    await page.getByTestId(`ZetsEstimate${field}`).fill('10');
  }
  await page.getByTestId('ZetsEstimateEnergy').fill('12,5');
  await estimate.click();
  await expect(page.getByText('Please fill in an energy value to continue')).toBeVisible();
  expect(await estimates()).toBe(0);

  await club.fail({ path: '/ZetsEstimator/Estimate', status: 200, body: { data: { zetsPerPortion: 3.3 } } });
  await page.getByTestId('ZetsEstimateEnergy').fill('12.5');
  await pressAgain(page, estimate);
  await expect(page.getByText('3½ Kivos')).toBeVisible();
  await expect(page.getByText('1 portion', { exact: true })).toBeVisible();
  await page.getByTestId('IncreasePortionButton').click();
  await expect(page.getByText('2 portions')).toBeVisible();
  await expect.poll(estimates).toBe(2);
  const [asked] = await club.requests('/ZetsEstimator/Estimate');
  for (const unit of ['typeOfValue=Per100ml', 'typeOfCalories=Kj']) expect(asked?.path).toContain(unit);

  await page.getByRole('button', { name: 'Add to my foods' }).click();
  await expect(page.getByRole('button', { name: 'Added to my foods' })).toBeDisabled();
  await expect(page.getByTestId('PlannerBanner')).toBeVisible();
  expect((await created(club))[0]?.body).toMatchObject({
    name: 'qqqqzz',
    vittaraCategory: 3,
    portionName: '10',
    zets: 3.3,
  });
});
