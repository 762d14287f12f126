import { Hono } from 'hono';
import { type Env, notFound, page } from '../../http';
import type { Store } from '../../state';

export const activityTypeRoutes = (store: Store) =>
  new Hono<Env>()
    .get('/v1/activity-types', (c) => {
      const wanted = c.req.queries('activityTypeIds');
      const { searchText = '', sort } = c.req.query();
      const list = store.state.activity.activityTypes
        .filter(({ id }) => !wanted || wanted.includes(id))
        .filter(({ title }) => title.toLowerCase().includes(searchText.trim().toLowerCase()));
      if (sort === 'Title') list.sort((a, b) => a.title.localeCompare(b.title));
      return c.json(page(c, list, 100));
    })
    .get('/v1/activity-types/:id', (c) => {
      const type = store.state.activity.activityTypes.find(({ id }) => id === c.req.param('id'));
      return type ? c.json({ data: type }) : notFound(c);
    });
