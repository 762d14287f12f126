import { useRef } from 'react';
import { getAccount, updateProfileProgress } from '@/auth/account/accountActions';
import { hasCompletedProfileSelector } from '@/auth/account/accountSelectors';
import { buildProfileMobile } from '@/auth/profile/mobileProfileActions';
import { userProfileSelector } from '@/auth/profile/profileSelectors';
import { doneOrOverdue, PATIENCE } from '@/platform/patience';
import { withTimeLimit } from '@/platform/withTimeLimit';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useHasMemberGone } from '@/store/member';
import type { AppThunk } from '@/store/types';
import { useWrite } from '@/ui/loading/useWrite';
import { BuildProfile } from './BuildProfile';
import { type BuildProfileValues, givenWeight } from './values';

type Props = {
  profileProgressData: BuildProfileValues;
  isGroupMember: boolean;
  /** Told what each step saves. */
  onProgress?: (values: BuildProfileValues) => void;
};

/** In ms. */
const LONGEST_SAVE = 5_000;

const finishProfile =
  (values: BuildProfileValues, isGroupMember: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    try {
      await withTimeLimit(PATIENCE, () => dispatch(buildProfileMobile(values, isGroupMember)));
    } catch (error) {
      // Only its answer may be missing, or that of an earlier try: the account tells.
      await doneOrOverdue(dispatch(getAccount(true)));
      if (!hasCompletedProfileSelector(getState())) throw error;
    }
  };

export const BuildProfileContainer = ({ profileProgressData, isGroupMember, onProgress }: Props) => {
  const dispatch = useAppDispatch();
  const hasMemberGone = useHasMemberGone();
  const height = useAppSelector((state) => userProfileSelector(state)?.height);
  const isComplete = useAppSelector(hasCompletedProfileSelector);

  // One save after the other and the profile last, so that older answers never overwrite newer ones. Each holds
  // all answers, so of those that wait only the last is sent, and an unanswered one is given up for it.
  const saves = useRef<Promise<unknown>>(Promise.resolve());
  const lastSaved = useRef<BuildProfileValues>(undefined);
  const save = (values: BuildProfileValues) => {
    onProgress?.(values);
    lastSaved.current = values;
    saves.current = saves.current.then(() => {
      if (hasMemberGone() || lastSaved.current !== values) return;
      const saving = withTimeLimit(LONGEST_SAVE, (signal) => dispatch(updateProfileProgress(values, signal)));
      return saving.catch(() => undefined);
    });
  };

  const send = useWrite(
    async (values: BuildProfileValues) => {
      await saves.current;
      if (hasMemberGone()) return;
      const weights = {
        startWeight: givenWeight(values.startWeight),
        targetWeight: givenWeight(values.targetWeight),
      };
      await dispatch(finishProfile({ ...values, ...weights }, isGroupMember));
    },
    { failure: 'shownByScreen', reportAs: 'Submitting build profile failed' },
  );

  return (
    <BuildProfile
      profileProgressData={profileProgressData}
      isGroupMember={isGroupMember}
      height={height}
      updateProfileProgress={save}
      finish={{
        run: send.run,
        isRunning: send.isPending || isComplete,
        mustWait: send.mustWait || isComplete,
        hasFailed: send.status === 'failed',
      }}
    />
  );
};
