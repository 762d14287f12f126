import { type EstimatorValues, isDecimal, nutritionalInfoOf, stepPortions } from './records';
import { zerofoodAllowanceOptionsSelector } from './zetsEstimatorActions';

test.each([
  ['12', true],
  ['12.5', true],
  ['.5', true],
  ['-3', true],
  ['+0', true],
  ['', false],
  ['-', false],
  ['12.', false],
  ['12,5', false],
  [' 1', false],
  ['1e3', false],
  [undefined, false],
])('%p is a label value: %p', (value, expected) => expect(isDecimal(value)).toBe(expected));

test('"No Zerofood" goes to the service as no allowance at all, and values as they were typed', () => {
  const values: EstimatorValues = {
    productName: 'Beans',
    calories: '0',
    fat: '.5',
    carbohydrate: '0',
    sugar: '0',
    protein: '0',
    portionSize: '200',
    zerofoodAllowance: { title: 'No Zerofood', value: 0 },
    typeOfCalories: 1,
    typeOfValue: 2,
  };
  expect(Object.entries(nutritionalInfoOf(values))).toEqual([
    ['productName', 'Beans'],
    ['calories', '0'],
    ['fat', '.5'],
    ['carbohydrate', '0'],
    ['sugar', '0'],
    ['protein', '0'],
    ['portionSize', '200'],
    ['typeOfValue', 'PerPortion'],
    ['typeOfCalories', 'Kj'],
    ['numberOfPortions', 1],
  ]);
  const withBeans = { ...values, zerofoodAllowance: { title: 'Beans', value: 7 } };
  expect(nutritionalInfoOf(withBeans)).toHaveProperty('allowanceId', 7);
});

test('portions step between a quarter and ten', () => {
  const walk = (change: 1 | -1) => {
    const steps: number[] = [];
    for (let at = stepPortions(1, change); at !== undefined; at = stepPortions(at, change)) steps.push(at);
    return steps;
  };
  expect(walk(-1)).toEqual([0.75, 0.67, 0.5, 0.33, 0.25]);
  expect(walk(1)).toEqual([2, 3, 4, 5, 6, 7, 8, 9, 10]);
});

test('the Zerofoods stand in the order of their letters, behind "No Zerofood"', () => {
  const allowance = (id: number, description: string) => ({ id, description });
  const zerofoodAllowance = {
    1: allowance(1, 'apple'),
    2: allowance(2, 'banana'),
    3: allowance(3, 'Banana'),
  };
  const titles = zerofoodAllowanceOptionsSelector({ entities: { zerofoodAllowance } })?.map(
    ({ title }) => title,
  );
  expect(titles).toEqual(['No Zerofood', 'Banana', 'apple', 'banana']);
  expect(zerofoodAllowanceOptionsSelector({ entities: {} })).toBeUndefined();
});
