import { useEffect } from 'react';
import { accountStandingSelector } from '@/auth/account/accountStateProvider';
import { logoutUser } from '@/auth/session/sessionActions';
import { today } from '@/common/diary/dates';
import { updateActiveDate } from '@/common/diary/plannerActions';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useWrite } from '@/ui/loading/useWrite';
import { More } from './More';

export const MoreContainer = () => {
  const dispatch = useAppDispatch();
  const { goToSingleScreen } = useLocaleAndNavigation();
  const { isOnlineMember } = useAppSelector(accountStandingSelector);
  const connectedWearable = useAppSelector(({ wearables }) => wearables.connectedDevice?.deviceName);

  // What is planned from the pages behind this tab belongs to today, whichever day the planner showed last.
  useEffect(() => {
    dispatch((_, getState) => {
      if (getState().planner.activePlannedDay !== today()) dispatch(updateActiveDate(today()));
    });
  }, [dispatch]);

  // Signing out takes this screen away, so the move belongs to the write.
  const logOut = useWrite(() => async () => {
    await dispatch(logoutUser());
    await goToSingleScreen(screenIds.SPLASHSCREEN);
  });

  return (
    <More
      isOnlineMember={isOnlineMember}
      connectedWearable={connectedWearable}
      isLoading={logOut.isPending}
      logOut={logOut.run}
    />
  );
};
