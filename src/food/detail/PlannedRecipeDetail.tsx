import { useEffect } from 'react';
import { storeRecipeContentId } from '@/common/diary/plannerActions';
import type { PlannerAreaType } from '@/common/diary/records';
import { getRecipesByIds } from '@/common/search/recipeActions';
import { reportAs } from '@/platform/reporting/reportAs';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { type RecipeItem, recipeIdOf, titleOf } from '../detailItem';
import { RecipeDetailPickerContainer } from '../picker/RecipeDetailPickerContainer';
import { ItemDetail } from './ItemDetail';
import { RecipeBookmark } from './RecipeBookmark';

/** The id of the recipe's page: the planned recipe's own, or else the content service knows it. */
const useRecipeContentId = (recipe: RecipeItem) => {
  const dispatch = useAppDispatch();
  const recipeId = recipeIdOf(recipe) ?? recipe.id ?? '';
  const ownContentId = recipe.contentId === '0' ? undefined : recipe.contentId;
  useEffect(() => {
    let isOpen = true;
    const store = (id?: string) => {
      if (isOpen) dispatch(storeRecipeContentId(id));
    };
    // The store may still hold the id of the recipe that was open when the app was closed.
    store(ownContentId);
    if (!ownContentId) {
      dispatch(getRecipesByIds([recipeId])).then(
        ({ data: [content] }) => store(content?.id),
        reportAs('Error with getRecipeContentId'),
      );
    }
    return () => {
      isOpen = false;
      dispatch(storeRecipeContentId(null));
    };
  }, [dispatch, recipeId, ownContentId]);
  return useAppSelector(({ planner }) => planner.currentRecipeContentId);
};

type PlannedRecipeDetailProps = { itemToDisplay: RecipeItem; plannerAreaType?: PlannerAreaType };

/** A recipe of the day, to be changed or removed. */
export const PlannedRecipeDetail = ({ itemToDisplay, plannerAreaType }: PlannedRecipeDetailProps) => {
  const contentId = useRecipeContentId(itemToDisplay);
  return (
    <ItemDetail
      item={itemToDisplay}
      headerKey="itemDetail.editRecipe"
      bookmark={contentId && <RecipeBookmark contentId={contentId} title={titleOf(itemToDisplay)} />}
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
};
