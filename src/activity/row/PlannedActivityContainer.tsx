import { type PlannedActivity as Activity, ActivitySource, PlannerAreaTypes } from '@/common/diary/records';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useToday } from '@/platform/clock';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useLoad } from '@/ui/loading/useLoad';
import { useWrite } from '@/ui/loading/useWrite';
import { isPastOrCurrentDate } from '../calendarDateUtils';
import { selectAllAwards } from '../goals/activitySelectors';
import { awardStarColorSelector } from '../goals/awardSelectors';
import { isAchieved } from '../goals/records';
import { PlannedActivity } from './PlannedActivity';
import { checkIfSettled, removeActivity, toggleActivity } from './rowActions';

export const PlannedActivityContainer = ({ item }: { item: Activity }) => {
  const { goToPage } = useLocaleAndNavigation();
  const dispatch = useAppDispatch();
  const { activityGoalId, plannedDate: day } = item;

  useLoad(() => checkIfSettled(item), [activityGoalId], { when: activityGoalId !== undefined });
  const hasWonAward = useAppSelector((state) => {
    const goal = selectAllAwards(state)?.[activityGoalId ?? ''];
    return goal ? isAchieved(goal) : false;
  });
  const today = useToday();
  const isCompletionDisabled = hasWonAward || !isPastOrCurrentDate(day, today);

  const toggle = useWrite(() => toggleActivity(item));
  const open = useWrite(() => checkIfSettled(item), {
    onDone: ({ isSettled }) => {
      if (isSettled) return;
      const passProps = { itemToDisplay: item, plannerAreaType: PlannerAreaTypes.SUMMARY };
      if (item.activitySource === ActivitySource.VIDEO)
        goToPage(screenIds.ACTIVITY_VIDEO_DETAIL, { passProps });
      else goToPage(screenIds.ACTIVITY_DETAIL, { passProps });
    },
  });

  return (
    <PlannedActivity
      item={item}
      awardColor={useAppSelector((state) => awardStarColorSelector(state, { item }))}
      isDisabled={isCompletionDisabled}
      updatingToggle={toggle.isPending}
      onToggleComplete={() => toggle.run()}
      onPress={() => open.run()}
      buttonAction={() => dispatch(removeActivity(item, day))}
    />
  );
};
