/*
 * Builds the starting profiles, privacy settings and unfinished answers from the club's list of
 * members. For each profile the weigh-in day is settled first, since the journey's start is
 * reckoned back from it, and the weigh-ins, awards and current weight then follow from that
 * journey. All dates are relative to the `now` passed in.
 */
import { clubGroups } from '../../account/clubGroups';
import { birthDay, byMember, daysInClub } from '../../club/members';
import type { Member } from '../../club/records';
import { clubTimeZone, dayMs, daysBefore, wallClock, weekMs } from '../../time';
import type { Journey } from '../journeys/records';
import { asWeighed, weightStory } from '../weighIns/seed';
import { weekStart } from '../weighIns/weeks';
import { emptyProfile, type Profile, privacySettings } from './records';

/**
 * In the order of `getUTCDay`, because a name's position here becomes the `weighInDay`.
 */
const weekdays = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];

/** The introduction is behind them, so signing in leads to the club and not into the first lesson. */
const settledIn = [14, 17, 18, 19];

/** Their group's day; online, today for those who are due and two days ago for those who aren't. */
function weighInDayOf(now: Date, { groupId, thisWeek, timeZoneId = clubTimeZone }: Member) {
  // Without a group, adding 5 modulo 7 goes back two days: on a Wednesday, 3 + 5 = 8 gives 1,
  // Monday.
  const group = clubGroups.find(({ id }) => id === groupId);
  return group
    ? weekdays.indexOf(group.day)
    : (wallClock(now, timeZoneId).getUTCDay() + (thisWeek ? 5 : 0)) % 7;
}

function journeyOf(now: Date, member: Member, weighInDay: number): Partial<Profile> {
  const { id, weeks = 0, start, target, thisWeek, lapsedDays = 0, timeZoneId = clubTimeZone } = member;
  // Without both weights there is no journey, and the empty profile's lists remain.
  if (!start || !target) return {};
  const evening = weekStart({ weighInDay, timeZoneId }, now) + 18.5 * 3_600_000;
  // With 10 weeks and this week's weigh-in done, the start lies 9 weeks back, as the current week
  // is the tenth. Ten lapsed days round up to 2 further weeks.
  const weeksAgo = weeks - (thisWeek ? 1 : 0) + Math.ceil(lapsedDays / 7);
  // At 0 weeks ago this evening may still be ahead, so the start is capped at now.
  const started = Math.min(evening - weeksAgo * weekMs, now.getTime());
  const journey: Journey = {
    id: `${id}1`,
    startWeight: asWeighed(start, member.weightUnit),
    targetWeight: asWeighed(target, member.weightUnit),
    currentWeight: asWeighed(start, member.weightUnit),
    startDateUTC: new Date(started).toISOString(),
    startDetailsConfirmed: weeks > 0,
  };
  const { weighIns, awards, currentWeight } = weightStory(id, journey, weeks, member.weightUnit);
  // Nobody aims to lose weight in a pregnancy.
  if (member.profile?.isPregnant) for (const weighIn of weighIns) weighIn.commitment = null;
  const [latest] = weighIns;
  // A member who hasn't weighed in yet has just the journey, without milestones.
  if (!latest) return { currentJourney: journey };
  // This evening may not have come yet.
  if (new Date(latest.weighingDateUTC) > now) latest.weighingDateUTC = now.toISOString();
  // Weighed but not finished: what the member would still fill in is emptied. This has to come
  // before the return below, which derives `commitments` from the same record.
  if (thisWeek === 'weighed')
    Object.assign(latest, { emotion: null, commitment: null, goals: [], isFinished: false });

  // The id joins member and type, so a type can be given once per member: type 2 for member 7 is
  // '7-2'. Days count from the journey's start, which puts activity awards at days 50, 85, 120 and
  // so on.
  const milestone = (type: number, days: number) => ({
    id: `${id}-${type}`,
    type: { id: type },
    createdDateUTC: new Date(started + days * dayMs).toISOString(),
  });
  return {
    currentJourney: { ...journey, currentWeight },
    weighIns,
    awards: [
      milestone(1, 0),
      ...(weeks > 10 ? [milestone(2, 20), milestone(22, 30)] : []),
      ...(member.activityAwards ?? []).map((type, index) => milestone(type, 50 + 35 * index)),
      ...awards,
    ],
    commitments: latest.commitment ? [{ weight: latest.commitment }] : [],
    currentWeight,
  };
}

function profile(now: Date, member: Member): Profile {
  const weighInDay = weighInDayOf(now, member);
  // A user name still in the form 'member7' marks a profile that isn't built yet, so it gets no
  // events unless the member lists some.
  const isBuilt = member.userName !== `member${member.id}`;
  // Later spreads win: the journey's current weight replaces the start weight, and
  // `member.profile` overrides everything before it.
  return {
    ...emptyProfile(String(member.id), daysBefore(now, daysInClub(member))),
    biography: member.biography ?? '',
    // Those who have written about themselves have chosen one of the twelve covers, too.
    coverPhotoId: member.biography ? String((member.id % 12) + 1) : undefined,
    height: member.height ?? 0,
    currentWeight: member.start ?? 0,
    dateOfBirth: `${birthDay(member)}T00:00:00Z`,
    weighInDay,
    timeZoneId: member.timeZoneId ?? clubTimeZone,
    userEvents: (member.userEvents ?? (isBuilt ? settledIn : [])).map((userEventType) => ({ userEventType })),
    ...journeyOf(now, member, weighInDay),
    ...member.profile,
  };
}

export const seedProfiles = (now: Date) => ({
  profiles: byMember((member) => profile(now, member)),
  privacy: byMember(({ keepsPrivate }) => privacySettings(keepsPrivate)),
  /** The answers of members who are still building their profile. */
  incompleteProfiles: byMember(
    ({ id, unfinishedAnswers }): Record<string, unknown> | undefined =>
      unfinishedAnswers && { ...unfinishedAnswers, id: String(id) },
  ),
});
