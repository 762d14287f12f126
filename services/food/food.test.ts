/*
 * Drives the food routes over HTTP-like calls, as one signed-in member, and checks the answers
 * together with the day and totals they lead to. Tests open their own diary through openDiary,
 * then plan foods or recipes and read the day back, so an error in the bookkeeping shows even when
 * the reply itself looks right. Several expected numbers rest on catalogue values, such as the
 * Zets of a banana bread, and change with them.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openClub } from '../testClub';
import { foodNamed, foods } from './catalogue';
import { recipes } from './recipes';
import { calendarDay } from './requests';

const date = '2031-05-01';
const me = '/food/v1/members/10001';

/**
 * Signs in a member and returns helpers that all work for the same club. The member must be the
 * one whose number stands in the path `me`, since the diary of someone else answers 403. The two
 * add helpers check for 201 themselves, so a test that plans something stops at the failing step.
 */
async function openDiary() {
  const club = openClub();
  const member = await club.signIn('group.member@example.org');
  // The fields in `more` are spread last and so replace the defaults: a test can move the food to
  // another meal or date, or swap the catalogue portion for an own food.
  const add = async (name: string, portions = 1, more: object = {}) => {
    const { status, body } = await member.send('POST', `${me}/plannedfoods`, {
      plannedDayId: 0,
      portionId: foodNamed(name).portionId,
      mealCategoryId: 1,
      planDate: date,
      multiplePortionOrFractionOfZetValue: portions,
      ...more,
    });
    assert.equal(status, 201);
    // The reply to a planned food is a list with one item, unlike the reply for a recipe, which is
    // the record itself.
    return body[0];
  };
  const addRecipe = async (slug: string) => {
    const recipe = recipes.find(({ record }) => record.slug === slug);
    const { status, body } = await member.send('POST', `${me}/planned-recipes`, {
      plannedDayId: 0,
      recipeId: recipe?.record.recipeId,
      mealCategoryId: 2,
      slug,
      planDate: date,
      multiplePortionOrFractionOfZetValue: 1,
      zets: 0,
    });
    assert.equal(status, 201);
    return body;
  };
  const day = async (on = date) => (await member.send('GET', `${me}/days/date/${on}?includeFood=true`)).body;
  const totals = async (on = date) => (await member.send('GET', `${me}/plannedfoods/totalbydate/${on}`)).body;
  return { club, send: member.send, add, addRecipe, day, totals };
}

test('totals follow every add, change and removal; a date without a day has them too', async () => {
  const diary = await openDiary();
  // No day exists until something is planned on it, yet the totals below still answer with zeros
  // and the full daily allowance.
  assert.equal((await diary.send('GET', `${me}/days/date/${date}`)).status, 404);
  assert.deepEqual(await diary.totals(), {
    totalZetsForDay: 0,
    totalAvailableZets: 15,
    totalZetsStringRepresentation: '0',
    allowedBonavitTotal: 3,
    totalBonavitAForDay: 0,
    totalBonavitBForDay: 0,
    totalBonavitCForDay: 0,
    displayCalciumWarning: false,
  });
  const bread = await diary.add('Banana bread', 2);
  await diary.add('Apple', 3);
  // Apple counts for nothing, as the end of this test shows, so two banana breads make up the 10,
  // at 5 Zets a portion.
  assert.equal((await diary.totals()).totalZetsForDay, 10);
  // Half a portion of 5 Zets is 2.5, which the string form writes with a fraction sign. The change
  // names no date, because the food is found by its id.
  const change = { id: bread.id, mealCategoryId: 3, multiplePortionOrFractionOfZetValue: 0.5 };
  assert.equal((await diary.send('PUT', `${me}/plannedfoods`, change)).status, 200);
  assert.equal((await diary.totals()).totalZetsStringRepresentation, '2½');
  // An empty list of ids is a valid request that removes nothing, so both foods must still be
  // there.
  assert.equal((await diary.send('DELETE', `${me}/plannedfoods`, { ids: [] })).status, 204);
  assert.equal((await diary.day()).food.length, 2);
  // What goes is decided by the ids in the body. The apple stays on the day, which leaves one food
  // and a total of 0.
  await diary.send('DELETE', `${me}/plannedfoods?plannedDayId=1`, { ids: [bread.id] });
  assert.equal((await diary.totals()).totalZetsForDay, 0);
  assert.equal((await diary.day()).food.length, 1);
});

test('three Bonavit portions a day; what comes after counts in Zets', async () => {
  const diary = await openDiary();
  // Asks whether a food would still fit as a Bonavit, without planning it, so repeated questions
  // leave the totals alone.
  const isAllowed = async (name: string, portions: number) =>
    (
      await diary.send('POST', `${me}/plannedfoods/validate-bonavit`, {
        plannedDayId: 0,
        planDate: date,
        portionId: foodNamed(name).portionId,
        multiplePortionOrFractionOfZetValue: portions,
      })
    ).body;
  const oats = await diary.add('Porridge oats', 2);
  assert.equal(oats.vittaraCategory, '2');
  assert.equal((await diary.totals()).displayCalciumWarning, true);
  // Two of the three portions are taken by the oats. One milk makes 3 and fits; two would make 4
  // and do not.
  assert.deepEqual([await isAllowed('Skimmed milk', 1), await isAllowed('Skimmed milk', 2)], [true, false]);
  // Banana bread can't be a Bonavit at all, so the limit does not apply to it and even nine
  // portions are allowed.
  assert.equal(await isAllowed('Banana bread', 9), true);

  // The planned oats are sent back as they came, and the route needs just their id. They use 2
  // portions, but the most they may be changed to is 3, because their own portions are left out
  // when the room for an update is worked out.
  const limits = await diary.send('POST', `${me}/plannedfoods/validate-healthy-portion-allowed`, oats);
  assert.deepEqual(limits.body, {
    isBonavit: true,
    portionUsed: 2,
    totalPortionSizeAllowed: 3,
    maxPortionSizeAllowedForUpdate: 3,
  });

  await diary.add('Skimmed milk');
  // Oats and milk have filled the three portions, so the cheese falls into category 3 and counts
  // in Zets. It keeps the mark that it could be a Bonavit A, which is what tells it apart from a
  // food that never qualifies.
  const cheese = await diary.add('Cheddar cheese');
  assert.deepEqual([cheese.vittaraCategory, cheese.couldBeABonavitA], ['3', true]);
  const totals = await diary.totals();
  // The one A is the milk and the two B are the oats; the cheese adds to the Zets and not to the A
  // total.
  assert.deepEqual(
    [totals.totalBonavitAForDay, totals.totalBonavitBForDay, totals.totalZetsForDay],
    [1, 2, 6],
  );
});

test('a recipe brings its foods, and takes them along when it goes', async () => {
  const diary = await openDiary();
  const lasagne = await diary.addRecipe('lasagne');
  const { food } = await diary.day();
  // Comparing sets shows that the foods on the day belong to this one recipe, however many it
  // brings.
  assert.deepEqual(
    new Set(food.map((item: { plannedRecipeId: string }) => item.plannedRecipeId)),
    new Set([lasagne.id]),
  );
  assert.equal((await diary.totals()).totalZetsForDay, 2);
  assert.equal((await diary.totals()).totalBonavitAForDay, 1);
  // Doubling the recipe must reach the foods it brought: their Bonavit A total goes from 1 to 2.
  const change = { mealCategoryId: 0, multiplePortionOrFractionOfZetValue: 2 };
  await diary.send('PATCH', `${me}/planned-recipes/${lasagne.id}`, change);
  assert.equal((await diary.totals()).totalBonavitAForDay, 2);
  assert.equal((await diary.send('DELETE', `${me}/planned-recipes/${lasagne.id}`)).status, 204);
  // The foods must leave with the recipe, but the day itself stays and answers with an empty list.
  assert.deepEqual((await diary.day()).food, []);
});

test('the recipe check counts for the day where the member lives', async () => {
  const diary = await openDiary();
  const recipe = recipes.find(({ record }) => record.slug === 'cottage-pie')?.record;
  const check = async (planDate: string) =>
    (
      await diary.send('POST', `${me}/planned-recipes/validate-bonavits`, {
        planDate,
        recipeId: recipe?.recipeId,
        multiplePortionOrFractionOfZetValue: 1,
      })
    ).body;
  // Three portions use up the first of May, so a recipe with at least one Bonavit can no longer
  // fit on that day.
  await diary.add('Porridge oats', 3);
  // In British summer time 23:00 UTC is midnight of the next day. The first moment therefore falls
  // on the full first of May, and the second on the second of May, where nothing is planned.
  // Cutting the date off the text would get both wrong.
  assert.equal(await check('2031-04-30T23:00:00.000Z'), false);
  assert.equal(await check('2031-05-01T23:00:00.000Z'), true);
  // A plain date is taken as it stands. Read as midnight UTC it would become 30 April in New York.
  assert.equal(calendarDay('2031-05-01', 'America/New_York'), '2031-05-01');
  assert.equal(calendarDay('soon', 'Europe/London'), undefined);
});

test('a copy takes the chosen meals and replaces what the other day held', async () => {
  const diary = await openDiary();
  await diary.add('Banana bread', 1, { mealCategoryId: 1 });
  await diary.add('Apple', 1, { mealCategoryId: 0 });
  await diary.addRecipe('cottage-pie');
  const { id } = await diary.day();
  // This food gives the other day something to lose, so that the first copy can show that it
  // replaces and does not add.
  await diary.add('Cola', 1, { planDate: '2031-05-02' });
  const copy = (planDate: string, mealCategoryIdsToReuse: number[]) =>
    diary.send('POST', `${me}/days`, {
      isPX: true,
      planDate,
      plannedDayToReuseId: id,
      mealCategoryIdsToReuse,
    });

  // Only meal 1 is chosen: the banana bread comes over, while the apple in meal 0 and the recipe
  // in meal 2 stay behind. The cola that was there is gone.
  assert.equal((await copy('2031-05-02', [1])).status, 201);
  const lunch = await diary.day('2031-05-02');
  const names = ({ food }: { food: { displayName: string }[] }) => food.map((item) => item.displayName);
  assert.deepEqual([names(lunch), lunch.isPX], [['Banana bread'], true]);

  // An empty list of meals means the whole day, not none of it.
  await copy('2031-05-02', []);
  const all = await diary.day('2031-05-02');
  assert.equal(all.food.length, (await diary.day()).food.length);
  // The recipe was planned last, so its foods are expected at the end. They must point to the
  // copied recipe, which has an id of its own; if they kept the old one, removing the copied
  // recipe would leave its foods behind.
  assert.equal(all.food.at(-1).plannedRecipeId, all.recipes[0].id);
  assert.notEqual(all.recipes[0].id, (await diary.day()).recipes[0].id);

  // A day copied onto itself keeps the chosen meals.
  await copy(date, [0]);
  assert.deepEqual(names(await diary.day()), ['Apple']);
});

test('own foods: made, refused twice, changed, planned, kept out of the recent list', async () => {
  const diary = await openDiary();
  // The category is given by name and the Zets as text, as a form might send them; the reply below
  // must hold the numbers 2 and 2.5.
  const oats = {
    memberId: '10001',
    name: 'Oats',
    vittaraCategory: 'BonavitB',
    portionName: '40g',
    zets: '2.5',
  };
  const made = await diary.send('POST', `${me}/custom-foods`, oats);
  assert.deepEqual([made.status, made.body.data.vittaraCategory, made.body.data.zets], [201, 2, 2.5]);
  assert.equal((await diary.send('POST', `${me}/custom-foods`, oats)).status, 409);
  const path = `${me}/custom-foods/${made.body.data.id}`;
  const changed = await diary.send('PUT', path, { ...oats, vittaraCategory: 3, zets: 4 });
  assert.deepEqual([changed.status, changed.body.data.zets], [201, 4]);
  // The name Apple merely fills in a default here: portion 0 with an own food id plans the oats
  // instead. At 4 Zets after the change, two portions make 8.
  const planned = await diary.add('Apple', 2, { portionId: 0, customFoodId: made.body.data.id });
  assert.deepEqual([planned.displayName, planned.zetString], ['Oats', '8']);
  const recent = (await diary.send('GET', `${me}/plannedfoods/recent?limit=100`)).body.data;
  // The length is checked too, because `every` is true for an empty list and would then prove
  // nothing.
  assert.ok(recent.length > 0 && recent.every((item: { portionId: number }) => item.portionId !== 0));
  assert.equal((await diary.send('DELETE', path, { id: made.body.data.id })).status, 204);
});

test('bookmarks', async () => {
  const diary = await openDiary();
  const { portionId } = foodNamed('Kiwi');
  const find = () => diary.send('GET', `${me}/favourites?portionId=${portionId}`);
  assert.equal((await find()).status, 404);
  const { body } = await diary.send('POST', `${me}/favourites`, { portionId });
  assert.equal((await find()).body.id, body.id);
  const all = await diary.send(
    'GET',
    `${me}/favourites/all?limit=30&offset=0&filters=bookmarked&sort=DisplayName`,
  );
  assert.ok(all.body.data.some((item: { portionId: number }) => item.portionId === portionId));
  assert.equal((await diary.send('DELETE', `${me}/favourites/${body.id}`)).status, 204);
  assert.equal((await find()).status, 404);
});

test('a search pages to its end', async () => {
  const diary = await openDiary();
  const read = async (offset: number) =>
    (await diary.send('GET', `/food/v1/search/food?query=chocolate&limit=10&offset=${offset}`)).body;
  const pages = [await read(0), await read(10), await read(20)];
  const { total } = pages[0].pagination;
  // The last page may be short and the one after it is empty. This holds as long as between 10 and
  // 20 foods match the word.
  assert.deepEqual(
    pages.map(({ data }) => data.length),
    [10, total - 10, 0],
  );
});

test('barcodes: every code holds, and is found whatever its length', async () => {
  const diary = await openDiary();
  const codes = foods.flatMap(({ barcode }) => barcode ?? []);
  // Two foods sharing a code would make a scan ambiguous, so the codes must be unique across the
  // catalogue.
  assert.equal(new Set(codes).size, codes.length);
  for (const code of codes) {
    // The weights run 1, 3, 1, 3 from the left, which suits codes of 13 digits, where the check
    // digit lands on 1. For 5012345678900 that is 30 + 3 × 20 = 90, a multiple of ten.
    const sum = [...code].reduce((total, digit, place) => total + Number(digit) * (place % 2 ? 3 : 1), 0);
    assert.equal(sum % 10, 0, code);
  }
  const find = async (list: string[]) =>
    (await diary.send('GET', `/food/v1/search/food?barcodes=${encodeURIComponent(JSON.stringify(list))}`))
      .body.data;
  // A scanner may report the same code many times; ten copies must still give one product.
  const crispa = await find(Array(10).fill('5012345678900'));
  assert.deepEqual(
    crispa.map(({ productName }: { productName: string }) => productName),
    ['Crispa bar'],
  );
  // The same code with a zero in front, 14 digits long, must find the same food. A well-formed
  // code that no food carries gives an empty list and no error.
  assert.equal((await find(['05012345678900'])).length, 1);
  assert.deepEqual(await find(['4006381333931']), []);
});

test('an estimate: energy of the portions, what is Zerofood in it apart', async () => {
  const diary = await openDiary();
  const label = 'productName=Pie&fat=1&carbohydrate=1&sugar=1&protein=1&portionSize=200';
  const estimate = (rest: string) => diary.send('GET', `/food/v1/ZetsEstimator/Estimate?${label}&${rest}`);
  // The first row is 100 kcal per 100 g at 200 g, so 200 / 25 = 8. The second is 100 kcal a
  // portion, twice, and ignores the portion size. The third takes 40% off the first: 120 / 25 =
  // 4.8, rounded to 5.
  for (const [rest, zets] of [
    ['calories=100&typeOfValue=Per100g&typeOfCalories=KCal&numberOfPortions=1', 8],
    ['calories=418.4&typeOfValue=PerPortion&typeOfCalories=Kj&numberOfPortions=2', 8],
    ['calories=100&typeOfValue=Per100g&typeOfCalories=KCal&numberOfPortions=1&allowanceId=4', 5],
  ] as const) {
    assert.equal((await estimate(rest)).body.data.zetsPerPortion, zets, rest);
  }
  // A decimal comma does not parse as a number and must be refused, not read as 12.
  assert.equal((await estimate('calories=12,5&typeOfValue=Per100g')).status, 400);
});

test('a package upload needs its start and a picture', async () => {
  const { send } = await openDiary();
  const id = { correlationId: '0b9f6c1e-5f0c-4b53-9a53-7b1f0a4f8f11' };
  const image = { ...id, imageData: 'data:image/png;base64,iVBOR' };
  const post = async (step: string, body: object) =>
    (await send('POST', `/food/v1/packageupload/${step}`, body)).status;
  // The steps have an order: a picture before the start finds no upload, and an end without a
  // picture is refused but leaves the upload open, so the same id can still be finished.
  assert.equal(await post('image', image), 404);
  assert.equal(await post('start', { ...id, comment: '' }), 204);
  assert.equal(await post('complete', id), 400);
  assert.deepEqual([await post('image', image), await post('complete', id)], [204, 204]);
});

test('nobody reads the diary of another member', async () => {
  const { send } = await openDiary();
  assert.equal((await send('GET', `/food/v1/members/10002/days/date/${date}`)).status, 403);
});
