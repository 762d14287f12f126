/*
 * Lets members read their weigh-ins, have a weight judged, begin or fill in a week, and correct a
 * saved weight. Both writing handlers keep one order: judge the weight, store it, recount the
 * losses, then grant awards, so a refused weight changes nothing and awards are worked out on a
 * recounted journey. The profile is taken from the signed-in member, not from the id in the path,
 * which is only checked against that member.
 */
import type { Context } from 'hono';
import { Hono } from 'hono';
import { done, type Env, invalid, memberIn, notFound, page, readBody, refuse } from '../../http';
import type { Store } from '../../state';
import { notYours, profileOf } from '../profiles/lookUp';
import type { Profile } from '../profiles/records';
import { grantAwards, slimmerAwards } from './earnings';
import { recountLosses } from './losses';
import { type WeighIn, weightChangeBucket } from './records';
import { isWeight, judgeWeight, refusalFor } from './verdicts';
import { historyOf, weekNumber, weighInId, weighInOfWeek } from './weeks';

/**
 * Returns the very object that it puts in the list, so the caller completes it by setting `weight`
 * and then calling `recountLosses`; until then it counts as a missed week. The list stays sorted
 * newest first, which `recountLosses` and `judgeWeight` depend on.
 */
export function addWeighIn(profile: Profile, weighingDateUTC: string, isFinished: boolean) {
  const week = weekNumber(profile, weighingDateUTC);
  const weighIn: WeighIn = {
    id: weighInId(profile, week),
    weight: null,
    weighingDateUTC,
    weekNumber: week,
    emotion: null,
    commitment: null,
    goals: [],
    awards: [],
    weightLoss: 0,
    bucket: weightChangeBucket(0),
    isFinished,
  };
  // It takes the place of a week that is marked as missed.
  profile.weighIns = [weighIn, ...profile.weighIns.filter((entry) => entry.weekNumber !== week)].sort(
    (a, b) => b.weighingDateUTC.localeCompare(a.weighingDateUTC),
  );
  return weighIn;
}

export function weighInRoutes(store: Store) {
  const caller = (c: Context<Env>) => profileOf(store, c.get('memberId'));

  function refusalOf(c: Context<Env>, weight: number, before: string, withWarnings: boolean) {
    // This has to come first: every comparison with NaN is false, so `judgeWeight` would find
    // nothing wrong with a weight that isn't a number.
    if (!isWeight(weight)) return invalid(c, 'A weight in kilograms is required');
    return refusalFor(c, 'weight', judgeWeight(caller(c), weight, before), withWarnings);
  }

  return (
    new Hono<Env>()
      .get('/v1/profiles/me/weigh-ins/weight', (c) => {
        // An empty date counts as none, hence `||` and not `??`.
        const before = c.req.query('weighingDateUTC') || store.now().toISOString();
        const withWarnings = c.req.query('generateWarning') === 'true';
        return refusalOf(c, Number(c.req.query('weight')), before, withWarnings) ?? c.json({ data: null });
      })
      .use('/:version/profiles/:id/weigh-ins/*', async (c, next) => {
        const isOwn = ['me', c.get('memberId')].includes(c.req.param('id'));
        return isOwn ? next() : refuse(c, 403, 'forbidden', 'Members can only see their own weigh-ins');
      })
      .get('/v1/profiles/:id/weigh-ins', (c) => c.json(page(c, caller(c).weighIns)))
      .get('/v1/profiles/:id/historic-weigh-ins', (c) => {
        // The path of this route lies outside the pattern of the check above, so it makes its own.
        if (memberIn(c) !== c.get('memberId')) return notYours(c);
        // The dates alone bound it: a limit counted in whole weeks would cut off the weeks at either end.
        const [from, until] = [c.req.query('startDate'), c.req.query('endDate')].map((text) =>
          Date.parse(text ?? ''),
        );
        // A missing or unreadable date parses to NaN, which the negated comparison catches
        // together with a span that runs backwards.
        if (from === undefined || until === undefined || !(from <= until))
          return invalid(c, 'A start and an end date are required');
        // Ending the span at the present keeps weeks that haven't begun out of the history.
        return c.json({ data: historyOf(caller(c), from, Math.min(until, store.now().getTime())) });
      })
      .get('/v2/profiles/:id/weigh-ins/current', (c) =>
        c.json({ data: weighInOfWeek(caller(c), store.now()) ?? null }),
      )
      // With a date it fills in a missed week and answers nothing; without one it begins this week's weigh-in.
      .post('/v2/profiles/:id/weigh-ins/weight', async (c) => {
        const body = await readBody(c);
        const profile = caller(c);
        const journey = profile.currentJourney;
        if (!journey) return invalid(c, 'Please start your journey first');
        const isMissedWeek = typeof body.weighingDateUTC === 'string';
        const date = isMissedWeek ? new Date(String(body.weighingDateUTC)) : store.now();
        // Written as a negation so that an unreadable date, which compares as false, is refused
        // too. Days before the journey's first week give a number below 1.
        if (!(weekNumber(profile, date) >= 1 && date <= store.now()))
          return invalid(c, 'This date is not part of your journey');
        // A week marked as missed isn't found here, so it can still be filled in.
        const begun = weighInOfWeek(profile, date);
        if (begun?.isFinished) return invalid(c, 'You have already weighed in for this week');
        const weight = Number(body.weight);
        // A weight that is sent again keeps its first moment. `judgeWeight` looks only at entries
        // before that moment, so after 90 last week and 88 just now, a corrected 87 is compared
        // with 90.
        const moment = begun?.weighingDateUTC ?? date.toISOString();
        const refusal = refusalOf(c, weight, moment, body.generateWarning === true);
        if (refusal) return refusal;

        // A week filled in later is finished at once, while this week's stays open until it is
        // shared.
        const weighIn = begun ?? addWeighIn(profile, moment, isMissedWeek);
        weighIn.weight = weight;
        recountLosses(profile);
        grantAwards(store, profile, weighIn, slimmerAwards(body));
        // Last week's commitment has had its day.
        if (!isMissedWeek && !begun) profile.commitments = [];
        return isMissedWeek ? done(c) : c.json({ data: weighIn });
      })
      .patch('/v1/profiles/:id/weigh-ins/:weighInId', async (c) => {
        const profile = caller(c);
        const weighIn = profile.weighIns.find(({ id }) => id === c.req.param('weighInId'));
        if (!weighIn) return notFound(c);
        const body = await readBody(c);
        const [weight, isOnlyJudged] = [Number(body.weight), body.generateWarning === true];
        const refusal = refusalOf(c, weight, weighIn.weighingDateUTC, isOnlyJudged);
        if (refusal) return refusal;
        // With `generateWarning` the request is a trial: warnings are reported and nothing is
        // saved. Without it warnings are let through and the weight is stored.
        if (isOnlyJudged) return done(c);
        weighIn.weight = weight;
        // The following week's loss is measured from this weight, so the whole chain is counted
        // again.
        recountLosses(profile);
        grantAwards(store, profile, weighIn);
        return done(c);
      })
  );
}
