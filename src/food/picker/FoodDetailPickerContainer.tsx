import { useDispatch } from 'react-redux';
import { validateBonavit, validateHealthyPortionAllowed } from '../../planner/foodActions';
import type { PlannerAreaType } from '../../planner/records';
import type { AppDispatch } from '../../store/types';
import type { DetailItem } from '../detailItem';
import { FoodDetailPicker } from './FoodDetailPicker';
import { changeFood, planFood, removeCustomFood, removeFood } from './planChanges';
import { usePlanPlace } from './usePlanPlace';

export type FoodDetailPickerContainerProps = {
  itemToDisplay: DetailItem;
  plannerAreaType?: PlannerAreaType;
  portion: number;
  onPortionChange: (portion: number) => void;
  fromBarcode?: boolean;
};

export const FoodDetailPickerContainer = ({ plannerAreaType, ...picker }: FoodDetailPickerContainerProps) => {
  const dispatch = useDispatch<AppDispatch>();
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
