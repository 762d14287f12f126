import { characteristicsOf } from './characteristicTags';
import type { CharacterisedItem } from './matchFound';

const choice = { isBonavitChoiceA: true };

test.each<[string, CharacterisedItem, string[]]>([
  ['free food', { zetString: 'FREE' }, ['free']],
  ['food with Zets', { zetString: '2' }, ['zets']],
  ['own free food', { zets: 0 }, ['free']],
  ['own food with Zets', { zets: 3 }, ['zets']],
  ['PX recipe', { zets: 3, characteristics: 1024 + 256 }, ['zets', 'PX']],
  ['glyphs in their order', { isW: true, isP: true, isS: true }, ['free', 'speed', 'protein', 'wholegrain']],
  ['category as text', { zets: 1, vittaraCategory: '1' }, ['zets', 'bxA']],
  ['flag against the category', { zets: 1, vittaraCategory: 3, isBonavitB: true }, ['zets', 'bxB']],
  ['a listed food decides', { zets: 1, associatedFood: [{ couldBeABonavitC: true }] }, ['zets', 'bxC']],
  ['choices count less than an empty list of foods', { associatedFood: [], bonavits: [choice] }, ['free']],
  ['choices alone', { bonavits: [choice] }, ['free', 'bxA']],
])('%s', (_case, item, expected) => {
  const tags = characteristicsOf(item, 1);
  expect(tags.map(({ locale }) => locale.replace('itemDetail.', ''))).toEqual(expected);
  expect(tags.map(({ id }) => id)).toEqual(expected.map((_, index) => index));
});
