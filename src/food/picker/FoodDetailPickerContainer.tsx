import { useState } from 'react';
import { validateBonavit, validateHealthyPortionAllowed } from '@/common/diary/bonavitChecks';
import type { PlannerAreaType } from '@/common/diary/records';
import { useAppDispatch } from '@/store/hooks';
import type { ChosenPortion } from '../detail/ItemDetail';
import type { DetailItem } from '../detailItem';
import { FoodDetailPicker } from './FoodDetailPicker';
import { changeFood, createFoodPlanner, removeCustomFood, removeFood } from './planChanges';
import { usePlanPlace } from './usePlanPlace';

type FoodDetailPickerContainerProps = ChosenPortion & {
  itemToDisplay: DetailItem;
  plannerAreaType?: PlannerAreaType;
  fromBarcode?: boolean;
};

export const FoodDetailPickerContainer = ({ plannerAreaType, ...picker }: FoodDetailPickerContainerProps) => {
  const dispatch = useAppDispatch();
  const [planFood] = useState(createFoodPlanner);
  const place = usePlanPlace(picker.itemToDisplay, plannerAreaType);
  return (
    <FoodDetailPicker
      {...picker}
      {...place}
      addFood={(item, placing) => dispatch(planFood(item, placing))}
      updateFood={(item, placing) => dispatch(changeFood(item, placing))}
      removeFood={(item, date) => dispatch(removeFood(item, date))}
      deleteCustomFood={(item) => dispatch(removeCustomFood(item))}
      validateBonavit={(payload) => dispatch(validateBonavit(payload))}
      validateHealthyPortionAllowed={(food) => dispatch(validateHealthyPortionAllowed(food))}
    />
  );
};
