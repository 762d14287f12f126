/*
 * Puts recipes into a member's diary, changes and removes them, and lists the recent ones. A
 * planned recipe sits on a day next to the foods it brought, so changes and removals go through
 * the diary functions, which get the whole day and keep both in step. Editing the recipe record
 * alone would leave its foods behind.
 */
import type { Context } from 'hono';
import { Hono } from 'hono';
import { done, type Env, notFound, page, readBody } from '../http';
import type { Store } from '../state';
import { bonavitsLeft, changeRecipe, dayOf, planRecipe, removeRecipes } from './diary';
import { recipeOfId } from './recipes';
import { badDate, badPlacing, diaryRequests, idsIn } from './requests';

export function plannedRecipeRoutes(store: Store) {
  const { diary, days, dateIn, placingIn } = diaryRequests(store);

  // Goes through the days for the id in the path and returns the day with the recipe, since
  // changing or removing it also affects the foods there.
  const findRecipe = (c: Context<Env>) => {
    const id = c.req.param('id');
    for (const day of days(c)) {
      const recipe = day.recipes.find((candidate) => candidate.id === id);
      if (recipe) return { day, recipe };
    }
    return undefined;
  };

  return new Hono<Env>()
    .post('/planned-recipes', async (c) => {
      const body = await readBody(c);
      const recipe = recipeOfId(body.recipeId);
      if (!recipe) return notFound(c, 'This recipe does not exist');
      const placing = placingIn(c, body);
      if (!placing) return badPlacing(c);
      const date = dateIn(c, body.planDate);
      if (!date) return badDate(c);
      return c.json(
        planRecipe(
          store.state.food,
          dayOf(store.state.food, c.get('memberId'), date),
          recipe,
          placing,
          store.now(),
        ),
        201,
      );
    })
    .patch('/planned-recipes/:id', async (c) => {
      const found = findRecipe(c);
      if (!found) return notFound(c);
      const placing = placingIn(c, await readBody(c));
      if (!placing) return badPlacing(c);
      changeRecipe(found.day, found.recipe, placing, store.now());
      return c.json(found.recipe);
    })
    .delete('/planned-recipes/:id', (c) => {
      const found = findRecipe(c);
      if (!found) return notFound(c);
      removeRecipes(found.day, [found.recipe.id]);
      return done(c);
    })
    .delete('/planned-recipes', async (c) => {
      // The ids may belong to different days, so the whole list is offered to each day.
      const removed = idsIn(await readBody(c));
      for (const day of days(c)) removeRecipes(day, removed);
      return done(c);
    })
    .post('/planned-recipes/validate-bonavits', async (c) => {
      const body = await readBody(c);
      const recipe = recipeOfId(body.recipeId);
      const date = dateIn(c, body.planDate);
      if (!recipe || !date) return c.json(false);
      const portions = Number(body.multiplePortionOrFractionOfZetValue);
      // A recipe fits as a whole or not at all: one with 2 Bonavits at 1.5 portions needs 3, which
      // only a day with nothing used can take. Portions that are not a number make the comparison
      // false.
      return c.json(recipe.record.bonavits.length * portions <= bonavitsLeft(diary(c).days[date]));
    })
    .get('/planned-recipes/recent', (c) => {
      // Sorted oldest first, so that a later planning of the same recipe overwrites the earlier
      // one in the Map.
      const latest = new Map(
        days(c)
          .flatMap((day) => day.recipes)
          .sort((a, b) => a.dateCreatedUtc.localeCompare(b.dateCreatedUtc))
          .map((recipe) => [String(recipe.recipeId), recipe]),
      );
      // A Map keeps a key where it was first put, even when its value is replaced, so the list has
      // to be sorted again to run newest first.
      const list = [...latest.values()].sort((a, b) => b.dateCreatedUtc.localeCompare(a.dateCreatedUtc));
      return c.json(page(c, list, 12));
    });
}
