import { useEffect, useEffectEvent, useState } from 'react';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { useAppDispatch } from '@/store/hooks';
import type { NutritionalInfo } from './records';
import { getZetsEstimate } from './zetsEstimatorActions';

/** The product's Zets by number of portions; null where the service gave none. */
type Estimates = Partial<Record<number, number | null>>;

/** Asks anew for every number of portions. However late an answer comes, it counts for what was asked. */
export const useEstimates = (info: NutritionalInfo) => {
  const dispatch = useAppDispatch();
  const [portions, setPortions] = useState(info.numberOfPortions);
  const [estimates, setEstimates] = useState<Estimates>({});

  const ask = async () => {
    const note = (zets: number | null) => setEstimates((known) => ({ ...known, [portions]: zets }));
    try {
      const { zetsPerPortion } = await dispatch(getZetsEstimate({ ...info, numberOfPortions: portions }));
      const zets = Number.parseFloat(String(zetsPerPortion));
      note(Number.isNaN(zets) ? null : zets);
    } catch (errorObject) {
      captureErrorReport({ errorMessage: 'Error with getZetsEstimate', errorObject });
      note(null);
    }
  };
  const askFor = useEffectEvent((_portions: number) => void ask());
  useEffect(() => askFor(portions), [portions]);

  const zets = estimates[portions];
  return {
    portions,
    setPortions,
    /** Undefined until the service has answered. */
    zets,
    zetsOfOnePortion: estimates[1] ?? (typeof zets === 'number' ? zets / portions : undefined),
    retry: () => {
      setEstimates((known) => ({ ...known, [portions]: undefined }));
      void ask();
    },
  };
};
