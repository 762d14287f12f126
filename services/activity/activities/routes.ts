import { Hono } from 'hono';
import { done, type Env, notFound, page, refuse } from '../../http';
import type { Store } from '../../state';

export const activityRoutes = (store: Store) =>
  new Hono<Env>().get('/v1/activities', (c) => {
    if (c.req.query('profileId') !== c.get('memberId')) {
      return refuse(c, 403, 'forbidden', 'Members can only see their own activities');
    }
    // Hono hands HEAD to the GET route: has the member done any activity yet?
    if (c.req.method === 'HEAD') {
      const hasDoneAny = store.state.activity.activities.some(
        ({ profileId, status }) => profileId === c.get('memberId') && status === 1,
      );
      return hasDoneAny ? done(c) : notFound(c);
    }
    const { startDate = '', endDate = '9999', activityGoalId } = c.req.query();
    const list = store.state.activity.activities
      .filter(({ profileId }) => profileId === c.get('memberId'))
      .filter(({ plannedDate }) => plannedDate >= startDate && plannedDate < endDate)
      .filter((activity) => !activityGoalId || activity.activityGoalId === activityGoalId)
      .sort((a, b) => b.plannedDate.localeCompare(a.plannedDate));
    return c.json(page(c, list, 100));
  });
