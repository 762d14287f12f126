/*
 * Checks that the browser's back button undoes one layer at a time: a mode, a sheet, a menu, a
 * dialog, then the page itself. Each case opens something, goes back, and looks both for what
 * should be gone and for what should still be there.
 */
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
  // The button may not react while the sheet is still closing, so the press is repeated, with a
  // short wait for the field each time.
  await expect(async () => {
    await page.getByTestId('ZetsEstimateCta').click();
    await expect(page.getByTestId('ZetsEstimateEnergy')).toBeVisible({ timeout: 500 });
  }).toPass();
  // The 250 typed before going back must not return with the sheet.
  await expect(page.getByTestId('ZetsEstimateEnergy')).toHaveValue('');
});

test('the browser’s back button closes what lies open, and nothing below it', async ({ page, club }) => {
  await openPlanner(page, club);
  const day = page.getByTestId('PlannedDayScrollView');
  for (const [opener, content] of [
    [page.getByTestId('FloatingButton'), page.getByTestId('FoodButton')],
    [page.getByTestId('ElantoOptionsMenu'), page.getByText('Edit your foods')],
  ] as const) {
    await opener.click();
    // Asks for the viewport and not mere visibility, so content that stays in the document but off
    // the screen counts as closed.
    await expect(content).toBeInViewport();
    await page.goBack();
    await expect(content).not.toBeInViewport();
    await expect(day).toBeVisible();
  }

  await page.getByTestId('HomeTab').click();
  await page.getByTestId('WeighInButton').click();
  await page.getByTestId('WeightPicker').click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('dialog')).toBeHidden();
  // The first step back takes only the picker; the weigh-in under it stays until the second.
  await expect(page.getByText('How was your week?')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('WeighInButton')).toBeVisible();
});
