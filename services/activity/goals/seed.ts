import { idOf } from '../../club/members';
import { daysBefore } from '../../time';
import type { Habit } from '../activities/seed';
import { type ActivityGoal, goalStatuses, goalTypes, newGoal } from './records';

const { bronze, silver, gold } = goalTypes;
const { committed, achieved, forfeited } = goalStatuses;

/** A bronze award that the online member began some months ago and gave up. */
export const abandonedBronze = { id: '7001', profileId: '10002', daysAgo: 120 };

type Attempt = { userName: string; daysAgo: number } & Pick<ActivityGoal, 'activityGoalType' | 'status'> & {
    /** A digit for each of its days: tens of minutes. Today's and later ones are only planned. */
    days?: string;
  };

const won = (userName: string, ...types: ActivityGoal['activityGoalType'][]) =>
  types.map(
    (activityGoalType, index): Attempt => ({
      userName,
      activityGoalType,
      status: achieved,
      daysAgo: 150 - 35 * index,
    }),
  );

const underWay = (userName: string, type: ActivityGoal['activityGoalType'], daysAgo: number, days: string) =>
  ({ userName, activityGoalType: type, status: committed, daysAgo, days }) satisfies Attempt;

const oneDayShort = '3430340 3303434 4330330 34333';

const attempts: Attempt[] = [
  { userName: 'OwenInTheKitchen', activityGoalType: bronze, status: forfeited, ...abandonedBronze },
  ...won('TaraOnTrack', bronze),
  underWay('TaraOnTrack', silver, 18, '3020401 0330300 3143203 03'),
  underWay('BenCatchesUp', bronze, 9, '2001000 01'),
  underWay('EveTriesAgain', bronze, 31, '2020200 0200200 01'),
  ...won('GitaGoesForGold', bronze, silver),
  underWay('GitaGoesForGold', gold, 25, oneDayShort),
  ...won('PaulKeepsGoing', bronze, silver, gold),
  underWay('PaulKeepsGoing', gold, 25, oneDayShort),
];

const goalIdOf = (index: number) => String(Number(abandonedBronze.id) + index);

const sports = ['Brisk walking', 'Swimming', 'Pilates', 'Cycling', 'Resistance bands'];

/** Newest first. */
const habitsOf = (days: string, firstDayAgo: number, goalId?: string) =>
  [...days.replaceAll(' ', '')]
    .flatMap((tens, day): Habit[] => {
      const daysAgo = firstDayAgo - day;
      const sport = sports[day % sports.length] ?? '';
      return tens === '0' ? [] : [[daysAgo, sport, `PT${tens}0M`, daysAgo > 0 ? 1 : 0, goalId]];
    })
    .reverse();

/** The activities of those who are there to show the awards, by member. */
export const awardHabits: Record<string, Habit[]> = {
  // Were bronze started 23 days ago, today's quarter of an hour would win it.
  [idOf('RosaIsReady')]: habitsOf('2020200 2002020 0202002 22', 23),
  ...Object.fromEntries(
    attempts.flatMap(({ userName, daysAgo, days }, index) =>
      days ? [[idOf(userName), habitsOf(days, daysAgo, goalIdOf(index))]] : [],
    ),
  ),
};

export function seedActivityGoals(now: Date) {
  const activityGoals = attempts.map(({ userName, activityGoalType, status, daysAgo }, index) => {
    const createdDateUTC = daysBefore(now, daysAgo, 9, 0);
    const fields = { id: goalIdOf(index), profileId: idOf(userName), activityGoalType, createdDateUTC };
    return { ...newGoal({ ...fields, startDate: createdDateUTC.slice(0, 10) }), status };
  });
  return { activityGoals };
}
