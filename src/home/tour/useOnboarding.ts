import { useState } from 'react';
import { userEventTypes } from '@/auth/account/memberTables';
import { getUserEvents, submitEvent } from '@/auth/profile/profileActions';
import { useAppDispatch } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { useLoad } from '@/ui/loading/useLoad';
import { useWrite } from '@/ui/loading/useWrite';
import type QuickTourScreen from './QuickTour';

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
  const [QuickTour, setQuickTour] = useState<typeof QuickTourScreen>();
  // Taken once in a membership, and heavy with drawings. A browser that can't fetch it asks anew at the next tap.
  const start = useWrite(() => import('./QuickTour'), {
    reportAs: 'Error fetching the quick tour @Home',
    onDone: (file) => setQuickTour(() => file.default),
  });
  const [isSettled, setIsSettled] = useState(false);

  return {
    /** While it runs. */
    QuickTour,
    showOnboardingBanner: !!check.data?.isDue && !isSettled && !QuickTour,
    startTour: start.run,
    stopTour: () => setQuickTour(undefined),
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
