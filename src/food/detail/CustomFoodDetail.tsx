import { useEffect, useState } from 'react';
import type { PlannerAreaType } from '@/common/diary/records';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { registerModalDismissedListener, showModal } from '@/navigation/moves';
import { useAppSelector } from '@/store/hooks';
import type { DetailItem } from '../detailItem';
import { FoodDetailPickerContainer } from '../picker/FoodDetailPickerContainer';
import { ItemDetail } from './ItemDetail';

type CustomFoodDetailProps = { itemToDisplay: DetailItem; plannerAreaType?: PlannerAreaType };

/** One of the member's own foods, to be added or edited. */
export const CustomFoodDetail = ({ itemToDisplay, plannerAreaType }: CustomFoodDetailProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const [isFormOpen, setIsFormOpen] = useState(false);
  useEffect(() => {
    const subscription = registerModalDismissedListener(() => setIsFormOpen(false));
    return () => subscription.remove();
  }, []);

  const edit = () => {
    setIsFormOpen(true);
    showModal(screenIds.CUSTOM_FOOD, { passProps: { isEdit: true, itemToEdit: itemToDisplay } }).catch(() =>
      setIsFormOpen(false),
    );
  };

  return (
    <ItemDetail
      item={itemToDisplay}
      headerKey="itemDetail.addFood"
      header={{
        rightButtonText: getMessage('itemDetail.edit'),
        onRightButtonPress: edit,
        isDisabled: isFormOpen,
      }}
    >
      {(chosen) => (
        <FoodDetailPickerContainer
          {...chosen}
          itemToDisplay={itemToDisplay}
          plannerAreaType={plannerAreaType}
        />
      )}
    </ItemDetail>
  );
};

/** Shows the food as it was last saved. */
export const CustomFoodDetailContainer = ({ itemToDisplay, plannerAreaType }: CustomFoodDetailProps) => {
  const saved = useAppSelector(({ entities }) => entities.customFood?.[String(itemToDisplay.customFoodId)]);
  return (
    <CustomFoodDetail itemToDisplay={{ ...itemToDisplay, ...saved }} plannerAreaType={plannerAreaType} />
  );
};
