import { useState } from 'react';
import type { PlannedActivity } from '@/common/diary/records';
import { dayjs } from '@/platform/dates';
import { processWeeklyTotals } from '../goals/awardProgress';
import {
  changeActiveWeek,
  getActiveWeekStartDate,
  getCurrentWeekNumber,
  getWeekEndDate,
} from '../goals/awardWeeks';
import { type ActivityGoal, isCommitted } from '../goals/records';

type Situation = {
  goal: ActivityGoal;
  awardActivities: PlannedActivity[];
  now: number;
  /** Until then every week seems empty, and nobody may be blamed for it. */
  isLoaded: boolean;
  isExpiredDue: boolean;
  mayWarn: boolean;
};

/** Which week is on show, and whether the member must be told that the award falls behind. */
export const useAwardWeeks = ({ goal, awardActivities, now, isLoaded, isExpiredDue, mayWarn }: Situation) => {
  const currentWeek = getCurrentWeekNumber(dayjs(goal.startDate), now);
  // A restart puts another award in its place, and a night another week: each begins with its own.
  const occasion = `${goal.id}/${currentWeek}`;
  const [chosen, setChosen] = useState<{ occasion: string; week: number }>();
  const setChosenWeek = (week: number) => setChosen({ occasion, week });
  const chosenWeek = chosen?.occasion === occasion ? chosen.week : undefined;
  const activeWeek = chosenWeek ?? 1;
  const weeklyTotals = processWeeklyTotals(awardActivities, goal);

  const isCriteriaDue =
    isLoaded &&
    mayWarn &&
    !isExpiredDue &&
    isCommitted(goal) &&
    (weeklyTotals[currentWeek - 1]?.remainingTotal ?? 0) > 0 &&
    getWeekEndDate(getActiveWeekStartDate(activeWeek, goal.startDate)).isBefore(now);

  if (isLoaded && chosenWeek === undefined) {
    const isOver = currentWeek > weeklyTotals.length;
    setChosenWeek(isExpiredDue || isCriteriaDue || isOver ? 1 : currentWeek);
  }

  return {
    weeklyTotals,
    currentWeek,
    activeWeek,
    isCriteriaDue,
    changeWeek: (goNext: boolean) => setChosenWeek(changeActiveWeek(goNext, activeWeek, weeklyTotals.length)),
    showFirstUnmetWeek: () =>
      setChosenWeek(
        Math.max(
          0,
          weeklyTotals.findIndex(({ remainingTotal }) => remainingTotal > 0),
        ) + 1,
      ),
  };
};
