/*
 * Tests the content services through requests to a club opened afresh in each test that needs one,
 * so no test leans on what another has changed. Recipes are searched, paged and followed from a
 * planner entry to their content, and the two legal pages are read without signing in. One test
 * sends no request: it compares the picture paths in the data with the files on disk.
 */
import assert from 'node:assert/strict';
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { test } from 'node:test';
import { recipes } from '../food/recipes';
import { seedState } from '../state';
import { openClub } from '../testClub';

test('recipes are found by text, filters and diet', async () => {
  const member = await openClub().signIn('online.member@example.org');
  // Asks for up to 100 recipes, so that a default page size is not what leaves a recipe out.
  const search = async (query: string) =>
    (await member.send('GET', `/content/v2/recipes/search?limit=100&${query}`)).body.data as {
      slug: string;
      totalTime: number;
    }[];
  // Looks at the first result alone: other recipes may match the words too, but the best match has
  // to lead.
  assert.equal((await search('query=banana+bread'))[0]?.slug, 'banana-bread');
  // The filter takes an option's key and not a number of minutes: key 1 has to give recipes of at
  // most 30 minutes.
  const quick = await search('time=1');
  // The length is checked as well because every() is true of an empty list.
  assert.ok(quick.length > 0 && quick.every(({ totalTime }) => totalTime <= 30));
  const vegan = (await search('dietaryPreferences=2048')).map(({ slug }) => slug);
  // The recipe that must be present shows that the filter lets something through; the two that
  // must be absent show that it filters at all.
  assert.ok(vegan.includes('lentil-dhal') && !vegan.includes('omelette') && !vegan.includes('beef-stew'));
});

test('a planned recipe leads to its content', async () => {
  const member = await openClub().signIn('online.member@example.org');
  const { data } = (
    await member.send('GET', '/food/v1/members/10002/planned-recipes/recent?limit=12&offset=0&filters=recent')
  ).body;
  // Repeats the parameter for each recipe: ids 3 and 7 would give recipeIds=3&recipeIds=7. The
  // limit in the next request equals the number of ids, so paging can't shorten the answer.
  const ids = data.map(({ recipeId }: { recipeId: number }) => `recipeIds=${recipeId}`).join('&');
  const { body } = await member.send('GET', `/content/v2/recipes?${ids}&limit=${data.length}`);
  assert.equal(body.data.length, data.length);
  // The planner's contentId must be the id that the content service gives for the same slug. With
  // no planned recipes this throws, so the test can't pass on an empty list.
  assert.equal(
    (await member.send('GET', `/content/v2/recipes/${data[0]?.slug}`)).body.data.id,
    data[0].contentId,
  );
});

test('every picture of the club is there', () => {
  // Turning everything into JSON finds picture paths at any depth, without knowing the records'
  // shape. A match runs up to the closing quote of its string.
  const shown = JSON.stringify([recipes, seedState(new Date())]).match(/\/pictures\/[^"]+/g) ?? [];
  // Guards the next check, which would pass without looking at anything if the pattern stopped
  // matching.
  assert.ok(shown.length > 40);
  // Comparing the missing paths with an empty list makes a failure print which files are absent.
  // join keeps the media folder although each path begins with a slash; resolve would drop it.
  assert.deepEqual(
    shown.filter((path) => !existsSync(join(__dirname, '../media', path))),
    [],
  );
});

// Runs in both directions, since "after the last one seen" means smaller ids for "-id" and larger
// ids for "id".
for (const sort of ['-id', 'id']) {
  test(`recipes sorted by "${sort}" go on after the last one seen, and the total stays`, async () => {
    const member = await openClub().signIn('online.member@example.org');
    const search = async (query: string) =>
      (await member.send('GET', `/content/v2/recipes/search?sort=${sort}&${query}`)).body;
    const first = await search('limit=6');
    // Index 2 is the third recipe, so the next three must be the fourth to sixth of the first
    // answer. The total must still count all the recipes, not just those left after sinceId.
    const next = await search(`limit=3&sinceId=${first.data[2].id}`);
    assert.deepEqual([next.data, next.pagination.total], [first.data.slice(3), recipes.length]);
  });
}

for (const slug of ['privacy-policy', 'terms-of-use']) {
  test(`a visitor can read ${slug}, in blocks with anchors`, async () => {
    // Sent by the club itself and not by a signed-in member, which is what makes this a visitor's
    // request.
    const { body } = await openClub().send('GET', `/content/v2/pages/${slug}`);
    assert.ok(body.data.nestedContent.some(({ title }: { title: string }) => title === 'cookies'));
  });
}
