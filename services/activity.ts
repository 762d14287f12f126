import { Hono } from 'hono';
import { type Env, notFound, page, refuse } from './http';
import { signedIn } from './identity';
import type { Store } from './state';

export function activityService(store: Store) {
  const v1 = new Hono<Env>()
    .use(signedIn(store))
    .get('/activities', (c) => {
      if (c.req.query('profileId') !== c.get('memberId')) {
        return refuse(c, 403, 'forbidden', 'Members can only see their own activities');
      }
      const { startDate = '', endDate = '9999' } = c.req.query();
      const list = store.state.activities
        .filter(({ profileId }) => profileId === c.get('memberId'))
        .filter(({ plannedDate }) => plannedDate >= startDate && plannedDate < endDate)
        .sort((a, b) => b.plannedDate.localeCompare(a.plannedDate));
      return c.json(page(c, list, 100));
    })
    .get('/activity-types', (c) => {
      const wanted = c.req.queries('activityTypeIds');
      const list = store.state.activityTypes.filter(({ id }) => !wanted || wanted.includes(id));
      return c.json(page(c, list, 100));
    })
    .get('/activity-types/:id', (c) => {
      const type = store.state.activityTypes.find(({ id }) => id === c.req.param('id'));
      return type ? c.json({ data: type }) : notFound(c);
    })
    // Nobody has begun an award yet.
    .get('/activity-goals', (c) => c.json(page(c, [])));
  return new Hono().route('/v1', v1);
}
