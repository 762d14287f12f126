import { club, holdTime, openAppAs, settle } from '@tests/harness';
import { VittaraCategory } from '@/common/diary/records';
import { createOwnFood, newFood, requestOf, updateOwnFood, valuesOf } from './ownFood';
import { fromZetPair, toZetPair } from './zetPickerData';

const { ZEROFOOD, BONAVIT_A, BONAVIT_B } = VittaraCategory;

test('a Zerofood is sent without what the hidden fields hold', () => {
  const filled = { name: 'Oats', vittaraCategory: BONAVIT_B, portionName: '40g', Zets: '2.5' };
  expect(requestOf(filled)).toEqual({
    name: 'Oats',
    vittaraCategory: 'BonavitB',
    portionName: '40g',
    zets: '2.5',
  });
  expect(requestOf({ ...filled, vittaraCategory: ZEROFOOD })).toEqual({
    name: 'Oats',
    vittaraCategory: 'Zerofood',
    portionName: 0,
    zets: 0,
  });
});

test.each([
  [
    { rawName: 'raw', displayName: 'shown', vittaraCategory: 0, zets: 0 },
    { ...newFood, name: 'raw' },
  ],
  [
    { displayName: 'shown', vittaraCategory: 3, portionName: '1 slice', zets: 0 },
    { name: 'shown', vittaraCategory: 3, portionName: '1 slice', Zets: '0' },
  ],
])('the form takes up %o', (food, values) => expect(valuesOf(food)).toEqual(values));

test('a food whose answer is lost is listed, and a second try doesn’t double it', async () => {
  const { store } = await openAppAs('group');
  const create = () => store.dispatch(createOwnFood(requestOf({ ...newFood, name: 'Quince' })));
  const listed = () =>
    Object.values(store.getState().entities.customFood ?? {}).filter(
      (food) => food?.displayName === 'Quince',
    );

  club.answerOnce('POST /custom-foods', 'lost');
  await expect(create()).rejects.toThrow();
  await settle();
  expect(listed()).toHaveLength(1);

  await create();
  expect(listed()).toHaveLength(1);
});

test('a kept food doesn’t wait for ever for the list', async () => {
  const { store } = await openAppAs('group');
  const pass = holdTime();
  club.answer('GET /custom-foods', 'hangs');
  const creation = store.dispatch(createOwnFood(requestOf({ ...newFood, name: 'Quince' })));
  await settle();
  pass(10_000);
  await expect(creation).resolves.toBeUndefined();
});

test('a changed food is shown as the service now keeps it, also when it is edited again', async () => {
  const data = { name: 'New', portionName: '30g', zets: 3.5, vittaraCategory: BONAVIT_A };
  const { store } = await openAppAs('group');
  club.answer('PUT /food/', { status: 201, body: { data } });
  await store.dispatch(updateOwnFood('7', requestOf({ ...newFood, name: 'New' })));

  const { entities, plannerNative } = store.getState();
  const food = entities.customFood?.['7'];
  expect(food).toMatchObject({ displayName: 'New', isBonavitA: true, isBonavitB: false });
  expect(valuesOf(food ?? {})).toEqual({
    name: 'New',
    vittaraCategory: BONAVIT_A,
    portionName: '30g',
    Zets: '3.5',
  });
  expect(plannerNative.bannerInfo).toMatchObject({
    localeId: 'plannerBanner.customFoodEdited',
    itemName: 'New',
  });
});

test.each([
  ['5', ['5', '-'], '5'],
  ['0.5', ['0', '½'], '0.5'],
  ['2.25', ['2', '½'], '2.5'],
  ['', ['0', '-'], '0'],
])('%p Zets stand on the wheels as %p', (value, pair, confirmed) => {
  expect(toZetPair(value)).toEqual(pair);
  expect(fromZetPair(toZetPair(value))).toBe(confirmed);
});
