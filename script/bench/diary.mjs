/*
 * Times the planner on a crowded day: first from the tap on its tab until the planned foods show,
 * then from the tap that adds one more food until its row is there. fillDay plans the foods
 * through the services before the page opens, so the page finds them when it loads. Each round
 * leaves one more row behind, and the median of the rounds is printed.
 */
import { shown, timeFromTap, untilQuiet } from './browsing.mjs';
import { members } from './club.mjs';
import { median, ms, print } from './figures.mjs';

const ITEMS = 60;
const ROUNDS = 5;
const ROWS = '[data-testid^="MealCategory"]';

/** Plans so many foods for today that the member's day is a long one. */
async function fillDay(club) {
  const { accessToken, memberId } = await club.signIn(members.group);
  const headers = { Authorization: `Bearer ${accessToken}`, 'Content-Type': 'application/json' };
  const food = `${club.url}/food/v1`;
  const found = await (
    await fetch(`${food}/search/food?query=s&limit=${ITEMS}&offset=0`, { headers })
  ).json();
  // The Swedish locale writes a date as year-month-day, and in local time, where toISOString could
  // give the neighbouring day around midnight.
  const planDate = new Date().toLocaleDateString('sv-SE');
  for (let count = 0; count < ITEMS; count++) {
    // A search may find fewer foods than are planned, so they are used again: with 10 found, each
    // is planned 6 times.
    const { portionId } = found.data[count % found.data.length];
    const body = {
      plannedDayId: 0,
      portionId,
      mealCategoryId: count % 4,
      planDate,
      multiplePortionOrFractionOfZetValue: 1,
    };
    const { status } = await fetch(`${food}/members/${memberId}/plannedfoods`, {
      method: 'POST',
      headers,
      body: JSON.stringify(body),
    });
    if (status !== 201) throw new Error(`A food could not be planned: ${status}`);
  }
}

/**
 * The test runs in the page, where ROWS doesn't exist, so selector and count travel along as one
 * argument.
 */
const timeToRows = (control, count) =>
  timeFromTap(control, ([rows, least]) => document.querySelectorAll(rows).length >= least, [ROWS, count]);

export async function diary({ club, openAs }) {
  await fillDay(club);
  const page = await openAs(members.group);
  await shown(page, 'ProfileAvatar').waitFor();
  await untilQuiet(page);
  const drawn = await timeToRows(shown(page, 'PlannerTab'), ITEMS);

  // So many foods are more than the day allows, which is told once.
  await page.addLocatorHandler(page.getByRole('alertdialog'), (alert) =>
    alert.getByRole('button').last().click(),
  );
  const added = [];
  for (let round = 0; round < ROUNDS; round++) {
    await untilQuiet(page);
    await shown(page, 'FloatingButton').click();
    await shown(page, 'FoodButton').click();
    await page.getByTestId('FoodSearchField').fill('chocolate wafer');
    await page.getByTestId('FoodSearchField').press('Enter');
    await page
      .getByTestId('FoodSearchResults')
      .getByRole('button', { name: 'Chocolate wafer' })
      .first()
      .click();
    await untilQuiet(page);
    // The rows are counted before the tap, so the target grows with the day: with 60 rows there,
    // the clock stops at 61.
    added.push(await timeToRows(shown(page, 'AddToPlannerButton'), (await page.locator(ROWS).count()) + 1));
    await untilQuiet(page);
    // Steps back one screen at a time until the planner's button shows again, since the next round
    // starts from it.
    while (!(await shown(page, 'FloatingButton').isVisible())) {
      await shown(page, 'PageHeaderBackButton').click();
      await untilQuiet(page);
    }
  }
  print(`A food added to a day of ${ITEMS}, tap to row, answer included`, ms(median(added)), 'aim: 50 ms');
  print('  that day, from the tap on its tab', ms(drawn));
}
