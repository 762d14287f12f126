import { type Context, Hono } from 'hono';
import { done, type Env, invalid, notFound, page, readBody } from '../../http';
import type { Store } from '../../state';
import { activitiesOf, fieldsOfType } from '../activities/keep';
import { typesSeenBy } from './lookUp';
import type { ActivityType } from './records';

/** Undefined without a name. */
async function readType(c: Context) {
  const { title, description, categories } = await readBody<ActivityType>(c);
  if (typeof title !== 'string' || !title.trim()) return undefined;
  return {
    title: title.trim(),
    description: String(description ?? ''),
    categories: categories === 1 ? 1 : 0,
  };
}

const nameless = (c: Context) =>
  invalid(c, 'The type is not valid', [{ field: 'title', code: 'required', message: 'Please enter a name' }]);

export function activityTypeRoutes(store: Store) {
  const seen = (c: Context<Env>) => typesSeenBy(store, c.get('memberId'));
  const own = (c: Context<Env>, id?: string) => seen(c).find((type) => type.id === id && !type.isSystem);

  return new Hono<Env>()
    .get('/v1/activity-types', (c) => {
      const wanted = c.req.queries('activityTypeIds');
      const { searchText = '', sort } = c.req.query();
      const list = seen(c)
        .filter(({ id }) => !wanted || wanted.includes(id))
        .filter(({ title }) => title.toLowerCase().includes(searchText.trim().toLowerCase()));
      if (sort === 'Title') list.sort((a, b) => a.title.localeCompare(b.title));
      return c.json(page(c, list));
    })
    .get('/v1/activity-types/:id', (c) => {
      const type = seen(c).find(({ id }) => id === c.req.param('id'));
      return type ? c.json({ data: type }) : notFound(c);
    })
    .post('/v1/activity-types', async (c) => {
      const fields = await readType(c);
      if (!fields) return nameless(c);
      const state = store.state.activity;
      state.lastTypeId += 1;
      const type = { id: String(state.lastTypeId), ...fields, isSystem: false, profileId: c.get('memberId') };
      state.activityTypes.push(type);
      return c.json({ data: type }, 201);
    })
    .put('/v1/activity-types', async (c) => {
      const fields = await readType(c);
      const type = own(c, c.req.query('id'));
      if (!type) return notFound(c);
      if (!fields) return nameless(c);
      Object.assign(type, fields);
      for (const activity of activitiesOf(store, c.get('memberId'))) {
        if (activity.activityTypeId === type.id) Object.assign(activity, fieldsOfType(type));
      }
      return done(c);
    })
    .delete('/v1/activity-types/:id', (c) => {
      const type = own(c, c.req.param('id'));
      if (!type) return notFound(c);
      const { activityTypes } = store.state.activity;
      activityTypes.splice(activityTypes.indexOf(type), 1);
      return done(c);
    });
}
