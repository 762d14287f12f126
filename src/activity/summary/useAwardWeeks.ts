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
  mayWarn: boolean;
};

/** Which week is on show, and whether the member must be told that the award falls behind. */
export const useAwardWeeks = ({ goal, awardActivities, isLoaded, mayWarn }: Situation) => {
  const [chosenWeek, setChosenWeek] = useState<number>();
  const activeWeek = chosenWeek ?? 1;
  const weeklyTotals = processWeeklyTotals(awardActivities, goal);
  const currentWeek = getCurrentWeekNumber(dayjs(goal.startDate));

  const isCriteriaDue =
    isLoaded &&
    mayWarn &&
    isCommitted(goal) &&
    (weeklyTotals[currentWeek - 1]?.remainingTotal ?? 0) > 0 &&
    getWeekEndDate(getActiveWeekStartDate(activeWeek, goal.startDate)).isBefore(dayjs());

  if (isLoaded && chosenWeek === undefined) {
    const isOver = currentWeek > weeklyTotals.length;
    setChosenWeek(isCriteriaDue || isOver ? 1 : currentWeek);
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
