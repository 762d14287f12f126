/*
 * Plans, changes and removes single foods in a member's diary, lists the recently planned ones,
 * and answers whether a food still fits the daily Bonavits. The routes check the request and look
 * up the day and the food; the sums and the changes to a day are left to the diary functions. The
 * validate routes only read, so a client can ask before it plans.
 */
import type { Context } from 'hono';
import { Hono } from 'hono';
import { done, type Env, notFound, page, readBody } from '../http';
import type { Store } from '../state';
import { category, foodOfPortion } from './catalogue';
import {
  bonavitsLeft,
  bonavitsUsed,
  changeFood,
  countedAs,
  dailyBonavits,
  dayOf,
  ownFoodFields,
  planFood,
  removeFoods,
} from './diary';
import { details } from './foodSearch';
import type { PlannedFood } from './records';
import { badDate, badPlacing, diaryRequests, idsIn } from './requests';

export function plannedFoodRoutes(store: Store) {
  const { diary, days, dateIn, placingIn } = diaryRequests(store);

  // The client sends only the food's id, so the days are searched for it. The day comes back as
  // well, because changes and limits are worked out for the day as a whole.
  const findFood = (c: Context<Env>, id: unknown) => {
    for (const day of days(c)) {
      const food = day.food.find((candidate) => candidate.id === String(id));
      if (food) return { day, food };
    }
    return undefined;
  };

  // An own food id wins over the portion id. If no own food has that id the result is undefined,
  // with no fallback to the catalogue.
  const foodToPlan = (c: Context<Env>, portionId: unknown, ownFoodId: unknown) => {
    if (!ownFoodId) return foodOfPortion(portionId);
    const own = diary(c).ownFoods.find(({ id }) => id === String(ownFoodId));
    return own && ownFoodFields(own);
  };

  return new Hono<Env>()
    .post('/plannedfoods', async (c) => {
      const body = await readBody<PlannedFood>(c);
      const food = foodToPlan(c, body.portionId, body.customFoodId);
      if (!food) return notFound(c, 'This food does not exist');
      const placing = placingIn(c, body);
      if (!placing) return badPlacing(c);
      const date = dateIn(c, body.planDate);
      if (!date) return badDate(c);
      // dayOf comes after the checks, so a refused request does not touch the diary. The reply is
      // a list even for one food.
      return c.json(
        [
          planFood(
            store.state.food,
            dayOf(store.state.food, c.get('memberId'), date),
            food,
            placing,
            store.now(),
          ),
        ],
        201,
      );
    })
    .put('/plannedfoods', async (c) => {
      const body = await readBody<PlannedFood>(c);
      const found = findFood(c, body.id);
      if (!found) return notFound(c);
      const placing = placingIn(c, body);
      if (!placing) return badPlacing(c);
      changeFood(found.day, found.food, placing, store.now());
      return c.json(found.food);
    })
    .delete('/plannedfoods', async (c) => {
      const removed = idsIn(await readBody(c));
      for (const day of days(c)) removeFoods(day, removed);
      return done(c);
    })
    .get('/plannedfoods/recent', (c) => {
      // Foods that came with a recipe and own foods are left out. The rest are sorted newest
      // first, so the first one seen for a portion is its latest, and the Map keeps that order for
      // the list.
      const latest = new Map<string, PlannedFood>();
      const planned = days(c)
        .flatMap((day) => day.food)
        .filter((food) => food.plannedRecipeId === '-1' && !food.customFoodId)
        .sort((a, b) => b.dateCreatedUtc.localeCompare(a.dateCreatedUtc));
      for (const food of planned) {
        const key = String(food.portionId);
        if (!latest.has(key)) latest.set(key, food);
      }
      const list = [...latest.values()].flatMap(({ id, portionId }) => {
        const food = foodOfPortion(portionId);
        // A portion that is no longer found in the catalogue is dropped from the list.
        return food ? [{ id, portionId: food.portionId, productDetails: details(food) }] : [];
      });
      return c.json(page(c, list));
    })
    .post('/plannedfoods/validate-healthy-portion-allowed', async (c) => {
      const found = findFood(c, (await readBody(c)).id);
      if (!found) return notFound(c);
      const isBonavit = [category.A, category.B, category.C].some(
        (code) => code === String(found.food.vittaraCategory),
      );
      return c.json({
        isBonavit,
        portionUsed: bonavitsUsed(found.day),
        totalPortionSizeAllowed: dailyBonavits,
        maxPortionSizeAllowedForUpdate: isBonavit ? bonavitsLeft(found.day, found.food.id) : 0,
      });
    })
    .post('/plannedfoods/validate-bonavit', async (c) => {
      const body = await readBody<PlannedFood>(c);
      const food = foodToPlan(c, body.portionId, body.customFoodId);
      const date = dateIn(c, body.planDate);
      if (!food || !date) return c.json(false);
      const portions = Number(body.multiplePortionOrFractionOfZetValue);
      const isChoice = food.couldBeABonavitA || food.couldBeABonavitB || food.couldBeABonavitC;
      // A food that can't be a Bonavit is fine in any amount. One that can is allowed unless it
      // would be counted in Zets, for instance 2 more portions when 2 of 3 are used.
      return c.json(!isChoice || countedAs(diary(c).days[date], food, portions) !== category.zets);
    });
}
