/*
 * Lets members read, add, tick off and delete the goals of their action plan. Each handler works
 * on the array that `goalsOf` returns, which is the stored one, so changing it in place is all the
 * saving there is. `addGoals` is exported so that other code can add goals with ids from the same
 * counter.
 */
import { Hono } from 'hono';
import { done, type Env, invalid, notFound, readBody, wholeNumber } from '../../http';
import type { Store } from '../../state';
import { notYours, ownProfile } from '../profiles/lookUp';
import type { Goal } from './seed';

/**
 * Stores an empty list for a member who has none, so that callers can change the result and have
 * it kept.
 */
const goalsOf = ({ state }: Store, memberId: string) => {
  state.community.goals[memberId] ??= [];
  return state.community.goals[memberId];
};

/** Puts new goals at the top of a member's action plan. */
export function addGoals(store: Store, memberId: string, texts: string[]): Goal[] {
  // The counter is shared by all members, so an id is not used twice. After 5, two texts become 6
  // and 7, and they stay in that order at the top.
  const added = texts.map((text) => ({
    id: String(++store.state.community.lastGoalId),
    text,
    achieved: false,
  }));
  goalsOf(store, memberId).unshift(...added);
  return added;
}

/**
 * The length is measured untrimmed, and the text is stored as sent.
 */
const isGoalText = (text: unknown): text is string =>
  typeof text === 'string' && text.trim() !== '' && text.length <= 200;

export const goalRoutes = (store: Store) =>
  new Hono<Env>()
    .get('/v1/profiles/:id/goals', (c) => {
      if (!ownProfile(store, c)) return notYours(c);
      const goals = goalsOf(store, c.get('memberId'));
      return c.json({ data: goals.slice(0, wholeNumber(c.req.query('count'), goals.length)) });
    })
    .post('/v1/profiles/me/goals', async (c) => {
      const { goals } = await readBody(c);
      const texts: unknown[] = Array.isArray(goals) ? goals.map((goal) => goal?.text) : [];
      // `every` is true for an empty array, hence the separate check on the length.
      if (texts.length === 0 || !texts.every(isGoalText)) return invalid(c, 'A goal has 1 to 200 characters');
      return c.json({ data: addGoals(store, c.get('memberId'), texts) });
    })
    .patch('/v1/profiles/me/goals/:goalId', async (c) => {
      const { achieved } = await readBody(c);
      const goal = goalsOf(store, c.get('memberId')).find(({ id }) => id === c.req.param('goalId'));
      if (!goal) return notFound(c);
      if (typeof achieved !== 'boolean') return invalid(c, 'A goal is achieved or not');
      goal.achieved = achieved;
      return c.json({ data: goal });
    })
    .delete('/v1/profiles/me/goals/:goalId', (c) => {
      const goals = goalsOf(store, c.get('memberId'));
      const position = goals.findIndex(({ id }) => id === c.req.param('goalId'));
      if (position < 0) return notFound(c);
      goals.splice(position, 1);
      return done(c);
    });
