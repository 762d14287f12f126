import { Hono } from 'hono';
import { type Env, page, refuse } from '../../http';
import type { Store } from '../../state';

export const activityRoutes = (store: Store) =>
  new Hono<Env>().get('/v1/activities', (c) => {
    if (c.req.query('profileId') !== c.get('memberId')) {
      return refuse(c, 403, 'forbidden', 'Members can only see their own activities');
    }
    const { startDate = '', endDate = '9999' } = c.req.query();
    const list = store.state.activity.activities
      .filter(({ profileId }) => profileId === c.get('memberId'))
      .filter(({ plannedDate }) => plannedDate >= startDate && plannedDate < endDate)
      .sort((a, b) => b.plannedDate.localeCompare(a.plannedDate));
    return c.json(page(c, list, 100));
  });
