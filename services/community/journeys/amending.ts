/*
 * Lets members correct the start or target weight of their current journey. Both routes share one
 * handler, which checks the weight and the BMI it gives before anything is stored.
 */
import { type Context, Hono } from 'hono';
import { done, type Env, invalid, notFound, readBody } from '../../http';
import type { Store } from '../../state';
import { profileOf } from '../profiles/lookUp';
import { recountLosses } from '../weighIns/losses';
import { bmi } from '../weighIns/records';
import { isWeight, lowestBmi, refusalFor } from '../weighIns/verdicts';

export function journeyAmendRoutes(store: Store) {
  // `sentAs` is the name of the weight in the body, which differs from the stored field for the
  // target.
  const amend = (field: 'startWeight' | 'targetWeight', sentAs: string) => async (c: Context<Env>) => {
    const profile = profileOf(store, c.get('memberId'));
    const journey = profile.currentJourney;
    if (!journey || journey.id !== c.req.param('journeyId')) return notFound(c);
    const weight = Number((await readBody(c))[sentAs]);
    if (!isWeight(weight)) return invalid(c, 'A weight in kilograms is required');
    if (bmi(weight, profile.height) < lowestBmi)
      return refusalFor(c, field, { code: 'general.weighIn.bmiLow', isWarning: false }, false);
    journey[field] = weight;
    // Works from the profile, so the new weight must already be in it.
    recountLosses(profile);
    return done(c);
  };

  return new Hono<Env>()
    .put('/v1/journeys/:journeyId/start-weight', amend('startWeight', 'startWeight'))
    .post('/v1/journeys/:journeyId/target-weight', amend('targetWeight', 'weight'));
}
