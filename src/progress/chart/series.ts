import { createSelector } from 'reselect';
import { userIdSelector } from '@/auth/account/accountSelectors';
import { getCurrentJourneySelector, userProfileSelector } from '@/auth/profile/profileSelectors';
import type { Journey, MemberProfile, WeighInHistoryRow } from '@/auth/profile/records';
import { instantOf } from '@/platform/dates';
import { userWeighInHistoryCollectionId } from '@/store/collections/collectionIds';
import { makeCollectionSelector } from '@/store/collections/collectionSelector';
import { entityTypes } from '@/store/entities/entityTypes';
import type { RootState } from '@/store/types';
import { DAY_MS, DEFAULT_OBJECT, HOUR_MS, later, mondayOf, PointTypes, type Slot, WEEK_MS } from './slots';

const SUNDAY = 7;

/** How many weigh-in weeks of the journey have begun. */
export const totalWeighInWeeks = (profile: MemberProfile | null, now = Date.now()): number => {
  if (!profile?.currentJourney) return 1;
  const wholeWeeks = Math.floor((now - mondayOf(instantOf(profile.currentJourney.startDateUTC))) / WEEK_MS);
  const hasDayCome = (new Date(now).getUTCDay() || SUNDAY) >= (profile.weighInDay || SUNDAY);
  return Math.max(wholeWeeks + Number(hasDayCome), 1);
};

/** A week in which the clocks go forward is whole, though an hour short. */
const wholeWeeksOf = (span: number) => Math.trunc((span + Math.sign(span) * HOUR_MS) / WEEK_MS);

/** Summer time dates a weigh-in an hour before its own week. */
const weighingDateOf = ({ weighingDateUTC: date, startOfUserWeekUtc }: WeighInHistoryRow) =>
  date && instantOf(startOfUserWeekUtc) - instantOf(date) === HOUR_MS ? later(date, DAY_MS) : date;

/** For a history without week numbers: weeks counted from the journey's start, each with the row that falls in it. */
const countedWeeks = (rows: WeighInHistoryRow[], journey: Journey, count: number): Slot[] =>
  Array.from({ length: count }, (_, week) => {
    const startOfUserWeekUtc = later(journey.startDateUTC, week * WEEK_MS);
    const row = rows.find(
      ({ weighingDateUTC }) =>
        Math.floor((instantOf(weighingDateUTC) - instantOf(startOfUserWeekUtc)) / WEEK_MS) === 0,
    );
    return {
      ...DEFAULT_OBJECT,
      ...(row && { id: row.id, weight: row.weight }),
      type: PointTypes.NORMAL,
      ...(week === 0 && { type: PointTypes.START, weight: journey.startWeight, weekNumber: 0 }),
      startOfUserWeekUtc,
      endOfUserWeekUtc: later(startOfUserWeekUtc, WEEK_MS),
      weighingDateUTC: row?.weighingDateUTC ?? startOfUserWeekUtc,
    };
  });

/** The history's rows, numbered and marked; null while there is none. */
export const seriesOf = (
  rows: WeighInHistoryRow[],
  profile: MemberProfile | null,
  begunWeeks: number,
): Slot[] | null => {
  if (rows.length === 0) return null;
  const journey = profile?.currentJourney;
  const anchor = rows.find(({ weekNumber }) => weekNumber !== null);
  if (!anchor) return journey ? countedWeeks(rows, journey, begunWeeks) : null;

  return rows.map((row) => {
    const weeksApart = wholeWeeksOf(instantOf(anchor.startOfUserWeekUtc) - instantOf(row.startOfUserWeekUtc));
    const weekNumber = Number(anchor.weekNumber) - weeksApart;
    const isBelowTarget = row.weight && row.weight < (journey?.targetWeight ?? 0);
    return {
      ...row,
      weekNumber,
      weighingDateUTC: weighingDateOf(row),
      isCurrentWeek: weekNumber === profile?.weighInWeek,
      type: isBelowTarget ? PointTypes.TARGET : PointTypes.NORMAL,
      ...(weekNumber === 0 &&
        !row.weight && { type: PointTypes.START, weight: journey?.startWeight ?? null }),
    };
  });
};

const selectHistory = makeCollectionSelector(entityTypes.USER_WEIGH_IN_HISTORY);
const ownHistory = (state: RootState) =>
  selectHistory(state, { collectionId: userWeighInHistoryCollectionId({ userId: userIdSelector(state) }) })
    .entities;
const ownProfile = (state: RootState) => userProfileSelector(state);

export const begunWeeksSelector = (state: RootState) => totalWeighInWeeks(ownProfile(state));

export const progressWeighInsSelector = createSelector(
  [ownHistory, ownProfile, begunWeeksSelector],
  (rows, profile, begunWeeks) =>
    seriesOf(
      rows.filter((row) => row !== null),
      profile,
      begunWeeks,
    ),
);

export const getStartTargetWeight = createSelector(
  [(state: RootState) => getCurrentJourneySelector(state)],
  (journey) => ({
    initialWeight: journey?.startWeight,
    targetWeight: journey?.targetWeight,
  }),
);
