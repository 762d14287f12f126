import { useState } from 'react';
import type { Placing } from '../portions/bonavitPayloads';
import type { PickerAction } from './ActionButtons';
import { useLeave } from './useLeave';
import type { PlanPlace } from './usePlanPlace';
import { useProgress } from './useProgress';

export type PlacingOptions = Pick<PlanPlace, 'activeDay' | 'selectedMeal'> & {
  portion: number;
  fromBarcode?: boolean;
};

/** How much goes where, as the member has chosen so far. Its screen closes once a change has been taken. */
export const usePlacing = ({ activeDay, selectedMeal, portion, fromBarcode }: PlacingOptions) => {
  const [chosenMeal, setChosenMeal] = useState<number>();
  const { running, run } = useProgress<PickerAction>();
  const leave = useLeave(fromBarcode);
  const placing: Placing = { portion, mealCategoryId: chosenMeal ?? selectedMeal, planDate: activeDay };
  const leaveAfter = (action: PickerAction, change: () => Promise<boolean>) =>
    run(action, async () => {
      if (await change()) leave();
    });
  return { placing, setChosenMeal, running, run, leaveAfter };
};
