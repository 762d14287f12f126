import { useMemo } from 'react';
import { userAccountSelector } from '@/auth/account/accountSelectors';
import { getCurrentJourneySelector } from '@/auth/profile/profileSelectors';
import { marketConfig } from '@/config/marketConfig';
import { UnitSystem } from '@/config/unitSystem';
import { useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { useLoad } from '@/ui/loading/useLoad';
import { getUserFullWeighInHistory, setCurrentWeighInWeekNumber } from '@/weighin/weighInActions';
import { TEN_PERCENT_RATIO } from './measures';
import { ProgressChart } from './ProgressChart';
import { begunWeeksSelector, getStartTargetWeight, progressWeighInsSelector } from './series';
import { formatWeighIns } from './slots';
import { useLandscape } from './useLandscape';

const initActions =
  (weekIndex: number): AppThunk<Promise<void>> =>
  (dispatch) => {
    dispatch(setCurrentWeighInWeekNumber(weekIndex));
    return dispatch(getUserFullWeighInHistory());
  };

type Props = { componentId: string; isPregnant?: boolean };

export const ProgressChartContainer = ({ componentId, isPregnant }: Props) => {
  const close = useLandscape(componentId);
  const journey = useAppSelector((state) => getCurrentJourneySelector(state));
  const historicWeighIns = useAppSelector(progressWeighInsSelector);
  const { initialWeight, targetWeight } = useAppSelector(getStartTargetWeight);
  const weekIndex = useAppSelector(begunWeeksSelector);
  // Settled here for the axis and the figures alike; without a unit, both are in kilograms.
  const isImperial = useAppSelector(
    (state) => userAccountSelector(state)?.weightUnit === UnitSystem.IMPERIAL,
  );

  const load = useLoad(() => initActions(weekIndex), [weekIndex]);
  const isLoaded = load.status === 'loaded';
  // A history that has come empty still has the journey's start to show.
  const slots = useMemo(
    () => formatWeighIns(journey, historicWeighIns ?? (isLoaded ? [] : null)),
    [journey, historicWeighIns, isLoaded],
  );
  const deklaWeight = initialWeight && !isPregnant ? initialWeight * TEN_PERCENT_RATIO : null;

  return (
    <ProgressChart
      slots={slots}
      weights={{ initialWeight, targetWeight, deklaWeight }}
      weightUnit={isImperial ? UnitSystem.IMPERIAL : UnitSystem.METRIC}
      useStones={marketConfig.imperialWeightUseStones}
      isPregnant={isPregnant}
      load={load}
      onClose={close}
    />
  );
};
