import type { PlannedActivity } from '@/common/diary/records';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import {
  calculateWeekActivities,
  groupActivitiesByDate,
  sortActivitiesByDate,
} from '../goals/activitiesByDate';
import { dailyActivityMaximum, processAllWeeksChartData, type WeeklyTotal } from '../goals/awardProgress';
import { getActiveWeekStartDate, getWeekEndDate } from '../goals/awardWeeks';
import type { ActivityGoal } from '../goals/records';
import { MovessaActivityList } from './MovessaActivityList';
import { MovessaCharts } from './MovessaCharts';
import { MovessaInformation } from './MovessaInformation';
import { MovessaProgressBar } from './MovessaProgressBar';
import { MovessaSummaryInfo } from './MovessaSummaryInfo';

type AwardWeekProps = {
  goal: ActivityGoal;
  awardActivities: PlannedActivity[];
  weeklyTotals: WeeklyTotal[];
  currentWeek: number;
  activeWeek: number;
  changeWeek: (goNext: boolean) => void;
  onInfoPressed: () => void;
};

/** The week on show: its place in the award, its chart, what it lacks, and its activities. */
export const AwardWeek = (props: AwardWeekProps) => {
  const { goal, awardActivities, weeklyTotals, currentWeek, activeWeek } = props;
  const { getMessage } = useLocaleAndNavigation();
  const awardType = goal.activityGoalType;
  const {
    minimumSessionTime = 0,
    weeklyActivityTarget = 0,
    minimumDaysPerWeek = 0,
  } = goal.goalDetails.measures;
  const weekStart = getActiveWeekStartDate(activeWeek, goal.startDate);
  const weekActivities = calculateWeekActivities(awardActivities, weekStart, getWeekEndDate(weekStart));

  return (
    <MovessaActivityList
      currentWeekStartDate={weekStart}
      currentWeekActivities={sortActivitiesByDate(groupActivitiesByDate(weekActivities))}
      minimumSessionTime={minimumSessionTime}
      header={
        <>
          <MovessaProgressBar weeklyTotals={weeklyTotals} currentWeek={currentWeek} awardType={awardType} />
          <MovessaCharts
            allWeeksChartData={processAllWeeksChartData(awardActivities, goal)}
            activeWeek={activeWeek}
            activeWeekStart={weekStart}
            changeWeek={props.changeWeek}
            awardType={awardType}
            dailyMaximum={dailyActivityMaximum(goal)}
          />
          <MovessaSummaryInfo
            hasNoActivities={weekActivities.length === 0}
            totalsForWeek={weeklyTotals[activeWeek - 1]}
            activeWeek={activeWeek}
            isCurrentWeek={activeWeek === currentWeek}
            awardType={awardType}
            onInfoPressed={props.onInfoPressed}
          />
          <MovessaInformation
            text={getMessage('movessaInformation.weekInformation', {
              TARGET: weeklyActivityTarget,
              DAYS: minimumDaysPerWeek,
            })}
          />
        </>
      }
    />
  );
};
