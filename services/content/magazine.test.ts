/*
 * Checks the magazine through its HTTP routes as a signed-in member: first the list totals and
 * filters, then the content of the articles themselves. Both tests walk `shelves`, whose keys
 * double as URL folders, and read through `reader`, which opens a club for each test.
 */
import assert from 'node:assert/strict';
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { test } from 'node:test';
import { searchFilterDefinitions } from '@/common/search/searchFilterDefinitions';
import { contentBlockTypes } from '@/common/tiles/blocks/contentBlockTypes';
import { openClub } from '../testClub';

const shelves = {
  'success-stories': searchFilterDefinitions.successStories,
  features: searchFilterDefinitions.features,
};

async function reader() {
  const member = await openClub().signIn('online.member@example.org');
  return async (path: string) => (await member.send('GET', `/content/v2/${path}`)).body;
}

test('each list pages, and every filter option finds some articles but not all', async () => {
  const read = await reader();
  for (const [folder, { filters }] of Object.entries(shelves)) {
    const all = (await read(`${folder}/search`)).pagination.total;
    assert.ok(all > 8);
    for (const { key, filters: options = [] } of filters) {
      for (const option of options) {
        // An option's value is a bit position, so an option with value 3 is sent as 1 << 3 = 8.
        const { total } = (await read(`${folder}/search?${key}=${1 << option.value}`)).pagination;
        assert.ok(total > 0 && total < all, `${folder}: ${option.key}`);
      }
    }
  }
});

test('the articles use every kind of block, and their links and pictures lead somewhere', async () => {
  const read = await reader();
  let written = '';
  for (const folder of Object.keys(shelves)) {
    for (const { slug } of (await read(`${folder}/search?limit=100`)).data) {
      written += JSON.stringify(await read(`${folder}/${slug}`));
    }
  }
  for (const kind of Object.values(contentBlockTypes)) assert.ok(written.includes(`"${kind}"`), kind);
  // The pattern runs over JSON text, where a quote inside a string is preceded by a backslash;
  // that backslash is what ends the path.
  for (const [, path = ''] of written.matchAll(/href=\\"\/([^\\]+)/g))
    assert.ok((await read(path)).data, path);
  for (const [path] of written.matchAll(/pictures\/[\w-]+\.webp/g)) {
    assert.ok(existsSync(join(__dirname, '../media', path)), path);
  }
});
