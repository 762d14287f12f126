import { userIdSelector } from '@/auth/account/accountSelectors';
import { accountStandingSelector } from '@/auth/account/accountStateProvider';
import { getJourneyStartWeightSelector, userProfileSelector } from '@/auth/profile/profileSelectors';
import { useAppSelector } from '@/store/hooks';
import { useLoad } from '@/ui/loading/useLoad';
import { useRestartJourney } from '../useRestartJourney';
import { Settings } from './Settings';
import { isTransferEnabled } from './transferActions';

export const SettingsContainer = () => {
  const userId = useAppSelector((state) => userIdSelector(state) ?? '');
  const { isOnlineMember } = useAppSelector(accountStandingSelector);
  const hasStartWeight = useAppSelector((state) => (getJourneyStartWeightSelector(state) ?? 0) > 0);
  const referredMember = useAppSelector((state) => Boolean(userProfileSelector(state)?.onExternalScheme));
  // An offer that can't be checked is simply not made.
  const transfer = useLoad(() => isTransferEnabled(isOnlineMember), [isOnlineMember], {
    failsIf: () => false,
  });
  const onRestart = useRestartJourney(isOnlineMember);
  return (
    <Settings
      {...{ userId, isOnlineMember, hasStartWeight, referredMember, onRestart }}
      transferEnabled={transfer.data === true}
    />
  );
};
