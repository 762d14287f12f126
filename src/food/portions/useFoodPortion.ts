/*
 * Turns a food and its current portion into the handlers, disabled states and text of a portion
 * control. The portion belongs to the caller, who receives each new value through onPortionChange.
 * For a planned Bonavit the day's limits are fetched in an effect, and until they arrive, or if
 * the request fails, the increase has no cap.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { HealthyPortion } from '@/common/diary/bonavitChecks';
import { isFree } from '@/common/diary/indicators/ZetStrings';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { reportAs } from '@/platform/reporting/reportAs';
import type { DetailItem } from '../detailItem';
import {
  isPlannedBonavit,
  nextPortion,
  shouldDisableDecreasePortion,
  shouldDisableIncreasePortion,
} from './portionRules';
import { portionText } from './portionText';

export type FoodPortionOptions = {
  foodItem: DetailItem;
  portion: number;
  onPortionChange: (portion: number) => void;
  validateHealthyPortionAllowed: (food: DetailItem) => Promise<HealthyPortion>;
};

/** What the day still allows of a planned Bonavit. */
const useLimits = ({ foodItem, validateHealthyPortionAllowed }: FoodPortionOptions) => {
  const [limits, setLimits] = useState<HealthyPortion>();
  // Reads the latest food and callback without making them dependencies, so a new object for the
  // same item does not ask again.
  const askLimits = useEffectEvent(() => validateHealthyPortionAllowed(foodItem));
  // Undefined means there is nothing to ask; otherwise a change of id or date asks anew.
  const key = isPlannedBonavit(foodItem) ? `${foodItem.id} ${foodItem.planDate}` : undefined;
  useEffect(() => {
    // The previous item's cap must not hold while the new answer is on its way.
    setLimits(undefined);
    if (!key) return;
    let isWanted = true;
    askLimits().then((answer) => {
      if (isWanted) setLimits(answer);
    }, reportAs('Error with validateBonavitTotals'));
    // A late answer for an earlier key is dropped instead of overwriting the current limits.
    return () => {
      isWanted = false;
    };
  }, [key]);
  return limits;
};

export const useFoodPortion = (options: FoodPortionOptions) => {
  const { foodItem, portion, onPortionChange } = options;
  const { getMessage } = useLocaleAndNavigation();
  const limits = useLimits(options);
  // A free food with such a choice among its associated foods shows its portion, not the unlimited
  // text.
  const couldCount = foodItem.associatedFood?.some((food) => food.couldBeABonavitA || food.couldBeABonavitB);
  const isUnlimited = isFree(foodItem) && !couldCount;
  return {
    handlePortionDecrease: () => onPortionChange(nextPortion(foodItem, portion, false)),
    handlePortionIncrease: () => onPortionChange(nextPortion(foodItem, portion, true, limits)),
    isDecreaseDisabled: shouldDisableDecreasePortion(foodItem, portion),
    isIncreaseDisabled: shouldDisableIncreasePortion(foodItem, portion, limits),
    displayText: isUnlimited ? getMessage('ItemDetailPicker.unlimited') : portionText(getMessage, portion),
  };
};
