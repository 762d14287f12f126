/*
 * Keeps how far members got in their learning modules, as one list for each member in the state.
 * The routes need a valid access token, and those under a member's id answer only that member. A
 * PUT replaces the entry of one module and leaves the others.
 */
import { type Context, Hono } from 'hono';
import type { LearningModuleProgress } from '@/common/awards/records';
import { type Env, invalid, memberIn, notFound, readBody, refuse } from '../http';
import { signedIn } from '../identity/tokens';
import type { Store } from '../state';

export function learningService(store: Store) {
  const progressOf = (c: Context<Env>) => store.state.learning.progress[c.get('memberId')] ?? [];

  // signedIn stands first, because the check of the member's id and progressOf read the memberId
  // that it sets.
  return new Hono<Env>()
    .use(signedIn(store))
    .get('/v1/configuration/force-new-members-to-complete-vittara-module', (c) =>
      c.json({ data: store.state.learning.isVittaraModuleForced }),
    )
    .use('/v1/modules/:id/*', async (c, next) =>
      memberIn(c) === c.get('memberId')
        ? next()
        : refuse(c, 403, 'forbidden', 'Progress is the member’s own'),
    )
    .get('/v1/modules/:id/progress', (c) => c.json({ data: progressOf(c) }))
    .get('/v1/modules/:id/progress/:moduleId', (c) => {
      const data = progressOf(c).find(({ moduleId }) => String(moduleId) === c.req.param('moduleId'));
      return data ? c.json({ data }) : notFound(c);
    })
    .put('/v1/modules/:id/progress', async (c) => {
      const { moduleId, chapters } = await readBody<LearningModuleProgress>(c);
      if (
        !moduleId ||
        !Array.isArray(chapters) ||
        !chapters.every((each) => Number.isInteger(each?.chapterId))
      ) {
        return invalid(c, 'A module and its chapters are expected');
      }
      // Worked out here, whatever the client claims; every() is true for an empty list, so the
      // length is asked too.
      const isComplete = chapters.length > 0 && chapters.every((chapter) => chapter.isComplete);
      const data = { moduleId, chapters, isComplete };
      const others = progressOf(c).filter((held) => String(held.moduleId) !== String(moduleId));
      store.state.learning.progress[c.get('memberId')] = [...others, data];
      return c.json({ data });
    });
}
