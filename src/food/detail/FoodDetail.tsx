import { screenIds } from '../../config/screenIds';
import type { PlannerAreaType } from '../../planner/records';
import { useLocaleAndNavigation } from '../../platform/navigation/localeAndNavigation';
import { useIsInView } from '../../platform/navigation/Navigation';
import { useBackKey } from '../../platform/useBackKey';
import type { DetailItem } from '../detailItem';
import { FoodDetailPickerContainer } from '../picker/FoodDetailPickerContainer';
import { FoodBookmark } from './FoodBookmark';
import { ItemDetail } from './ItemDetail';

export type FoodDetailProps = {
  itemToDisplay: DetailItem;
  plannerAreaType?: PlannerAreaType;
  fromBarcode?: boolean;
};

/** A food that was found, to be added. */
export const FoodDetail = ({ itemToDisplay, plannerAreaType, fromBarcode = false }: FoodDetailProps) => {
  const { popTo } = useLocaleAndNavigation();
  const returnToSearch = () => popTo(screenIds.FOOD_SEARCH);
  // The scanner in between has done its work. Under another screen the key isn't for this one.
  useBackKey(useIsInView() && fromBarcode, returnToSearch);
  return (
    <ItemDetail
      item={itemToDisplay}
      headerKey="itemDetail.addFood"
      header={fromBarcode ? { onLeftButtonPress: returnToSearch } : undefined}
      bookmark={<FoodBookmark food={itemToDisplay} />}
    >
      {(portion, setPortion) => (
        <FoodDetailPickerContainer
          itemToDisplay={itemToDisplay}
          plannerAreaType={plannerAreaType}
          fromBarcode={fromBarcode}
          portion={portion}
          onPortionChange={setPortion}
        />
      )}
    </ItemDetail>
  );
};
