/*
 * Keeps the foods a member makes up, as a list in that member's diary. What comes in by POST or
 * PUT passes through ownFoodIn, which brings it into the stored form or rejects it; the routes
 * then change the diary's list directly, so later requests see the result.
 */
import { Hono } from 'hono';
import { done, type Env, notFound, page, readBody, refuse } from '../http';
import type { Store } from '../state';
import { category } from './catalogue';
import { nextId } from './diary';
import type { OwnFood } from './records';
import { badField, diaryRequests } from './requests';

const categoryNames: Record<string, number> = {
  Zerofood: Number(category.free),
  BonavitA: Number(category.A),
  BonavitB: Number(category.B),
  BonavitC: Number(category.C),
  Zets: Number(category.zets),
};

/**
 * Accepts a category by name or by number: 'BonavitB' is looked up, while 2 is not a key and falls
 * through to Number. A free food always gets 0 Zets and no portion name, whatever was sent. The
 * result is undefined for a blank name, an unknown category, or Zets that are negative or not a
 * number.
 */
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

export function ownFoodRoutes(store: Store) {
  const { diary } = diaryRequests(store);

  return new Hono<Env>()
    .get('/custom-foods', (c) => {
      const list = [...diary(c).ownFoods].sort((a, b) => a.name.localeCompare(b.name));
      return c.json(page(c, list));
    })
    .post('/custom-foods', async (c) => {
      const food = ownFoodIn(await readBody<OwnFood>(c));
      if (!food) return badField(c, 'name', 'A name, a category and a number of Zets are required');
      const { ownFoods } = diary(c);
      if (ownFoods.some(({ name }) => name.toLowerCase() === food.name.toLowerCase())) {
        return refuse(c, 409, 'name.exists', 'You already have a food of this name');
      }
      const created = { id: nextId(store.state.food), ...food };
      ownFoods.push(created);
      return c.json({ data: created }, 201);
    })
    .put('/custom-foods/:id', async (c) => {
      const own = diary(c).ownFoods.find(({ id }) => id === c.req.param('id'));
      if (!own) return notFound(c);
      // Stored values fill in what the body leaves out. The id is not among the returned fields,
      // so Object.assign can't change it, even if the body holds another.
      const food = ownFoodIn({ ...own, ...(await readBody<OwnFood>(c)) });
      if (!food) return badField(c, 'name', 'A name, a category and a number of Zets are required');
      return c.json({ data: Object.assign(own, food) }, 201);
    })
    .delete('/custom-foods/:id', (c) => {
      const list = diary(c);
      const left = list.ownFoods.filter(({ id }) => id !== c.req.param('id'));
      if (left.length === list.ownFoods.length) return notFound(c);
      list.ownFoods = left;
      return done(c);
    });
}
