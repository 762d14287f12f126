import { expect, test } from './club';
import { chooseOption, openPlanner, searchFood } from './planner';

test('the browser’s back button does what the screen’s own way out does', async ({ page, club }) => {
  await openPlanner(page, club);
  await chooseOption(page, 'Edit your foods');
  await expect(page.getByTestId('DeleteAllItems')).toBeVisible();
  await expect(page.getByText('Edit your foods')).toBeHidden();
  await page.goBack();
  await expect(page.getByTestId('DeleteAllItems')).toBeHidden();

  await page.getByTestId('FloatingButton').click();
  await page.getByTestId('FoodButton').click();
  await searchFood(page, 'qqqqzz');
  await page.getByTestId('ZetsEstimateCta').click();
  await page.getByTestId('ZetsEstimateEnergy').fill('250');
  await page.goBack();
  await expect(page.getByTestId('ZetsEstimateEnergy')).toBeHidden();
  await expect(async () => {
    await page.getByTestId('ZetsEstimateCta').click();
    await expect(page.getByTestId('ZetsEstimateEnergy')).toBeVisible({ timeout: 500 });
  }).toPass();
  await expect(page.getByTestId('ZetsEstimateEnergy')).toHaveValue('');
});
