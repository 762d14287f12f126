import { birthDay, byMember, type Member } from '../../club/members';
import { daysBefore } from '../../time';
import { weightStory } from '../weighIns/seed';
import { emptyProfile, type PrivacySetting, type Profile } from './records';

function profile(now: Date, seed: Member): Profile {
  const id = String(seed.id);
  const created = daysBefore(now, (seed.weeks ?? 0) * 7 + 1);
  const { weeks, start, target, height } = seed;
  const known = {
    ...emptyProfile(id, created),
    height: height ?? 0,
    currentWeight: start ?? 0,
    dateOfBirth: `${birthDay(seed)}T00:00:00Z`,
  };
  if (!weeks || !start || !target || !height) return known;

  const { weighIns, awards, journey } = weightStory(now, { memberId: id, weeks, start, target, height });
  const milestone = (type: number, days: number) => ({
    id: `${id}-${type}`,
    type: { id: type },
    createdDateUTC: daysBefore(now, Math.max(1, weeks * 7 - days)),
  });
  return {
    ...known,
    biography: seed.biography ?? '',
    currentJourney: journey,
    weighIns,
    awards: [milestone(1, 0), ...(weeks > 10 ? [milestone(2, 20), milestone(22, 30)] : []), ...awards],
    commitments: weighIns[0]?.commitment ? [{ weight: weighIns[0].commitment }] : [],
    // The introduction is behind them, so signing in leads to the club and not into the first lesson.
    userEvents: [14, 17, 18, 19].map((userEventType) => ({ userEventType })),
    currentWeight: journey.currentWeight,
  };
}

export const seedProfiles = (now: Date) => ({
  profiles: byMember((member) => profile(now, member)),
  privacy: {} as Record<string, PrivacySetting[]>,
  /** The answers of members who are still building their profile. */
  incompleteProfiles: {} as Record<string, Record<string, unknown>>,
});
