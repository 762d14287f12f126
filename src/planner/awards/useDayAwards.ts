import { useState } from 'react';
import { popUpIconEvent } from '@/activity/goals/activityAwardTrackingActions';
import { activeAwardSelector, areGoalsKnownSelector } from '@/activity/goals/activitySelectors';
import { GET_ACTIVITY_GOALS, getActivityGoals } from '@/activity/goals/plannerActivityAwardsActions';
import { DataLayerKeys } from '@/analytics/dataLayerConstants';
import { checkIfStridonAwardAwarded } from '@/common/awards/awardActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { makeIsLoadingSelector } from '@/store/slices/async';
import type { AppThunk } from '@/store/types';
import { useIsAwaited } from '@/ui/loading/useIsAwaited';
import { useLoad } from '@/ui/loading/useLoad';
import type { Option } from '../day/OptionsMenu';

const isLoadingSelector = makeIsLoadingSelector(GET_ACTIVITY_GOALS);

const loadAwards = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  dispatch(checkIfStridonAwardAwarded());
  await dispatch(getActivityGoals());
  return areGoalsKnownSelector(getState());
};

/** The activity awards as the day offers them: its block, its menu's entries, and what those open. */
export const useDayAwards = () => {
  const dispatch = useAppDispatch();
  const load = useLoad(loadAwards, []);
  const areGoalsKnown = useAppSelector(areGoalsKnownSelector);
  const currentActivityGoal = useAppSelector(activeAwardSelector);
  const [asked, setAsked] = useState<'cards' | 'restart' | 'cancel'>();

  const onMovessaStart = () => {
    setAsked('cards');
    dispatch(popUpIconEvent(DataLayerKeys.AWARD_CAROUSEL_POP_UP, 'No Active Award'));
  };
  const options: Option[] = currentActivityGoal
    ? [
        { label: 'restartAward', onPress: () => setAsked('restart') },
        { label: 'cancelAward', onPress: () => setAsked('cancel') },
      ]
    : [{ label: 'startAward', onPress: onMovessaStart, disabled: !areGoalsKnown }];

  return {
    isLoading: useIsAwaited(isLoadingSelector),
    load: { status: areGoalsKnown ? ('loaded' as const) : load.status, retry: load.retry },
    currentActivityGoal,
    options,
    asked,
    onMovessaStart,
    close: () => setAsked(undefined),
  };
};

export type DayAwards = ReturnType<typeof useDayAwards>;
