import { Hono } from 'hono';
import { MemberType } from '@/auth/account/accountState';
import { accountOf } from '../../account/lookUp';
import { type Env, invalid, readBody } from '../../http';
import type { Store } from '../../state';
import { wallClock } from '../../time';
import { profileOf } from '../profiles/lookUp';
import type { Profile } from '../profiles/records';
import { bmi } from '../weighIns/records';
import { atRiskBmi, lowestOnlineStartBmi, nextJourneyId } from './records';

const mayStartAt = (startBmi: number, isGroupMember: boolean) =>
  isGroupMember ? startBmi > atRiskBmi : startBmi >= lowestOnlineStartBmi;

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
    const isGroupMember = accountOf(store, c.get('memberId')).memberType === MemberType.GROUP;
    if (
      !mayStartAt(bmi(startWeight, currentHeight), isGroupMember) &&
      body.overrideMinimumStartWeightBmi !== true
    ) {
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
        // Far enough east, the member's today hasn't begun here.
        startDateUTC: new Date(Math.min(start, store.now().getTime())).toISOString(),
        startDetailsConfirmed: true,
      },
      weighInDay: wallClock(new Date(start), profile.timeZoneId).getUTCDay(),
      height: currentHeight,
      currentWeight: startWeight,
      weighIns: [],
      awards: [],
      commitments: [],
    } satisfies Partial<Profile>);
    store.state.community.goals[profile.id] = [];
    return c.json({ id });
  });
