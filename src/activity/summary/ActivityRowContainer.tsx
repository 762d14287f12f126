import type { PlannedActivity } from '@/common/diary/records';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { useWrite } from '@/ui/loading/useWrite';
import { updateActivity } from '../activities/appActivityActions';
import { flagEarnedAward } from '../activities/flagEarnedAward';
import type { GoalCheck } from '../activities/records';
import { awardStarColorSelector } from '../goals/awardSelectors';
import { Activity } from './Activity';

/** A win is told only once, so it is flagged even if the member has left meanwhile. */
const setStatus =
  (item: PlannedActivity, status: number): AppThunk<Promise<GoalCheck | undefined>> =>
  async (dispatch) => {
    const result = await dispatch(updateActivity(item.id, item.duration, status, item.activityTypeTitle));
    if (result) dispatch(flagEarnedAward(result, false));
    return result;
  };

export const ActivityRowContainer = ({ item }: { item: PlannedActivity }) => {
  const { popTo } = useLocaleAndNavigation();
  const toggle = useWrite((status: number) => setStatus(item, status), {
    failsIf: (result) => !result,
    onDone: (result) => result?.completed && popTo(screenIds.PLANNER),
  });
  return (
    <Activity
      item={item}
      awardColor={useAppSelector((state) => awardStarColorSelector(state, { item }))}
      isSaving={toggle.isPending}
      onToggleComplete={toggle.run}
    />
  );
};
