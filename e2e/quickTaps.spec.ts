import { expect, test, untilPressable } from './club';
import { openFood, openPlanner, plannedRows } from './planner';

test('the back arrow goes back while the banner is shown, and a tap sends the banner away', async ({
  page,
  club,
}) => {
  await openPlanner(page, club);
  await openFood(page, 'Banana', 'Lunch');
  await page.getByTestId('AddToPlannerButton').click();
  const banner = page.getByText('Banana has been added to your plan');
  await expect(banner).toBeInViewport({ ratio: 1 });
  await expect(page.getByTestId('FoodSearchField')).toBeVisible();

  // Forced, or the story would wait until nothing covers the arrow.
  await page.getByTestId('PageHeaderBackButton').filter({ visible: true }).tap({ force: true });
  await expect(plannedRows(page, 'Banana').last()).toBeVisible();
  await banner.tap();
  await expect(banner).toBeHidden({ timeout: 1500 });
});

test('the day and month arrows and the round menu take every tap', async ({ page, club }) => {
  await openPlanner(page, club);
  const menu = page.getByTestId('FloatingButton');
  await menu.click({ clickCount: 2 });
  await expect(page.getByTestId('FoodButton')).toBeHidden();

  const day = page.getByTestId('dailyOverview.openCalendar');
  const today = (await day.textContent()) ?? '';
  await page.getByTestId('dailyOverview.moveBack').click({ clickCount: 6 });
  await page.getByTestId('dailyOverview.moveForward').click({ clickCount: 5 });
  await expect(day).not.toHaveText(today);
  await page.getByTestId('dailyOverview.moveForward').click();
  await expect(day).toHaveText(today);

  const month = (ahead: number) => {
    const date = new Date(`15 ${today.split(' ').slice(-2).join(' ')}`);
    date.setMonth(date.getMonth() + ahead);
    return date.toLocaleDateString('en-GB', { month: 'long', year: 'numeric' });
  };
  await day.click();
  await page.getByRole('button', { name: month(1), exact: true }).click({ clickCount: 3 });
  await expect(page.getByRole('heading', { name: month(3) })).toBeVisible();
});

test('a double tap opens a recipe, but not what comes up under the finger', async ({ page, club }) => {
  await openPlanner(page, club);
  await page.getByRole('button', { name: 'add to Lunch' }).click();
  await page.getByTestId('RecipeButton').click();
  await page.getByText('Thai green chicken curry').filter({ visible: true }).click();
  const plan = page.getByTestId('AddToPlannerInteraction');
  const { x, y, width } = (await plan.boundingBox()) ?? { x: 0, y: 0, width: 0 };
  const finger = [{ x: x + width / 2, y: y + 10 }];
  const session = await page.context().newCDPSession(page);
  await page.goBack();

  // The times are the touches' own: a slow machine may draw the recipe for as long as it likes.
  for (const [apart, isPlanned] of [
    [0.3, false],
    [0.7, true],
  ] as const) {
    await expect(plan).toBeHidden();
    await untilPressable(page);
    const start = Date.now() / 1000;
    for (const timestamp of [start, start + apart]) {
      await session.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: finger, timestamp });
      await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [], timestamp });
      await expect(plan.or(page.getByTestId('AddToPlannerButton')).last()).toBeVisible();
    }
    await untilPressable(page);
    await expect(page.getByTestId('AddToPlannerButton')).toBeVisible({ visible: isPlanned });
    if (!isPlanned) await page.goBack();
  }
});
