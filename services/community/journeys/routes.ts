import { Hono } from 'hono';
import { type Env, invalid, readBody } from '../../http';
import type { Store } from '../../state';
import { profileOf } from '../profiles/lookUp';
import type { Profile } from '../profiles/records';
import { bmi } from '../weighIns/routes';
import { nextJourneyId } from './records';

const healthyBmi = 25;

export const journeyRoutes = (store: Store) =>
  new Hono<Env>().post('/v2/journeys', async (c) => {
    const body = await readBody(c);
    const currentHeight = Number(body.currentHeight);
    const startWeight = Number(body.startWeight);
    const targetWeight = Number(body.targetWeight);
    const start = Date.parse(String(body.startDateUTC));
    if (!(currentHeight > 0 && startWeight > 0 && Number.isFinite(start))) {
      return invalid(c, 'Start date, height and start weight are required');
    }
    if (bmi(startWeight, currentHeight) < healthyBmi && body.overrideMinimumStartWeightBmi !== true) {
      return invalid(c, 'Your start weight is already in the healthy range', [
        { field: 'startWeight', code: 'startWeight.healthy' },
      ]);
    }
    const profile = profileOf(store, c.get('memberId'));
    const id = nextJourneyId(profile.id, profile.currentJourney);
    Object.assign(profile, {
      currentJourney: {
        id,
        startWeight,
        targetWeight: targetWeight > 0 ? targetWeight : null,
        currentWeight: startWeight,
        startDateUTC: new Date(start).toISOString(),
        startDetailsConfirmed: true,
      },
      height: currentHeight,
      currentWeight: startWeight,
      weighIns: [],
      awards: [],
      commitments: [],
    } satisfies Partial<Profile>);
    return c.json({ id });
  });
