import type { WeighInHistoryRow } from '@/auth/profile/records';
import { dayMs, weekMs } from '../../time';
import { nextPossibleAward } from '../awards/weightAwards';
import type { Profile } from '../profiles/records';
import { round } from './records';

/** A member's week begins on the morning of their weigh-in day. */
export function weekStart({ weighInDay }: Pick<Profile, 'weighInDay'>, moment: Date | string) {
  const date = new Date(moment);
  return date.setUTCHours(0, 0, 0, 0) - ((date.getUTCDay() - weighInDay + 7) % 7) * dayMs;
}

/** The journey's first week is 1; 0 without a journey. */
export const weekNumber = (profile: Profile, moment: Date | string) =>
  profile.currentJourney
    ? (weekStart(profile, moment) - weekStart(profile, profile.currentJourney.startDateUTC)) / weekMs + 1
    : 0;

/** The weigh-in of the week in which the moment lies, unless that week was missed. */
export const weighInOfWeek = (profile: Profile, moment: Date | string) =>
  profile.weighIns.find(
    ({ weight, weighingDateUTC }) =>
      weight !== null && weekStart(profile, weighingDateUTC) === weekStart(profile, moment),
  );

/** Where the member stands in the current weigh-in week. */
export function weighInSituation(profile: Profile, now: Date) {
  const journey = profile.currentJourney;
  if (!journey) return undefined;
  const isFinished = weighInOfWeek(profile, now)?.isFinished ?? null;
  const nextDay = new Date(weekStart(profile, now) + (isFinished ? weekMs : 0)).toISOString();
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
    nextPossibleAward: nextPossibleAward(profile.awards),
  };
}

export const weighInId = ({ currentJourney }: Profile, week: number) =>
  `${currentJourney?.id}${String(week).padStart(3, '0')}`;

/** A row for each of the journey's weeks that touches the span, oldest first. */
export function historyOf(profile: Profile, from: number, until: number): WeighInHistoryRow[] {
  if (!profile.currentJourney) return [];
  const first = weekStart(profile, new Date(Math.max(from, Date.parse(profile.currentJourney.startDateUTC))));
  return Array.from({ length: Math.floor((until - first) / weekMs) + 1 }, (_, index) => {
    const start = new Date(first + index * weekMs);
    const week = weekNumber(profile, start);
    const weighIn = weighInOfWeek(profile, start);
    return {
      id: weighIn?.id ?? weighInId(profile, week),
      weekNumber: week,
      weight: weighIn?.weight ?? null,
      weighingDateUTC: weighIn?.weighingDateUTC ?? null,
      startOfUserWeekUtc: start.toISOString(),
      endOfUserWeekUtc: new Date(start.getTime() + weekMs).toISOString(),
    };
  });
}
