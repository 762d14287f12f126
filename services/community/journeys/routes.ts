/*
 * Shows the current journey and starts new ones. The first POST route is for members without a
 * journey and always starts today. The second takes a height and a start date, and may replace a
 * journey that is under way. Both end in `beginJourney`, which clears what belonged to the journey
 * before.
 */
import { Hono } from 'hono';
import { MemberType } from '@/auth/account/accountState';
import { accountOf } from '../../account/lookUp';
import { done, type Env, invalid, page, readBody, refuse } from '../../http';
import type { Store } from '../../state';
import { dayMs, momentOf, wallClock } from '../../time';
import { profileOf } from '../profiles/lookUp';
import type { Profile } from '../profiles/records';
import { bmi } from '../weighIns/records';
import { isWeight } from '../weighIns/verdicts';
import { atRiskBmi, lowestOnlineStartBmi, nextJourneyId } from './records';

/**
 * The two limits differ at the edge: a group member at exactly 20 is refused, while an online
 * member at exactly 23 may start.
 */
const mayStartAt = (startBmi: number, isGroupMember: boolean) =>
  isGroupMember ? startBmi > atRiskBmi : startBmi >= lowestOnlineStartBmi;

/** `day` is a calendar day, as midnight UTC: the member's own, wherever they live. */
function beginJourney(store: Store, profile: Profile, day: Date, startWeight: number, targetWeight: number) {
  // Read before the profile is overwritten, because the new number follows from the journey being
  // replaced.
  const id = nextJourneyId(profile.id, profile.currentJourney);
  // The start is put at noon of the member's day, but never later than now. Somebody who starts
  // today at nine in the morning gets nine o'clock, not a start in the future.
  const noon = momentOf(day.getTime() + dayMs / 2, profile.timeZoneId);
  Object.assign(profile, {
    currentJourney: {
      id,
      startWeight,
      targetWeight: targetWeight > 0 ? targetWeight : null,
      currentWeight: startWeight,
      startDateUTC: new Date(Math.min(noon, store.now().getTime())).toISOString(),
      startDetailsConfirmed: true,
    },
    weighInDay: day.getUTCDay(),
    currentWeight: startWeight,
    weighIns: [],
    awards: [],
    commitments: [],
  } satisfies Partial<Profile>);
  // Goals live outside the profile, so they have to be emptied separately.
  store.state.community.goals[profile.id] = [];
  return id;
}

/**
 * `setUTCHours` returns a timestamp, hence the new `Date`. The result is the member's local day
 * written as midnight UTC, the form `beginJourney` expects.
 */
const todayOf = (store: Store, { timeZoneId }: Profile) =>
  new Date(wallClock(store.now(), timeZoneId).setUTCHours(0, 0, 0, 0));

export const journeyRoutes = (store: Store) =>
  new Hono<Env>()
    .get('/v1/profiles/me/journeys', (c) => {
      const { currentJourney } = profileOf(store, c.get('memberId'));
      return c.json(page(c, currentJourney ? [currentJourney] : []));
    })
    .post('/v1/journeys', async (c) => {
      const profile = profileOf(store, c.get('memberId'));
      if (profile.currentJourney) return refuse(c, 409, 'conflict', 'You’ve already started your journey');
      const body = await readBody(c);
      const weight = Number(body.currentWeight);
      if (!isWeight(weight)) return invalid(c, 'The current weight is required');
      // A missing target becomes NaN, which is not above 0 and is therefore stored as null.
      beginJourney(store, profile, todayOf(store, profile), weight, Number(body.targetWeight));
      return done(c);
    })
    .post('/v2/journeys', async (c) => {
      const profile = profileOf(store, c.get('memberId'));
      const body = await readBody(c);
      const currentHeight = Number(body.currentHeight);
      const startWeight = Number(body.startWeight);
      const sent = String(body.startDateUTC);
      // Asks for what must hold and negates the whole, so that NaN from a missing field is refused
      // too.
      if (!(currentHeight > 0 && startWeight > 0 && Number.isFinite(Date.parse(sent)))) {
        return invalid(c, 'Start date, height and start weight are required');
      }
      const isGroupMember = accountOf(store, profile.id).memberType === MemberType.GROUP;
      // The override must be exactly `true`; text such as `'true'` does not lift the limit.
      if (
        !mayStartAt(bmi(startWeight, currentHeight), isGroupMember) &&
        body.overrideMinimumStartWeightBmi !== true
      ) {
        return invalid(c, 'Your start weight is already in the healthy range', [
          { field: 'startWeight', code: 'startWeight.healthy' },
        ]);
      }
      // Who rejoins sends a time of UTC's today, which may be their own yesterday or tomorrow.
      const [named = '', time] = sent.split('T');
      // Only a date with a time part can count as today here. A bare day is taken as named, even
      // if it is today's.
      const isToday = time && store.now().toISOString().startsWith(named);
      const day = isToday ? todayOf(store, profile) : new Date(named);
      const id = beginJourney(store, profile, day, startWeight, Number(body.targetWeight));
      profile.height = currentHeight;
      store.happenings.emit('restartedJourney', { memberId: profile.id });
      return c.json({ id });
    });
