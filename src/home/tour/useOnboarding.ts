import { useState } from 'react';
import { userEventTypes } from '@/auth/account/memberTables';
import { getUserEvents, submitEvent } from '@/auth/profile/profileActions';
import { useAppDispatch } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { useLoad } from '@/ui/loading/useLoad';

const { ONBOARDER_COMPLETED, ONBOARDER_DISMISSED } = userEventTypes;

const checkOnboardingCompleted = () => getUserEvents(ONBOARDER_COMPLETED);
const checkOnboardingDismissed = () => getUserEvents(ONBOARDER_DISMISSED);

const checkOnboarding = (): AppThunk<Promise<{ isDue: boolean }>> => async (dispatch) => {
  const answers = await Promise.all([
    dispatch(checkOnboardingCompleted()),
    dispatch(checkOnboardingDismissed()),
  ]);
  return { isDue: answers.every(({ data }) => data.length === 0) };
};

/** The tour is offered until the member has finished or dismissed it, on whichever phone. */
export const useOnboarding = () => {
  const dispatch = useAppDispatch();
  const check = useLoad(checkOnboarding, [], { reportAs: 'Error checking the quick tour @Home' });
  const [showQuickTour, setShowQuickTour] = useState(false);
  const [isSettled, setIsSettled] = useState(false);

  return {
    showQuickTour,
    showOnboardingBanner: !!check.data?.isDue && !isSettled && !showQuickTour,
    startTour: () => setShowQuickTour(true),
    stopTour: () => setShowQuickTour(false),
    setOnboardingDismissed: () => {
      setIsSettled(true);
      void dispatch(submitEvent(ONBOARDER_DISMISSED));
    },
    complete: () => {
      setIsSettled(true);
      // Only the club knows whether it took the event.
      void dispatch(submitEvent(ONBOARDER_COMPLETED))
        .then(() => dispatch(checkOnboarding()))
        .then(
          ({ isDue }) => setIsSettled(!isDue),
          () => undefined,
        );
    },
  };
};
