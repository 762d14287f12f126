import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { readProfileProgress } from '@/auth/account/accountActions';
import { hasCompletedProfileSelector } from '@/auth/account/accountSelectors';
import { accountStandingSelector } from '@/auth/account/accountStateProvider';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { dismissAllModals } from '@/navigation/moves';
import { reportAs } from '@/platform/reporting/reportAs';
import { useAppSelector } from '@/store/hooks';
import { useLoad } from '@/ui/loading/useLoad';
import { useTimelyLoad } from '@/ui/loading/useTimelyLoad';
import { useWrite } from '@/ui/loading/useWrite';
import { getStepProgress } from '../build/stepLists';
import { type BuildProfileValues, PROGRESS_ZERO_STATE } from '../build/values';
import { renewLogin } from '../renewLogin';
import { startAfresh } from '../startAfresh';
import { AccountStatusCheck } from './AccountStatusCheck';

const enterApp = async () => {
  await renewLogin();
  await startAfresh();
};

/** What the opener says of the member; the account knows better. */
type Props = { isGroupMember?: boolean; isOnlineMember?: boolean; shouldCheckAccountStatus?: boolean };

/** Holds a member without a profile: opens the wizard over itself, and starts the app anew once that is done. */
export const AccountStatusCheckContainer = (_: Props) => {
  const { showModal } = useLocaleAndNavigation();
  const { isGroupMember } = useAppSelector(accountStandingSelector);
  const isProfileCompleted = useAppSelector(hasCompletedProfileSelector);
  // Begun without the saved answers, the wizard would save empty ones over them.
  const load = useTimelyLoad(useLoad(readProfileProgress, [], { reportAs: 'Error with getProfile' }));
  // Opened again, the wizard would otherwise save older answers over these.
  const [answeredSince, setAnsweredSince] = useState<BuildProfileValues>();
  const profileProgressData = answeredSince ?? { ...PROGRESS_ZERO_STATE, ...load.data?.data };

  const navigateToProfilePage = () =>
    showModal(screenIds.BUILD_PROFILE_ONLINE, {
      passProps: { profileProgressData, isGroupMember, onProgress: setAnsweredSince },
    });

  const resume = useEffectEvent(() => {
    if (getStepProgress(profileProgressData, isGroupMember) !== null) navigateToProfilePage();
  });
  const hasSavedAnswers = Boolean(load.data);
  useEffect(() => {
    if (hasSavedAnswers) resume();
  }, [hasSavedAnswers]);

  const enter = useWrite(enterApp, {
    failure: 'shownByScreen',
    reportAs: 'Unable to refresh token after build profile',
    // The wizard has nothing more to offer; the retry lies beneath it.
    onFailed: () => void dismissAllModals().catch(reportAs('Error dismissing modals')),
  });
  const wasCompleted = useRef(isProfileCompleted);
  useEffect(() => {
    if (isProfileCompleted && !wasCompleted.current) enter.run();
    wasCompleted.current = isProfileCompleted;
  }, [isProfileCompleted, enter.run]);

  const isUnread = load.status === 'failed' || load.status === 'offline';
  const retryLoad = isUnread ? load.retry : undefined;
  return (
    <AccountStatusCheck
      isOffline={load.status === 'offline'}
      isBusy={load.status === 'loading' || enter.status !== 'idle'}
      navigateToProfilePage={navigateToProfilePage}
      onRetry={enter.status === 'failed' ? () => enter.run() : retryLoad}
    />
  );
};
