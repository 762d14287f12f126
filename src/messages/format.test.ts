/*
 * Tests the message format in three steps: what a text gives for certain values, which counts make
 * it fail, and whether all texts of the app can be parsed. The tables use small texts of their
 * own, so they don't depend on the app's wording.
 */
import { featureAreas } from './featureAreas';
import { prepareMessage, type Value, type Values } from './format';
import { startAreas } from './texts';

/**
 * `=1` is tried before `one`, so '1' gives "exactly one". '1.0' matches neither and falls to
 * `other`, where the comma format prints it as 1.
 */
const count = '{N, plural, =0{none} =1{exactly one} one{one} other{{N, comma} things}}';
/**
 * The exact cases compare the full count, while `#` prints it less the offset: 2 takes `=2` and
 * prints "jo and 1 other".
 */
const likes =
  '{WHO, select, null{{N} member{N, plural, =1{} other{s}}} other{{N, plural, offset:1 =0{nobody} =1{{WHO}} =2{{WHO} and # other} other{{WHO} and {N, comma, subtract:1} others}}}}';
const name = 'Hi{NAME, select, undefined{} other{, {NAME}}}!';

test.each<[string, Values, Value]>([
  [count, { N: 0 }, 'none'],
  [count, { N: '1' }, 'exactly one'],
  [count, { N: '1.0' }, '1 things'],
  [count, { N: 1234567 }, '1,234,567 things'],
  [count, { N: -1234 }, '-1,234 things'],
  [count, { N: '12abc' }, '12 things'],
  [count, {}, 'NaN things'],
  ['{N, plural, one{# day} other{# days}}', { N: 0 }, '0 days'],
  ['{N, plural, one{# day} other{# days}}', { N: '1' }, '1 day'],
  ['{N, plural, one{# day} other{# days}}', { N: 1.5 }, '1.5 days'],
  ['{N, plural, other{{KIND, select, day{# days} other{#}}}}', { N: 3, KIND: 'day' }, '3 days'],
  [likes, { WHO: null, N: 1 }, '1 member'],
  [likes, { WHO: null, N: 1234 }, '1234 members'],
  [likes, { WHO: 'jo', N: 0 }, 'nobody'],
  [likes, { WHO: 'jo', N: 2 }, 'jo and 1 other'],
  [likes, { WHO: 'jo', N: '1235' }, 'jo and 1,234 others'],
  [name, {}, 'Hi!'],
  [name, { NAME: null }, 'Hi, null!'],
  ['Week {WEEK}', {}, 'Week undefined'],
  ['{WEEK}', { WEEK: 3 }, 3],
  ['{WEEK}', {}, undefined],
  ['{KIND, select, group{your group} other{{WEEK}}}', { WEEK: 3 }, 3],
  ['{WHO, possessive} post', { WHO: 'OASIS' }, "OASIS' post"],
  ['{WHO, possessive} post', { WHO: 'Glass' }, "Glass's post"],
  ["It's ###kg \n", {}, "It's ###kg \n"],
])('%s with %j', (source, values, message) => {
  expect(prepareMessage(source)(values)).toBe(message);
});

// A null `WHO` chooses the members case, but the plural with the offset is composed as well and
// throws. `JSON.stringify` is why NaN is reported as null.
test.each([
  [undefined, 'undefined'],
  ['many', '"many"'],
  [Number.NaN, 'null'],
])('a count of %p fails even where another case is chosen', (N, shown) => {
  expect(() => prepareMessage(likes)({ WHO: null, N })).toThrow(
    `Can't apply offset:1 to argument \`N\` with non-numerical value ${shown}.`,
  );
});

// This only parses the texts. A fault that depends on the values given would not show here.
test('every text of the app can be prepared', () => {
  for (const area of [...startAreas, ...featureAreas]) {
    for (const text of Object.values(area())) expect(() => prepareMessage(text)).not.toThrow();
  }
});
