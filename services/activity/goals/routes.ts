/*
 * Lets members start, restart, view and give up attempts at an award. A member has at most one
 * committed goal: starting another is refused unless the request names the one it replaces. Goals
 * are not won here by request, but when a change of activities is announced and judgeGoal runs.
 */
import { type Context, Hono } from 'hono';
import { done, type Env, invalid, notFound, page, readBody, refuse } from '../../http';
import type { Store } from '../../state';
import { daysBefore } from '../../time';
import { forgetNewHabits } from '../activities/keep';
import { claimActivities, committedGoalOf, goalsOf, judgeGoal } from './judging';
import { goalStatuses, goalTypes, newGoal } from './records';

/** Gold's, and a day for members west of the club. */
const FURTHEST_BACK_IN_DAYS = 56;

/**
 * A day that doesn't exist either rolls over to another date or becomes invalid, whose toJSON
 * gives null. In both cases the text doesn't come back unchanged.
 */
const isDay = (text: unknown): text is string =>
  typeof text === 'string' && new Date(text).toJSON()?.slice(0, 10) === text;

export function activityGoalRoutes(store: Store) {
  store.happenings.on('activitiesChanged', ({ memberId }) => judgeGoal(store, memberId));
  store.happenings.on('restartedJourney', ({ memberId }) => forgetNewHabits(store, memberId));

  const goalIn = (c: Context<Env>) =>
    goalsOf(store, c.get('memberId')).find(({ id }) => id === c.req.param('id'));

  return new Hono<Env>()
    .get('/v1/activity-goals', (c) => {
      // A missing or empty status lets all goals through. The text '0' isn't empty, so it does
      // filter, for committed goals.
      const { status, startDate = '' } = c.req.query();
      const list = goalsOf(store, c.get('memberId'))
        .filter((goal) => (!status || goal.status === Number(status)) && goal.startDate >= startDate)
        .sort((a, b) => b.createdDateUTC.localeCompare(a.createdDateUTC));
      return c.json(page(c, list));
    })
    .get('/v1/activity-goals/:id', (c) => {
      const goal = goalIn(c);
      return goal ? c.json({ data: goal }) : notFound(c);
    })
    .post('/v1/activity-goals', async (c) => {
      const profileId = c.get('memberId');
      const { startDateUTC: startDate, restartGoalId, ...body } = await readBody(c);
      const activityGoalType = Object.values(goalTypes).find((type) => type === body.activityGoalType);
      if (!activityGoalType) return invalid(c, 'There is no such award');
      // isDay comes first, as the comparison of texts needs its fixed shape. There is no upper
      // limit, so an award may start on a later day.
      if (!isDay(startDate) || startDate < daysBefore(store.now(), FURTHEST_BACK_IN_DAYS).slice(0, 10)) {
        return invalid(c, 'An award cannot start on that day');
      }
      const replaced = committedGoalOf(store, profileId);
      // Both are undefined when nothing is under way and no restart is asked for, and both are the
      // same id in a proper restart. Any other pair is a conflict.
      if (replaced?.id !== restartGoalId) {
        return refuse(c, 409, 'conflict', replaced ? 'An award is under way' : 'That award has ended');
      }
      if (replaced) replaced.status = goalStatuses.forfeited;

      const { activityGoals } = store.state.activity;
      // Ids run on over the goals of all members: after the seeded 7012 comes 7013. This needs at
      // least one goal in the store, as Math.max of none is -Infinity.
      const id = String(Math.max(...activityGoals.map((goal) => Number(goal.id))) + 1);
      const createdDateUTC = store.now().toISOString();
      const goal = newGoal({ id, profileId, activityGoalType, startDate, createdDateUTC });
      activityGoals.push(goal);
      // Marks what was done since a start in the past, but doesn't judge it. Even a goal already
      // full is won only at the next change of activities.
      claimActivities(store, goal);
      return c.json({ data: goal }, 201);
    })
    .put('/v1/activity-goals/:id/status', async (c) => {
      const goal = goalIn(c);
      if (!goal) return notFound(c);
      // The body is a bare number, not an object. Text that isn't JSON becomes null and is
      // answered as invalid.
      const status: unknown = await c.req.json().catch(() => null);
      if (status !== goalStatuses.forfeited) return invalid(c, 'A goal can only be given up');
      if (goal.status === goalStatuses.achieved) return refuse(c, 409, 'conflict', 'That award is won');
      goal.status = status;
      return done(c);
    });
}
