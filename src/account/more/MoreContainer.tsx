import { useEffect } from 'react';
import { accountStandingSelector } from '@/auth/account/accountStateProvider';
import { useLogOut } from '@/auth/session/useLogOut';
import { today } from '@/common/diary/dates';
import { updateActiveDate } from '@/common/diary/plannerActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { More } from './More';

export const MoreContainer = () => {
  const dispatch = useAppDispatch();
  const { isOnlineMember } = useAppSelector(accountStandingSelector);
  const connectedWearable = useAppSelector(({ wearables }) => wearables.connectedDevice?.deviceName);

  // What is planned from the pages behind this tab belongs to today, whichever day the planner showed last.
  useEffect(() => {
    dispatch((_, getState) => {
      if (getState().planner.activePlannedDay !== today()) dispatch(updateActiveDate(today()));
    });
  }, [dispatch]);

  const logOut = useLogOut();

  return (
    <More
      isOnlineMember={isOnlineMember}
      connectedWearable={connectedWearable}
      isLoading={logOut.isPending}
      logOut={logOut.run}
    />
  );
};
