/*
 * Reads, creates, copies, changes and deletes the planned days of a member. Days are stored by
 * date but addressed by id in most changes, so those search for the id first. Reading a date
 * creates nothing; only a POST does.
 */
import { Hono } from 'hono';
import { done, type Env, notFound, readBody } from '../http';
import type { Store } from '../state';
import { copyDay, dateOf, dayOf, totalsOf } from './diary';
import { badDate, diaryRequests } from './requests';

export function dayRoutes(store: Store) {
  const { diary, days, dateIn } = diaryRequests(store);

  return new Hono<Env>()
    .get('/days/date/:date', (c) => {
      const day = diary(c).days[c.req.param('date')];
      return day ? c.json(day) : notFound(c, 'Nothing is planned on this date');
    })
    .get('/plannedfoods/totalbydate/:date', (c) => c.json(totalsOf(diary(c).days[c.req.param('date')])))
    .post('/days', async (c) => {
      const body = await readBody(c);
      const date = dateIn(c, body.planDate);
      if (!date) return badDate(c);
      const memberId = c.get('memberId');
      // Anything but a real `true` counts as false, "true" as text included.
      const isPX = body.isPX === true;
      // Without a day to copy, a date that is already planned keeps its meals and id, and only
      // `isPX` is set.
      if (!body.plannedDayToReuseId) {
        const day = dayOf(store.state.food, memberId, date);
        day.isPX = isPX;
        return c.json(day, 201);
      }
      const source = days(c).find(({ id }) => id === String(body.plannedDayToReuseId));
      if (!source) return notFound(c, 'The day to copy does not exist');
      // An empty list makes `copyDay` take every meal, so leaving the field out copies the whole
      // day.
      const meals = Array.isArray(body.mealCategoryIdsToReuse) ? body.mealCategoryIdsToReuse.map(Number) : [];
      return c.json(copyDay(store.state.food, source, { memberId, date, isPX }, meals, store.now()), 201);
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
      // The key is the date, not the id, so it is worked out from the day found.
      delete diary(c).days[dateOf(day)];
      return done(c);
    });
}
