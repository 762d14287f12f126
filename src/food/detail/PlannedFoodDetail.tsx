import { isCustomFood, type PlannerAreaType } from '@/common/diary/records';
import type { DetailItem } from '../detailItem';
import { FoodDetailPickerContainer } from '../picker/FoodDetailPickerContainer';
import { FoodBookmark } from './FoodBookmark';
import { ItemDetail } from './ItemDetail';

export type PlannedFoodDetailProps = { itemToDisplay: DetailItem; plannerAreaType?: PlannerAreaType };

/** A food of the day, to be changed or removed. One's own foods have no bookmarks. */
export const PlannedFoodDetail = ({ itemToDisplay, plannerAreaType }: PlannedFoodDetailProps) => (
  <ItemDetail
    item={itemToDisplay}
    headerKey="itemDetail.editFood"
    bookmark={!isCustomFood(itemToDisplay) && <FoodBookmark food={itemToDisplay} />}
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
