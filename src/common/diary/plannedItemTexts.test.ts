import { getMessage } from '@/messages/catalogue';
import { portionsToFraction } from './indicators/portionsToFraction';
import { type ItemFields, quantityOf, spokenZets, zetsToFraction, zetTextOf } from './plannedItemTexts';

test.each([
  [0, ''],
  [0.5, '½'],
  [10.5, '10½'],
  [2.554, '2.55'],
  [1.005, '1.01'],
  [0.55, '0.55'],
  [2, '2'],
])('%p Zets of a recipe read "%s"', (value, text) => expect(zetsToFraction(value)).toBe(text));

test.each([
  [0, '0'],
  [0.1, '0'],
  [0.666, '⅔'],
  [1.2, '1'],
  [1.333, '1⅓'],
  [3.5, '3½'],
  ['2', '0'],
  [undefined, '0'],
])('%p portions read "%s"', (value, text) => expect(portionsToFraction(value)).toBe(text));

const recipe = (fields: ItemFields): ItemFields => ({ recipeId: 7, name: 'Stew', ...fields });

test.each<[string, ItemFields, quantity: string | undefined, zets: string | undefined]>([
  ['a free food', { zetString: 'FREE', multiplePortionOrFractionOfZetValue: 2 }, undefined, 'Free'],
  ['a food with Zets', { zetString: '1½', multiplePortionOrFractionOfZetValue: 1.5 }, '1½', '1½ kivos'],
  ['half a Zet', { zetString: '½', multiplePortionOrFractionOfZetValue: 1 }, '1', '½ kivo'],
  ['no Zet text', { zetValue: 2.5 }, undefined, '2½ kivos'],
  ['one Zet without text', { zetValue: 1 }, undefined, '1 kivo'],
  ['a Bonavit, its category as text', { zetString: '3', vittaraCategory: '4' }, undefined, undefined],
  ['Zets shown in the recipe’s foods', recipe({ zets: 3.5, bonavitZetned: true }), undefined, undefined],
  ['two portions of a recipe', recipe({ zets: 4.5, multiplePortionOrFractionOfZetValue: 2 }), '2', '9 kivos'],
  ['half a recipe', recipe({ zets: 4.5, multiplePortionOrFractionOfZetValue: 0.5 }), '½', '2.25 kivos'],
  ['a recipe of which no Zets are told', recipe({}), undefined, undefined],
  ['a recipe without Zets', recipe({ zets: 0, multiplePortionOrFractionOfZetValue: 2 }), '2', 'Free'],
])('%s', (_name, item, quantity, zets) => {
  const text = zetTextOf(item, getMessage);
  expect([quantityOf(item), text && spokenZets(text, getMessage)]).toEqual([quantity, zets]);
});
