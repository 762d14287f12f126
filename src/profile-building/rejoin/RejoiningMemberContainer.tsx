import { useRef, useState } from 'react';
import { createRestarter } from '@/auth/account/accountApiActions';
import { heightUnitSelector, userAccountSelector, weightUnitSelector } from '@/auth/account/accountSelectors';
import { subscriptionSelector } from '@/auth/account/subscription';
import { userProfileSelector } from '@/auth/profile/profileSelectors';
import { useMinute } from '@/platform/clock';
import { reportAs } from '@/platform/reporting/reportAs';
import { genderConstants } from '@/registration/controls/genderConstants';
import { useAppSelector } from '@/store/hooks';
import { useWrite } from '@/ui/loading/useWrite';
import { startAfresh } from '../startAfresh';
import { RejoiningMember } from './RejoiningMember';
import { rejoin } from './rejoin';
import { contactDetailsOf, hasLapsedLessThan4Weeks, type RejoinValues } from './values';

export const RejoiningMemberContainer = () => {
  const account = useAppSelector(userAccountSelector);
  const profile = useAppSelector(userProfileSelector);
  const weightUnit = useAppSelector(weightUnitSelector);
  const heightUnit = useAppSelector(heightUnitSelector);
  const { expirationDateUTC } = useAppSelector(subscriptionSelector);
  // Kept, as the ending makes the membership valid again. Without a profile there is no journey to pick up.
  const [lapsedAt] = useState(expirationDateUTC);
  const isShortLapse = hasLapsedLessThan4Weeks(lapsedAt, useMinute());
  const memberLapsedLessThan4Weeks = isShortLapse && Boolean(account && profile);

  const [restartOnce] = useState(() => createRestarter());
  const isCancelled = useRef(false);
  const ending = useWrite(
    (values: RejoinValues) => {
      isCancelled.current = false;
      return rejoin(values, memberLapsedLessThan4Weeks, restartOnce, () => isCancelled.current);
    },
    {
      failure: 'shownByScreen',
      onDone: () => void startAfresh().catch(reportAs('Error leaving the rejoin member flow')),
    },
  );

  return (
    <RejoiningMember
      isFemale={account?.gender === genderConstants.FEMALE}
      memberLapsedLessThan4Weeks={memberLapsedLessThan4Weeks}
      contactDetails={contactDetailsOf(account)}
      memberDetails={{
        startDateUTC: profile?.currentJourney?.startDateUTC,
        targetWeight: profile?.currentJourney?.targetWeight,
        weightUnit,
        heightUnit,
        height: profile?.height,
        numberOfWeighIns: profile?.weighIns?.length ?? 0,
      }}
      ending={ending}
      onCancel={() => {
        isCancelled.current = true;
      }}
    />
  );
};
