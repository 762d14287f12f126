import { Hono } from 'hono';
import { type Env, notFound, page } from '../../http';
import type { Store } from '../../state';

export function activityGoalRoutes(store: Store) {
  const goalsOf = (memberId: string) =>
    store.state.activity.activityGoals.filter(({ profileId }) => profileId === memberId);

  return new Hono<Env>()
    .get('/v1/activity-goals', (c) => {
      const { status, startDate = '' } = c.req.query();
      const list = goalsOf(c.get('memberId'))
        .filter((goal) => (!status || goal.status === Number(status)) && goal.startDate >= startDate)
        .sort((a, b) => b.createdDateUTC.localeCompare(a.createdDateUTC));
      return c.json(page(c, list));
    })
    .get('/v1/activity-goals/:id', (c) => {
      const goal = goalsOf(c.get('memberId')).find(({ id }) => id === c.req.param('id'));
      return goal ? c.json({ data: goal }) : notFound(c);
    });
}
