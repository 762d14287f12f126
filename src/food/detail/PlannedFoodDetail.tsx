import type { ReactNode } from 'react';
import type { PlannerAreaType } from '@/common/diary/records';
import type { DetailItem } from '../detailItem';
import { FoodDetailPickerContainer } from '../picker/FoodDetailPickerContainer';
import { FoodBookmark } from './FoodBookmark';
import { ItemDetail } from './ItemDetail';

type PlannedFoodDetailProps = { itemToDisplay: DetailItem; plannerAreaType?: PlannerAreaType };

const PlannedDetail = ({
  itemToDisplay,
  plannerAreaType,
  bookmark,
}: PlannedFoodDetailProps & { bookmark?: ReactNode }) => (
  <ItemDetail item={itemToDisplay} headerKey="itemDetail.editFood" bookmark={bookmark}>
    {(chosen) => (
      <FoodDetailPickerContainer
        {...chosen}
        itemToDisplay={itemToDisplay}
        plannerAreaType={plannerAreaType}
      />
    )}
  </ItemDetail>
);

/** A food of the day, to be changed or removed. */
export const PlannedFoodDetail = (props: PlannedFoodDetailProps) => (
  <PlannedDetail {...props} bookmark={<FoodBookmark food={props.itemToDisplay} />} />
);

/** One's own foods have no bookmarks. */
export const PlannedCustomFoodDetail = (props: PlannedFoodDetailProps) => <PlannedDetail {...props} />;
