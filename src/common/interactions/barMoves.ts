import { PlannerAreaTypes } from '@/common/diary/records';
import type { Recipe } from '@/common/search/records';
import { screenIds } from '@/config/screenIds';
import { formNames } from '@/forms/tables/formNames';
import type { GoToPage, ShowModal } from '@/navigation/localeAndNavigation';

export const handleAddComment = (
  { id, title, text }: { id: string | number; title?: string; text?: string },
  showModal: ShowModal,
) =>
  showModal(screenIds.CREATE_COMMENT, {
    passProps: { form: `${formNames.CREATE_COMMENT}/${id}`, discussionId: id, title, text },
  });

export const handleAddPlanner = (recipe: Recipe, goToPage: GoToPage) =>
  goToPage(screenIds.RECIPE_DETAIL, {
    passProps: { itemToDisplay: recipe, plannerAreaType: PlannerAreaTypes.RECIPEDETAIL },
  });
