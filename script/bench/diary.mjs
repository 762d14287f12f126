const ITEMS = 60;

async function memberToken(services, email, password) {
  const form = { username: email, password, grant_type: 'password', scope: 'api offline_access' };
  const discovery = await (await fetch(`${services}/identity/.well-known/openid-configuration`)).json();
  const body = new URLSearchParams({ ...form, client_id: 'halvora-app' });
  const answer = await (await fetch(discovery.token_endpoint, { method: 'POST', body })).json();
  const claims = JSON.parse(Buffer.from(answer.access_token.split('.')[1], 'base64url').toString());
  return { token: answer.access_token, memberId: claims.sub };
}

/** Plans so many foods for today that the member's day is a long one. */
export async function fillDay(services, email, password) {
  const { token, memberId } = await memberToken(services, email, password);
  const headers = { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json' };
  const food = `${services}/food/v1`;
  const found = await (
    await fetch(`${food}/search/food?query=s&limit=${ITEMS}&offset=0`, { headers })
  ).json();
  const planDate = new Date().toLocaleDateString('sv-SE');
  for (let count = 0; count < ITEMS; count++) {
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

/** From a press until the planner holds so many rows, as the page itself sees it. */
async function timeToRows(page, button, isDone) {
  await page.evaluate(
    ([testId, condition]) => {
      const rows = () => document.querySelectorAll('[data-testid^="MealCategory"]').length;
      const before = rows();
      globalThis.timed = new Promise((resolve) => {
        const started = { at: 0 };
        document.querySelector(`[data-testid="${testId}"]`).addEventListener(
          'click',
          () => {
            started.at = performance.now();
          },
          { capture: true, once: true },
        );
        const look = () => {
          const count = rows();
          const done = condition === 'more' ? count > before : count >= Number(condition);
          if (started.at && done) resolve(performance.now() - started.at);
          else requestAnimationFrame(look);
        };
        look();
      });
    },
    [button, isDone],
  );
  await page.getByTestId(button).first().click();
  return page.evaluate(() => globalThis.timed);
}

export async function measureDiary(page) {
  const drawn = await timeToRows(page, 'PlannerTab', String(ITEMS));
  await page.getByTestId('FloatingButton').click();
  await page.getByTestId('FoodButton').click();
  await page.getByTestId('FoodSearchField').fill('chocolate wafer');
  await page.getByTestId('FoodSearchField').press('Enter');
  await page
    .getByTestId('FoodSearchResults')
    .getByRole('button', { name: 'Chocolate wafer' })
    .first()
    .click();
  await page.getByTestId('AddToPlannerButton').waitFor();
  await page.waitForTimeout(1000);
  const added = await timeToRows(page, 'AddToPlannerButton', 'more');
  return { drawn, added };
}
