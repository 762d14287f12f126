import { useState } from 'react';
import { weightUnitSelector } from '@/auth/account/accountSelectors';
import { userProfileSelector } from '@/auth/profile/profileSelectors';
import type { Journey } from '@/auth/profile/records';
import { UnitSystem } from '@/config/unitSystem';
import { calculateBmi } from '@/forms/rules/calculateBmi';
import { formValueSelector } from '@/forms/state/formSelectors';
import { dismissModal } from '@/navigation/moves';
import { useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { useWrite } from '@/ui/loading/useWrite';
import { makeBlockingFormErrorSelector } from '@/weighin/stepSelectors';
import { visibleLoss } from '@/weighin/WeightLossMessage';
import { failureText } from './failureText';

/** What the screens for the journey's start and target weights are opened with. */
export type JourneyWeightProps = { currentJourney?: Journey; editable?: boolean; closeMenu?: () => void };

type Options = {
  form: string;
  field: string;
  previousWeight?: number | null;
  amend: (weight: number) => AppThunk<Promise<void>>;
  componentId: string;
  closeMenu?: () => void;
};

/** Picking and saving one of the journey's two fixed weights. */
export const useJourneyWeight = ({ form, field, previousWeight, amend, componentId, closeMenu }: Options) => {
  const weightUnit = useAppSelector(weightUnitSelector);
  const selectedWeight = Number(useAppSelector(formValueSelector(form, field)) ?? 0);
  const errorLocaleId = useAppSelector(makeBlockingFormErrorSelector(form, field));
  const height = useAppSelector((state) => userProfileSelector(state)?.height);
  const [sentWeight, setSentWeight] = useState<number>();
  const save = useWrite(amend, {
    failure: 'shownByScreen',
    reportAs: `Error amending the ${field}`,
    onDone: () => {
      closeMenu?.();
      void dismissModal(componentId);
    },
  });
  const isUnchanged = visibleLoss((previousWeight ?? 0) - selectedWeight, weightUnit) === 0;

  return {
    field,
    weightUnit,
    previousWeight,
    bmi: height ? Math.floor(calculateBmi(UnitSystem.METRIC, selectedWeight, height)) : undefined,
    errorLocaleId,
    failure: save.status === 'failed' && sentWeight === selectedWeight ? failureText(save.error) : undefined,
    isDisabled: !selectedWeight || Boolean(errorLocaleId) || isUnchanged || save.isPending,
    onSave: () => {
      setSentWeight(selectedWeight);
      save.run(selectedWeight);
    },
  };
};

export type JourneyWeight = ReturnType<typeof useJourneyWeight>;
