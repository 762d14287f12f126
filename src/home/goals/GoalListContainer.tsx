import { deleteGoal, getGoals, updateGoalAchieved } from '@/common/goals/goalActions';
import { ownGoalsSelector } from '@/common/goals/goalSelectors';
import { useAppSelector } from '@/store/hooks';
import { useLoad } from '@/ui/loading/useLoad';
import { GoalList } from './GoalList';

export const GoalListContainer = () => {
  const items = useAppSelector(ownGoalsSelector);
  const load = useLoad(() => getGoals(), []);
  return <GoalList items={items} load={load} toggleToDo={updateGoalAchieved} removeToDo={deleteGoal} />;
};
