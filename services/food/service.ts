import type { Context } from 'hono';
import { Hono } from 'hono';
import type { PlannedDay, PlannedFood } from '../../src/planner/records';
import { done, type Env, notFound, page, readBody, refuse } from '../http';
import { signedIn } from '../identity';
import type { Store } from '../state';
import { category, type Food, foodOfPortion, foods, foodsWithBarcode } from './catalogue';
import {
  bonavitsLeft,
  bonavitsUsed,
  changeFood,
  changeRecipe,
  copyDay,
  countedAs,
  dailyBonavits,
  dayOf,
  diaryOf,
  nextId,
  ownFoodFields,
  type Placing,
  planFood,
  planRecipe,
  removeFoods,
  removeRecipes,
  totalsOf,
} from './diary';
import { estimator } from './estimator';
import { packageUploads } from './packages';
import { recipeOfId } from './recipes';
import type { OwnFood } from './records';
import { makeSearch } from './search';

const searchFoods = makeSearch(foods, (food) => ({
  name: food.name,
  more: food.brandName,
  isPlain: !food.brandName,
}));

/** What the service tells of a food: it goes by its display name. */
const details = ({ barcode, name, ...food }: Food) => food;

/** The day a date text names. An instant counts as the day it falls on where the member lives. */
export function calendarDay(text: unknown, timeZone: string): string | undefined {
  const value = String(text ?? '');
  if (!/^\d{4}-\d{2}-\d{2}/.test(value) || Number.isNaN(Date.parse(value))) return undefined;
  if (!/(Z|[+-]\d{2}:?\d{2})$/.test(value.slice(10))) return value.slice(0, 10);
  return new Intl.DateTimeFormat('en-CA', { timeZone }).format(new Date(value));
}

const categoryNames: Record<string, number> = {
  Zerofood: Number(category.free),
  BonavitA: Number(category.A),
  BonavitB: Number(category.B),
  BonavitC: Number(category.C),
  Zets: Number(category.zets),
};

const ids = (body: { ids?: unknown }) => (Array.isArray(body.ids) ? body.ids.map(String) : []);

const invalid = (c: Context, field: string, message: string) =>
  refuse(c, 400, 'validation-error', message, [{ field, code: `${field}.invalid` }]);

export function foodService(store: Store) {
  const state = () => store.state.food;
  const diary = (c: Context<Env>) => diaryOf(state(), c.get('memberId'));
  const days = (c: Context<Env>) => Object.values(diary(c).days);
  const dateIn = (c: Context<Env>, text: unknown) =>
    calendarDay(text, store.state.accounts[c.get('memberId')].timeZoneId);
  const dateOf = (day: PlannedDay) => day.planDateUtc.slice(0, 10);

  /** Meal and portions as the app sends them; nothing when they make no sense. */
  function placingIn(c: Context<Env>, body: Partial<Placing>): Placing | undefined {
    const mealCategoryId = Number(body.mealCategoryId);
    const portions = Number(body.multiplePortionOrFractionOfZetValue);
    const isKnown = diary(c).mealCategories.some(({ id }) => id === mealCategoryId);
    return isKnown && portions > 0 && portions <= 100
      ? { mealCategoryId, multiplePortionOrFractionOfZetValue: portions }
      : undefined;
  }
  const badPlacing = (c: Context) =>
    invalid(c, 'multiplePortionOrFractionOfZetValue', 'A known meal and a number of portions are required');

  const findFood = (c: Context<Env>, id: unknown) => {
    for (const day of days(c)) {
      const food = day.food.find((candidate) => candidate.id === String(id));
      if (food) return { day, food };
    }
    return undefined;
  };
  const findRecipe = (c: Context<Env>) => {
    const id = c.req.param('id');
    for (const day of days(c)) {
      const recipe = day.recipes.find((candidate) => candidate.id === id);
      if (recipe) return { day, recipe };
    }
    return undefined;
  };

  const foodToPlan = (c: Context<Env>, portionId: unknown, ownFoodId: unknown) => {
    if (!ownFoodId) return foodOfPortion(portionId);
    const own = diary(c).ownFoods.find(({ id }) => id === String(ownFoodId));
    return own && ownFoodFields(own);
  };

  const dayRoutes = new Hono<Env>()
    .get('/days/date/:date', (c) => {
      const day = diary(c).days[c.req.param('date')];
      return day ? c.json(day) : notFound(c, 'Nothing is planned on this date');
    })
    .get('/plannedfoods/totalbydate/:date', (c) => c.json(totalsOf(diary(c).days[c.req.param('date')])))
    .post('/days', async (c) => {
      const body = await readBody(c);
      const date = dateIn(c, body.planDate);
      if (!date) return invalid(c, 'planDate', 'A date is required');
      const memberId = c.get('memberId');
      const isPX = body.isPX === true;
      if (!body.plannedDayToReuseId) {
        const day = dayOf(state(), memberId, date);
        day.isPX = isPX;
        return c.json(day, 201);
      }
      const source = days(c).find(({ id }) => id === String(body.plannedDayToReuseId));
      if (!source) return notFound(c, 'The day to copy does not exist');
      const meals = Array.isArray(body.mealCategoryIdsToReuse) ? body.mealCategoryIdsToReuse.map(Number) : [];
      return c.json(copyDay(state(), source, { memberId, date, isPX }, meals), 201);
    })
    .patch('/days/:dayId', async (c) => {
      const day = days(c).find(({ id }) => id === c.req.param('dayId'));
      if (!day) return notFound(c);
      day.isPX = (await readBody(c)).isPX === true;
      return c.json(day);
    })
    .delete('/days/:dayId', (c) => {
      const day = days(c).find(({ id }) => id === c.req.param('dayId'));
      if (!day) return notFound(c);
      delete diary(c).days[dateOf(day)];
      return done(c);
    });

  const foodRoutes = new Hono<Env>()
    .post('/plannedfoods', async (c) => {
      const body = await readBody<PlannedFood>(c);
      const food = foodToPlan(c, body.portionId, body.customFoodId);
      if (!food) return notFound(c, 'This food does not exist');
      const placing = placingIn(c, body);
      if (!placing) return badPlacing(c);
      const date = dateIn(c, body.planDate);
      if (!date) return invalid(c, 'planDate', 'A date is required');
      return c.json([planFood(state(), dayOf(state(), c.get('memberId'), date), food, placing)], 201);
    })
    .put('/plannedfoods', async (c) => {
      const body = await readBody<PlannedFood>(c);
      const found = findFood(c, body.id);
      if (!found) return notFound(c);
      const placing = placingIn(c, body);
      if (!placing) return badPlacing(c);
      changeFood(found.day, found.food, placing);
      return c.json(found.food);
    })
    .delete('/plannedfoods', async (c) => {
      const removed = ids(await readBody(c));
      for (const day of days(c)) removeFoods(day, removed);
      return done(c);
    })
    .get('/plannedfoods/recent', (c) => {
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
      const portions = Number(body.multiplePortionOrFractionOfZetValue ?? 1);
      const isChoice = food.couldBeABonavitA || food.couldBeABonavitB || food.couldBeABonavitC;
      return c.json(!isChoice || countedAs(diary(c).days[date], food, portions) !== category.zets);
    });

  const bookmarkRoutes = new Hono<Env>()
    .get('/favourites', (c) => {
      const bookmark = diary(c).bookmarks.find(
        ({ portionId }) => String(portionId) === c.req.query('portionId'),
      );
      return bookmark ? c.json({ id: bookmark.id }) : notFound(c);
    })
    .post('/favourites', async (c) => {
      const food = foodOfPortion((await readBody(c)).portionId);
      if (!food) return notFound(c, 'This food does not exist');
      const { bookmarks } = diary(c);
      const known = bookmarks.find(({ portionId }) => portionId === food.portionId);
      const bookmark = known ?? { id: nextId(state()), portionId: food.portionId };
      if (!known) bookmarks.push(bookmark);
      return c.json({ id: bookmark.id }, 201);
    })
    .delete('/favourites/:id', (c) => {
      const list = diary(c);
      const left = list.bookmarks.filter(({ id }) => id !== c.req.param('id'));
      if (left.length === list.bookmarks.length) return notFound(c);
      list.bookmarks = left;
      return done(c);
    })
    .get('/favourites/all', (c) => {
      const query = c.req.query('query') ?? '';
      const { found, explanation } = searchFoods(query);
      const isWanted = (food: Food) => !query || found.some(({ item }) => item === food);
      const list = diary(c)
        .bookmarks.flatMap(({ id, portionId }) => {
          const food = foodOfPortion(portionId);
          return food && isWanted(food) ? [{ id, portionId, productDetails: details(food) }] : [];
        })
        .sort((a, b) => a.productDetails.displayName.localeCompare(b.productDetails.displayName));
      return c.json({ ...page(c, list), ...(query ? { explanation } : {}) });
    });

  function ownFoodIn(body: Partial<OwnFood>): Omit<OwnFood, 'id'> | undefined {
    const name = String(body.name ?? '').trim();
    const vittaraCategory = categoryNames[String(body.vittaraCategory)] ?? Number(body.vittaraCategory);
    const isFree = vittaraCategory === Number(category.free);
    const zets = isFree ? 0 : Number(body.zets);
    if (!name || !Object.values(categoryNames).includes(vittaraCategory) || !(zets >= 0)) return undefined;
    return {
      name,
      rawName: name,
      portionName: isFree ? '' : String(body.portionName ?? ''),
      zets,
      vittaraCategory,
    };
  }

  const ownFoodRoutes = new Hono<Env>()
    .get('/custom-foods', (c) => {
      const list = [...diary(c).ownFoods].sort((a, b) => a.name.localeCompare(b.name));
      return c.json(page(c, list));
    })
    .post('/custom-foods', async (c) => {
      const food = ownFoodIn(await readBody<OwnFood>(c));
      if (!food) return invalid(c, 'name', 'A name, a category and a number of Zets are required');
      const { ownFoods } = diary(c);
      if (ownFoods.some(({ name }) => name.toLowerCase() === food.name.toLowerCase())) {
        return refuse(c, 409, 'name.exists', 'You already have a food of this name');
      }
      const created = { id: nextId(state()), ...food };
      ownFoods.push(created);
      return c.json({ data: created }, 201);
    })
    .put('/custom-foods/:id', async (c) => {
      const own = diary(c).ownFoods.find(({ id }) => id === c.req.param('id'));
      if (!own) return notFound(c);
      const food = ownFoodIn({ ...own, ...(await readBody<OwnFood>(c)) });
      if (!food) return invalid(c, 'name', 'A name, a category and a number of Zets are required');
      return c.json({ data: Object.assign(own, food) }, 201);
    })
    .delete('/custom-foods/:id', (c) => {
      const list = diary(c);
      const left = list.ownFoods.filter(({ id }) => id !== c.req.param('id'));
      if (left.length === list.ownFoods.length) return notFound(c);
      list.ownFoods = left;
      return done(c);
    });

  const recipeRoutes = new Hono<Env>()
    .post('/planned-recipes', async (c) => {
      const body = await readBody(c);
      const recipe = recipeOfId(body.recipeId);
      if (!recipe) return notFound(c, 'This recipe does not exist');
      const placing = placingIn(c, body);
      if (!placing) return badPlacing(c);
      const date = dateIn(c, body.planDate);
      if (!date) return invalid(c, 'planDate', 'A date is required');
      return c.json(planRecipe(state(), dayOf(state(), c.get('memberId'), date), recipe, placing), 201);
    })
    .patch('/planned-recipes/:id', async (c) => {
      const found = findRecipe(c);
      if (!found) return notFound(c);
      const placing = placingIn(c, await readBody(c));
      if (!placing) return badPlacing(c);
      changeRecipe(found.day, found.recipe, placing);
      return c.json(found.recipe);
    })
    .delete('/planned-recipes/:id', (c) => {
      const found = findRecipe(c);
      if (!found) return notFound(c);
      removeRecipes(found.day, [found.recipe.id]);
      return done(c);
    })
    .delete('/planned-recipes', async (c) => {
      const removed = ids(await readBody(c));
      for (const day of days(c)) removeRecipes(day, removed);
      return done(c);
    })
    .post('/planned-recipes/validate-bonavits', async (c) => {
      const body = await readBody(c);
      const recipe = recipeOfId(body.recipeId);
      const date = dateIn(c, body.planDate);
      if (!recipe || !date) return c.json(false);
      const portions = Number(body.multiplePortionOrFractionOfZetValue ?? 1);
      return c.json(recipe.record.bonavits.length * portions <= bonavitsLeft(diary(c).days[date]));
    })
    .get('/planned-recipes/recent', (c) => {
      const latest = new Map(
        days(c)
          .flatMap((day) => day.recipes)
          .sort((a, b) => a.dateCreatedUtc.localeCompare(b.dateCreatedUtc))
          .map((recipe) => [String(recipe.recipeId), recipe]),
      );
      const list = [...latest.values()].sort((a, b) => b.dateCreatedUtc.localeCompare(a.dateCreatedUtc));
      return c.json(page(c, list, 12));
    });

  const memberRoutes = new Hono<Env>()
    .use('/members/:memberId/*', async (c, next) => {
      if (c.req.param('memberId') !== c.get('memberId')) {
        return refuse(c, 403, 'forbidden', 'Members can only see their own diary');
      }
      await next();
    })
    .route('/members/:memberId', dayRoutes)
    .route('/members/:memberId', foodRoutes)
    .route('/members/:memberId', bookmarkRoutes)
    .route('/members/:memberId', ownFoodRoutes)
    .route('/members/:memberId', recipeRoutes);

  const v1 = new Hono<Env>()
    .use(signedIn(store))
    .get('/mealcategories/:memberId', (c) => c.json(diary(c).mealCategories))
    .patch('/mealcategories/memberId/:memberId', async (c) => {
      const { mealCategoryId, name } = await readBody(c);
      const meal = diary(c).mealCategories.find(({ id }) => id === Number(mealCategoryId));
      if (!meal) return notFound(c);
      if (typeof name !== 'string' || !name.trim()) return invalid(c, 'name', 'A name is required');
      meal.name = name.trim();
      return c.json(meal);
    })
    .get('/search/food', (c) => {
      const barcodes = c.req.query('barcodes');
      if (barcodes !== undefined) {
        let codes: unknown;
        try {
          codes = JSON.parse(barcodes);
        } catch {}
        if (!Array.isArray(codes)) return invalid(c, 'barcodes', 'A list of codes is expected');
        return c.json(page(c, foodsWithBarcode(codes.map(String)).map(details)));
      }
      const { found, explanation } = searchFoods(c.req.query('query') ?? '');
      const list = found.map(({ item, missingWords }) => ({ ...details(item), missingWords }));
      return c.json({ ...page(c, list), explanation });
    })
    .route('/', memberRoutes)
    .route('/', estimator)
    .route('/', packageUploads(store));

  return new Hono().route('/v1', v1);
}
