import { useState } from 'react';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useWrite } from '@/ui/loading/useWrite';
import type { Placing } from '../portions/bonavitPayloads';
import type { PickerAction } from './ActionButtons';
import type { PlanPlace } from './usePlanPlace';

type PlacingOptions = Pick<PlanPlace, 'activeDay' | 'selectedMealIndex'> & {
  portion: number;
  fromBarcode?: boolean;
};

/** How much goes where, as the member has chosen so far. Its screen closes once a change has been taken. */
export const usePlacing = ({ activeDay, selectedMealIndex, portion, fromBarcode }: PlacingOptions) => {
  const [chosenMeal, setChosenMeal] = useState<number>();
  const { goBack, popTo } = useLocaleAndNavigation();
  // Past the scanner and what it has found.
  const leave = () => (fromBarcode ? popTo(screenIds.FOOD_SEARCH) : goBack());
  const placing: Placing = { portion, mealCategoryId: chosenMeal ?? selectedMealIndex, planDate: activeDay };
  const change = useWrite((_action: PickerAction, send: () => Promise<boolean>) => send(), {
    failure: 'toldByThunk',
    onDone: leave,
  });
  // What the service is asked before a change, which may then wait for the member's word.
  const check = useWrite((ask: () => Promise<unknown>) => ask());
  const running = check.isPending ? 'submit' : change.pendingWith?.[0];
  return { placing, setChosenMeal, running, checkFirst: check.run, leaveAfter: change.run };
};
