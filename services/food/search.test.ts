import assert from 'node:assert/strict';
import { test } from 'node:test';
import { foods } from './catalogue';
import { makeSearch } from './search';

const search = makeSearch(foods, ({ name, brandName }) => ({ name, more: brandName, isPlain: !brandName }));

for (const [query, first, used] of [
  ['apple', 'Apple', 'apple'],
  ['Apples', 'Apple', 'Apples'],
  ['milk', 'Skimmed milk', 'milk'],
  ['choclate', 'Chocolate cake', 'chocolate'],
  ['bananna bred', 'Banana bread', 'banana bread'],
  ['porr', 'Porridge oats', 'porr'],
  ['oakmere cheddar', 'Cheddar cheese', 'oakmere cheddar'],
] as const) {
  test(`"${query}" finds ${first} first`, () => {
    const { found, explanation } = search(query);
    assert.equal(found[0]?.item.name, first);
    assert.deepEqual(found[0]?.missingWords, []);
    assert.equal(explanation.usedSearchTerms, used);
    assert.equal(explanation.changedSearchTerms, used !== query);
  });
}

test('without a full match the nearest foods say which words they lack', () => {
  const { found } = search('smoky cheddar');
  assert.equal(found[0]?.item.name, 'Cheddar cheese');
  assert.deepEqual(found[0]?.missingWords, ['smoky']);
});

for (const query of ['xyzzy', '', '?!']) {
  test(`"${query}" finds nothing`, () => assert.deepEqual(search(query).found, []));
}
