/*
 * Completes or creates a journey from the details a member gives at the start. The first route
 * confirms height and weight on an existing journey, as long as nothing has been weighed yet. The
 * second starts a group member's journey and may record the first weigh-in along with it. Both
 * check everything before they change the profile.
 */
import { Hono } from 'hono';
import { done, type Env, invalid, notFound, readBody, refuse } from '../../http';
import type { Store } from '../../state';
import { profileOf } from '../profiles/lookUp';
import { bmi } from '../weighIns/records';
import { addWeighIn } from '../weighIns/routes';
import { isWeight } from '../weighIns/verdicts';
import { weekNumber } from '../weighIns/weeks';
import { atRiskBmi, lowestOnlineStartBmi, nextJourneyId } from './records';

export const journeyStartRoutes = (store: Store) =>
  new Hono<Env>()
    .post('/v1/journeys/:journeyId/start-details', async (c) => {
      const profile = profileOf(store, c.get('memberId'));
      const journey = profile.currentJourney;
      if (!journey || journey.id !== c.req.param('journeyId')) return notFound(c);
      const body = await readBody(c);
      const [height, weight] = [Number(body.height), Number(body.weight)];
      // The app takes the usual code of a refusal for the verdict on the BMI.
      if (!(height > 0 && isWeight(weight)))
        return refuse(c, 400, 'bad-request', 'Height and weight are required');
      if (profile.weighIns.length > 0)
        return refuse(c, 409, 'conflict', 'These can’t be changed after your first weigh-in');
      // Here a BMI of exactly 23 still passes; anything below is refused.
      if (bmi(weight, height) < lowestOnlineStartBmi)
        return invalid(c, 'Your BMI is already in the healthy range');
      // Start and current weight are set together, since without a weigh-in there is nothing to
      // tell them apart. The profile holds its own copy of the current weight, which has to
      // follow.
      Object.assign(journey, { startWeight: weight, currentWeight: weight, startDetailsConfirmed: true });
      Object.assign(profile, { height, currentWeight: weight });
      return done(c);
    })
    .post('/v1/journeys/group-start', async (c) => {
      const profile = profileOf(store, c.get('memberId'));
      // A journey whose start weight is still 0 does not block the start. It is replaced, and the
      // new id counts on from it.
      if (profile.currentJourney?.startWeight)
        return refuse(c, 409, 'conflict', 'You’ve already started your journey');
      const body = await readBody(c);
      const height = Number(body.currentHeight);
      const [startWeight, targetWeight] = [Number(body.startWeight), Number(body.targetWeight)];
      // A start in the future is pulled back to now. An unreadable date stays NaN through
      // `Math.min` and then fails the `> 0` test below.
      const start = new Date(Math.min(Date.parse(String(body.startDateUTC)), store.now().getTime()));
      if (!(height > 0 && isWeight(startWeight) && isWeight(targetWeight) && start.getTime() > 0))
        return invalid(c, 'Start date, height, start weight and target weight are required');
      // The target has to lie above the limit, so a BMI of exactly 20 is refused.
      if (bmi(targetWeight, height) <= atRiskBmi) {
        const code = 'validation.errors.targetWeight.bmiTooLow';
        return invalid(c, 'Your target weight is too low', [{ field: 'targetWeight', code }]);
      }
      // Journey, height and current weight go in before the week is worked out, because the calls
      // below take their data from the profile.
      profile.currentJourney = {
        id: nextJourneyId(profile.id, profile.currentJourney),
        startWeight,
        targetWeight,
        currentWeight: startWeight,
        startDateUTC: start.toISOString(),
        startDetailsConfirmed: true,
      };
      Object.assign(profile, { height, currentWeight: startWeight });
      // Who starts at this week's group has been weighed for this week.
      if (weekNumber(profile, store.now()) === 1)
        addWeighIn(profile, start.toISOString(), true).weight = startWeight;
      return done(c);
    });
