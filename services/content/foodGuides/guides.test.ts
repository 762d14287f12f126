/*
 * Checks that the zerofood and kivos guides together hold the diary's foods, none missing, none
 * twice and none with another value. It would fail, for example, if a food stood ahead of the
 * first shelf's start.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { foods } from '../../food/catalogue';
import { guides } from './guides';

/**
 * Flattens guides to their items, through categories and subcategories. Variants stay inside their
 * items, so the caller has to unfold them.
 */
const itemsOf = (...slugs: (keyof typeof guides)[]) =>
  slugs.flatMap((slug) =>
    guides[slug].categories.flatMap(({ subCategories }) => subCategories.flatMap(({ items }) => items)),
  );

test('every food of the diary is in the guides once, with the diary’s value', () => {
  // Light kinds are listed as variants, so they are lifted out to be counted as foods. Kivos names
  // end in a portion, which the split at the comma removes; Zerofood items carry no value, hence
  // the default 0.
  const listed = itemsOf('zerofood', 'kivos')
    .flatMap((item) => [item, ...(item.variants ?? [])])
    .map(({ name, zetValue = 0 }) => `${name.split(', ')[0]} ${zetValue}`);
  // Both sides are sorted because the guides follow the aisles and the diary follows its
  // catalogue. Comparing whole lists, not sets, is what catches a food listed twice.
  assert.deepEqual(listed.sort(), foods.map(({ name, zetValue }) => `${name} ${zetValue}`).sort());
});
