import { dayActivitySelector } from '@/common/diary/daySelectors';
import { useAppSelector } from '@/store/hooks';
import { PlannedActivityContainer } from './PlannedActivityContainer';

/** The rows of the day that the planner shows. */
export const DayActivities = () =>
  useAppSelector(dayActivitySelector).map((item) => <PlannedActivityContainer key={item.id} item={item} />);
