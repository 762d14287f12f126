import { isCustomFood, type PlannerAreaType } from '../../planner/records';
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
    {(portion, setPortion) => (
      <FoodDetailPickerContainer
        itemToDisplay={itemToDisplay}
        plannerAreaType={plannerAreaType}
        portion={portion}
        onPortionChange={setPortion}
      />
    )}
  </ItemDetail>
);
