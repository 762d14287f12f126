import { iconNames } from '@/ui/icons/iconNames';
import { testIds } from '@/ui/testIds';
import { type FoodPortionOptions, useFoodPortion } from '../portions/useFoodPortion';
import { PickerControl, type PickerControlProps } from './PickerControl';

type PortionControlProps = Pick<
  PickerControlProps,
  'displayText' | 'onDecrease' | 'onIncrease' | 'isDecreaseDisabled' | 'isIncreaseDisabled'
>;

export const PortionControl = (control: PortionControlProps) => (
  <PickerControl
    {...control}
    decreaseLabelKey="ItemDetailPicker.decreasePortion"
    increaseLabelKey="ItemDetailPicker.increasePortion"
    leftIcon={iconNames.MINUS_LARGE}
    rightIcon={iconNames.PLUS_LARGE}
    leftTestID={testIds.DECREASE_PORTION_BUTTON}
    rightTestID={testIds.INCREASE_PORTION_BUTTON}
  />
);

/** How much of a food, by the rules of its kind. */
export const PortionPicker = (options: FoodPortionOptions) => {
  const { handlePortionDecrease, handlePortionIncrease, ...control } = useFoodPortion(options);
  return (
    <PortionControl {...control} onDecrease={handlePortionDecrease} onIncrease={handlePortionIncrease} />
  );
};
