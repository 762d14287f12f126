import type { PlannerAreaType } from '@/common/diary/records';
import type { DetailItem } from '../detailItem';
import { FoodDetailPickerContainer } from '../picker/FoodDetailPickerContainer';
import { useReturnToSearch } from '../useReturnToSearch';
import { FoodBookmark } from './FoodBookmark';
import { ItemDetail } from './ItemDetail';

type FoodDetailProps = {
  itemToDisplay: DetailItem;
  plannerAreaType?: PlannerAreaType;
  fromBarcode?: boolean;
};

/** A food that was found, to be added. */
export const FoodDetail = ({ itemToDisplay, plannerAreaType, fromBarcode = false }: FoodDetailProps) => {
  const returnToSearch = useReturnToSearch();
  return (
    <ItemDetail
      item={itemToDisplay}
      headerKey="itemDetail.addFood"
      header={fromBarcode ? { onLeftButtonPress: returnToSearch } : undefined}
      bookmark={<FoodBookmark food={itemToDisplay} />}
    >
      {(chosen) => (
        <FoodDetailPickerContainer
          {...chosen}
          itemToDisplay={itemToDisplay}
          plannerAreaType={plannerAreaType}
          fromBarcode={fromBarcode}
        />
      )}
    </ItemDetail>
  );
};
