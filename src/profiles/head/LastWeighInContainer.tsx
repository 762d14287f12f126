import { userAccountSelector } from '@/auth/account/accountSelectors';
import { getJourneyStartWeightSelector, userWeighInsSelector } from '@/auth/profile/profileSelectors';
import { UnitSystem } from '@/config/unitSystem';
import { useAppSelector } from '@/store/hooks';
import { useLoad } from '@/ui/loading/useLoad';
import { getUserWeighIns } from '@/weighin/weighInActions';
import { LastWeighIn } from './LastWeighIn';
import { lastWeighInFigures } from './lastWeighInFigures';

/** Always the signed-in member's. The profile around it has loaded the journey and the account. */
export const LastWeighInContainer = () => {
  useLoad(getUserWeighIns, [], { reportAs: 'Error loading the last weigh-in' });
  const weighIns = useAppSelector(userWeighInsSelector);
  const startWeight = useAppSelector(getJourneyStartWeightSelector);
  const isMetric = useAppSelector((state) => userAccountSelector(state)?.weightUnit === UnitSystem.METRIC);
  const figures = lastWeighInFigures(weighIns, startWeight);
  return (
    figures && <LastWeighIn {...figures} weightUnit={isMetric ? UnitSystem.METRIC : UnitSystem.IMPERIAL} />
  );
};
