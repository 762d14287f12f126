import { AmendPage } from './AmendPage';
import { JourneyWeightField } from './JourneyWeightField';
import type { JourneyWeight } from './useJourneyWeight';

export const AmendTargetWeight = (weight: JourneyWeight) => (
  <AmendPage onSave={weight.onSave} isDisabled={weight.isDisabled} useNetworkHandling>
    <JourneyWeightField texts="amendTargetWeight" weight={weight} />
  </AmendPage>
);
