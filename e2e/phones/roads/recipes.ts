/*
 * Walks through three recipe journeys the way a member would, naming what to press by test id,
 * spoken label or visible text. Each begins with the shared openPlanner step, and each later step
 * needs the screen left by the one before, so the order is fixed. The last journey compares the
 * views in the list before and after the connection changes.
 */
import assert from 'node:assert/strict';
import type { Roads } from '../road';
import { find, lookAt } from '../screen';
import { openPlanner } from './planner';

export default {
  'a recipe is filtered, read, liked and planned': async (phone) => {
    await openPlanner(phone);
    await phone.press('add to Lunch');
    await phone.press('RecipeButton');
    await phone.press('FilterButton');
    await phone.press('Cuisine filters. 0 selected.');
    await phone.press('Thai filter, checkbox');
    await phone.press('Apply');
    await phone.see('1 Results');
    // The title is looked for inside the results, so the same words elsewhere on the screen can't
    // be pressed instead.
    await phone.press(['RecipeSearchResults', 'Thai green chicken curry']);
    await phone.press('LikeInteraction');
    await phone.press('Open nutrition information modal');
    await phone.press('Close nutrition information modal');
    await phone.press('Method');
    await phone.see('Blend everything for the paste');
    await phone.press('AddToPlannerInteraction');
    await phone.press('AddToPlannerButton');
    await phone.see('Thai green chicken curry has been added to your plan');
  },

  'the recipes tab is searched': async (phone) => {
    await openPlanner(phone);
    await phone.press('RecipesTab');
    await phone.type('RecipeSearchField', 'soup');
    await phone.submit('RecipeSearchField');
    await phone.see('Results for soup');
  },

  'a list stays as it is while the connection comes and goes': async (phone) => {
    await openPlanner(phone);
    await phone.press('RecipesTab');
    // Looks at the screen anew on each call. Tags are compared, not titles, so a different set or
    // order of views shows up.
    const list = () => find(lookAt(phone.host), 'RecipeSearchResults').map(({ view }) => view.tag);
    await phone.see('Thai green chicken curry');
    const before = list();
    for (const isOnline of [false, true]) {
      await phone.setOnline(isOnline);
      assert.deepEqual(list(), before);
    }
  },
} satisfies Roads;
