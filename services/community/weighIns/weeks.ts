import type { WeighInHistoryRow } from '@/auth/profile/records';
import { dayMs, momentOf, wallClock, weekMs } from '../../time';
import { nextPossibleAward } from '../awards/weightAwards';
import type { Profile } from '../profiles/records';
import { round } from './records';

type Calendar = Pick<Profile, 'weighInDay' | 'timeZoneId'>;

/** The date on which the moment's week begins; dates are whole days apart, whatever the clocks do. */
function firstDay({ weighInDay, timeZoneId }: Calendar, moment: Date | string) {
  const date = wallClock(new Date(moment), timeZoneId);
  return date.setUTCHours(0, 0, 0, 0) - ((date.getUTCDay() - weighInDay + 7) % 7) * dayMs;
}

/** A week begins with the weigh-in day where the member lives. */
export const weekStart = (calendar: Calendar, moment: Date | string, weeksOn = 0) =>
  momentOf(firstDay(calendar, moment) + weeksOn * weekMs, calendar.timeZoneId);

/** The journey's first week is 1; 0 without a journey. */
export const weekNumber = (profile: Profile, moment: Date | string) =>
  profile.currentJourney
    ? (firstDay(profile, moment) - firstDay(profile, profile.currentJourney.startDateUTC)) / weekMs + 1
    : 0;

/** The weigh-in of the week in which the moment lies, unless that week was missed. */
export function weighInOfWeek(profile: Profile, moment: Date | string) {
  const [from, until] = [weekStart(profile, moment), weekStart(profile, moment, 1)];
  return profile.weighIns.find(({ weight, weighingDateUTC }) => {
    const time = Date.parse(weighingDateUTC);
    return weight !== null && time >= from && time < until;
  });
}

/** Where the member stands in the current weigh-in week. */
export function weighInSituation(profile: Profile, now: Date, weightUnit?: number) {
  const journey = profile.currentJourney;
  if (!journey) return undefined;
  const isFinished = weighInOfWeek(profile, now)?.isFinished ?? null;
  const nextDay = new Date(weekStart(profile, now, isFinished ? 1 : 0)).toISOString();
  const lost = journey.startWeight - journey.currentWeight;
  const toLose = journey.targetWeight ? journey.startWeight - journey.targetWeight : 0;
  return {
    isWeighInAllowed: !isFinished,
    isCurrentWeighInFinished: isFinished,
    nextPossibleWeighInDate: nextDay,
    dateOfNextWeighInDay: nextDay,
    currentWeightLoss: round(lost),
    // Of the way to the target: it is what fills the progress bar.
    percentageWeightLoss: toLose > 0 ? Math.round((lost / toLose) * 1000) / 10 : 0,
    nextPossibleAward: nextPossibleAward(profile.awards, weightUnit),
  };
}

export const weighInId = ({ currentJourney }: Profile, week: number) =>
  `${currentJourney?.id}${String(week).padStart(3, '0')}`;

/** A row for each of the journey's weeks that touches the span, oldest first. */
export function historyOf(profile: Profile, from: number, until: number): WeighInHistoryRow[] {
  if (!profile.currentJourney) return [];
  const first = new Date(Math.max(from, Date.parse(profile.currentJourney.startDateUTC)));
  const length = weekNumber(profile, new Date(until)) - weekNumber(profile, first) + 1;
  return Array.from({ length }, (_, index) => {
    const start = new Date(weekStart(profile, first, index));
    const week = weekNumber(profile, start);
    const weighIn = weighInOfWeek(profile, start);
    return {
      id: weighIn?.id ?? weighInId(profile, week),
      weekNumber: week,
      weight: weighIn?.weight ?? null,
      weighingDateUTC: weighIn?.weighingDateUTC ?? null,
      startOfUserWeekUtc: start.toISOString(),
      endOfUserWeekUtc: new Date(weekStart(profile, start, 1)).toISOString(),
    };
  });
}
