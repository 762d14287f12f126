import { checkIfStridonAwardAwarded } from '@/common/awards/awardActions';
import type { ScreenProps } from '@/navigation/localeAndNavigation';
import { screensBelow } from '@/navigation/screensBelow';
import { useAppDispatch } from '@/store/hooks';
import type { GoalCheck } from '../../activities/records';
import { ActivityVideoDetail, type ActivityVideoDetailProps } from './ActivityVideoDetail';
import { wayBack } from './wayBack';

export type ActivityVideoScreenProps = Omit<ActivityVideoDetailProps, 'handleNavigation'> & {
  pageToPopTo?: string;
  /** One step back is enough after an add that earns nothing. */
  navigateBack?: boolean;
};

export const ActivityVideoDetailContainer = ({
  itemToDisplay,
  plannerAreaType,
  pageToPopTo,
  navigateBack,
  componentId,
  goBack,
  popTo,
}: ActivityVideoScreenProps & ScreenProps) => {
  const dispatch = useAppDispatch();

  const handleNavigation = ({ completed }: GoalCheck, showStridon: boolean) => {
    const added = { hasEarnedAward: completed || showStridon, navigateBack, pageToPopTo };
    const target = wayBack(added, screensBelow(componentId));
    if (target) popTo(target);
    else goBack();
    if (!completed && !navigateBack) dispatch(checkIfStridonAwardAwarded());
  };

  return (
    <ActivityVideoDetail
      itemToDisplay={itemToDisplay}
      plannerAreaType={plannerAreaType}
      handleNavigation={handleNavigation}
    />
  );
};
