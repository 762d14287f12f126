import { useState } from 'react';
import { useAppDispatch } from '@/store/hooks';
import { useLoad } from '@/ui/loading/useLoad';
import type { NutritionalInfo } from './records';
import { getZetsEstimate } from './zetsEstimatorActions';

/** Asks anew for every number of portions. However late an answer comes, it counts for what was asked. */
export const useEstimates = (info: NutritionalInfo) => {
  const dispatch = useAppDispatch();
  const [portions, setPortions] = useState(info.numberOfPortions);
  const [estimates, setEstimates] = useState<Partial<Record<number, number>>>({});

  const load = useLoad(
    async () => {
      const { zetsPerPortion } = await dispatch(getZetsEstimate({ ...info, numberOfPortions: portions }));
      const zets = Number.parseFloat(String(zetsPerPortion));
      if (Number.isNaN(zets)) return false;
      setEstimates((known) => ({ ...known, [portions]: zets }));
      return true;
    },
    [portions],
    { reportAs: 'Error with getZetsEstimate' },
  );

  const zets = estimates[portions] ?? (load.status === 'loading' ? undefined : null);
  return {
    portions,
    setPortions,
    load,
    /** Undefined until the service has answered; null where it gave none. */
    zets,
    zetsOfOnePortion: estimates[1] ?? (typeof zets === 'number' ? zets / portions : undefined),
  };
};
