/*
 * Takes a weigh-in through the steps after its weight: mood, commitment, goals and share.
 * `withWeighIn` finds the entry, reads the body and hands both to the step, which changes the
 * stored entry in place. No step checks that another came before it. Sharing sets `isFinished`,
 * after which the week accepts no new weight through the route that began it.
 */
import { type Context, Hono } from 'hono';
import { weighInEmotions } from '@/weighin/weighInEmotions';
import { done, type Env, invalid, notFound, readBody } from '../../http';
import type { Store } from '../../state';
import { addGoals } from '../goals/routes';
import { profileOf } from '../profiles/lookUp';
import type { WeighIn } from './records';
import { judgeCommitment, refusalFor } from './verdicts';
import { weighInOfWeek } from './weeks';

type Body = Record<string, unknown>;

/** What follows the weight in a weigh-in, up to the share that closes its week. */
export function weighInStepRoutes(store: Store) {
  const caller = (c: Context<Env>) => profileOf(store, c.get('memberId'));

  // The search covers only the caller's own list, so the id of somebody else's weigh-in is
  // answered as not found.
  const withWeighIn =
    (answer: (c: Context<Env>, weighIn: WeighIn, body: Body) => Response) => async (c: Context<Env>) => {
      const weighIn = caller(c).weighIns.find(({ id }) => id === c.req.param('weighInId'));
      return weighIn ? answer(c, weighIn, await readBody(c)) : notFound(c);
    };

  // Serves the step within a weigh-in and the commitment made on its own. In the second case this
  // week may have no weigh-in yet, and then only the profile keeps the commitment.
  function commit(c: Context<Env>, weighIn: WeighIn | undefined, body: Body) {
    const profile = caller(c);
    // Not converted with `Number`, which would turn null or an empty text into a valid commitment
    // of 0; NaN is refused by `judgeCommitment`.
    const weight = typeof body.weight === 'number' ? body.weight : Number.NaN;
    // Warnings are on unless the member has accepted them, whereas for a weight they have to be
    // asked for.
    const refusal = refusalFor(
      c,
      'commitment',
      judgeCommitment(profile, weight),
      body.acceptWarning !== true,
    );
    if (refusal) return refusal;
    if (weighIn) weighIn.commitment = weight;
    // Replaces the list, so a profile holds one commitment at a time.
    profile.commitments = [{ weight }];
    return done(c);
  }

  return new Hono<Env>()
    .get(
      '/v1/profiles/weigh-ins/:weighInId',
      withWeighIn((c, weighIn) => c.json({ data: weighIn })),
    )
    .post(
      '/v2/profiles/weigh-ins/:weighInId/mood',
      withWeighIn((c, weighIn, { emotion }) => {
        const mood = weighInEmotions.find(({ id }) => id === emotion);
        if (!mood) return invalid(c, 'Please choose how you feel');
        weighIn.emotion = mood.id;
        return c.json({ data: weighIn });
      }),
    )
    .post('/v1/profiles/weigh-ins/:weighInId/commitment', withWeighIn(commit))
    .post('/v1/profiles/me/commitments', async (c) =>
      commit(c, weighInOfWeek(caller(c), store.now()), await readBody(c)),
    )
    .post(
      '/v1/profiles/weigh-ins/:weighInId/goals',
      withWeighIn((c, weighIn, { goals }) => {
        // Anything but a list becomes an empty one and is refused below. A null entry yields an
        // undefined text, which refuses the whole request before any goal is added.
        const texts: unknown[] = Array.isArray(goals) ? goals.map((goal) => goal?.text) : [];
        if (
          texts.length === 0 ||
          !texts.every((text): text is string => typeof text === 'string' && text.trim() !== '')
        )
          return invalid(c, 'Every goal needs a text');
        // A request that is sent again adds nothing twice.
        const added = texts.filter((text) => !weighIn.goals.some((goal) => goal.text === text));
        addGoals(store, c.get('memberId'), added);
        weighIn.goals.push(...added.map((text) => ({ text, achieved: false })));
        return done(c);
      }),
    )
    .post(
      '/v1/profiles/weigh-ins/:weighInId/share',
      withWeighIn((c, weighIn) => {
        weighIn.isFinished = true;
        return done(c);
      }),
    );
}
