import { iconNames } from '@/ui/icons/iconNames';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { PickerControl } from './PickerControl';

type DatePickerProps = {
  dataToDisplay: string;
  onLeftButtonPress: () => void;
  onRightButtonPress: () => void;
  isDisabled?: boolean;
};

/** A date to be moved by its neighbours. */
export const DatePicker = ({
  dataToDisplay,
  onLeftButtonPress,
  onRightButtonPress,
  isDisabled = false,
}: DatePickerProps) => (
  <PickerControl
    displayText={dataToDisplay}
    onDecrease={onLeftButtonPress}
    onIncrease={onRightButtonPress}
    isDecreaseDisabled={isDisabled}
    isIncreaseDisabled={isDisabled}
    textColor={isDisabled ? appTheme.colors.midTone24 : undefined}
    disabledColor={appTheme.colors.midTone24}
    decreaseLabelKey="ItemDetailPicker.decreaseDate"
    increaseLabelKey="ItemDetailPicker.increaseDate"
    leftIcon={iconNames.CHEVRON_LARGE_LEFT}
    rightIcon={iconNames.CHEVRON_LARGE_RIGHT}
    leftTestID={testIds.DECREASE_DATE_BUTTON}
    rightTestID={testIds.INCREASE_DATE_BUTTON}
  />
);
