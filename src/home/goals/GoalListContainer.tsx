import { deleteGoal, getGoals, updateGoalAchieved } from '@/common/goals/goalActions';
import { areGoalsOutdatedSelector, ownGoalsSelector } from '@/common/goals/goalSelectors';
import { useAppearance } from '@/navigation/appearance';
import { useAppSelector } from '@/store/hooks';
import { useLoad } from '@/ui/loading/useLoad';
import { GoalList } from './GoalList';

export const GoalListContainer = () => {
  const items = useAppSelector(ownGoalsSelector);
  const areOutdated = useAppSelector(areGoalsOutdatedSelector);
  const load = useLoad(() => getGoals(), []);
  useAppearance(() => areOutdated && load.refresh());
  return <GoalList items={items} load={load} toggleToDo={updateGoalAchieved} removeToDo={deleteGoal} />;
};
