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
  /** Until then every week seems empty, and nobody may be blamed for it. */
  isLoaded: boolean;
  isExpiredDue: boolean;
  mayWarn: boolean;
};

/** Which week is on show, and whether the member must be told that the award falls behind. */
export const useAwardWeeks = ({ goal, awardActivities, isLoaded, isExpiredDue, mayWarn }: Situation) => {
  // A restart puts another award in its place, which begins with its own week.
  const [chosen, setChosen] = useState<{ goalId: ActivityGoal['id']; week: number }>();
  const setChosenWeek = (week: number) => setChosen({ goalId: goal.id, week });
  const chosenWeek = chosen?.goalId === goal.id ? chosen.week : undefined;
  const activeWeek = chosenWeek ?? 1;
  const weeklyTotals = processWeeklyTotals(awardActivities, goal);
  const currentWeek = getCurrentWeekNumber(dayjs(goal.startDate));

  const isCriteriaDue =
    isLoaded &&
    mayWarn &&
    !isExpiredDue &&
    isCommitted(goal) &&
    (weeklyTotals[currentWeek - 1]?.remainingTotal ?? 0) > 0 &&
    getWeekEndDate(getActiveWeekStartDate(activeWeek, goal.startDate)).isBefore(dayjs());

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
