import type { PlannerAreaType } from '@/common/diary/records';
import { type RecipeItem, titleOf } from '../detailItem';
import { RecipeDetailPickerContainer } from '../picker/RecipeDetailPickerContainer';
import { ItemDetail } from './ItemDetail';
import { RecipeBookmark } from './RecipeBookmark';

type RecipeDetailProps = { itemToDisplay: RecipeItem; plannerAreaType?: PlannerAreaType };

/** A recipe to be added, opened from its page. */
export const RecipeDetail = ({ itemToDisplay, plannerAreaType }: RecipeDetailProps) => (
  <ItemDetail
    isTitlePublic
    item={itemToDisplay}
    headerKey="itemDetail.addRecipe"
    bookmark={
      itemToDisplay.id && (
        <RecipeBookmark contentId={String(itemToDisplay.id)} title={titleOf(itemToDisplay)} />
      )
    }
  >
    {(chosen) => (
      <RecipeDetailPickerContainer
        {...chosen}
        itemToDisplay={itemToDisplay}
        plannerAreaType={plannerAreaType}
      />
    )}
  </ItemDetail>
);
