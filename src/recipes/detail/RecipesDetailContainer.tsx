import { getUserMealCategories } from '@/common/diary/mealCategoryActions';
import { getLikesForArticle } from '@/common/interactions/interactionActions';
import { getRecipeDetail, recipeDetailSelector } from '@/common/search/recipeActions';
import { webRoutes } from '@/config/webRoutes';
import { getArticleSlug } from '@/navigation/links/getArticleSlug';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { getEntity } from '@/store/entities/entitiesReducer';
import { entityTypes } from '@/store/entities/entityTypes';
import { useAppSelector } from '@/store/hooks';
import { useNotAvailableAlert } from '@/ui/dialogs/useNotAvailableAlert';
import { useLoad } from '@/ui/loading/useLoad';
import { RecipesDetail } from './RecipesDetail';

export type RecipesDetailContainerProps = {
  /** Names the recipe by its slug, or else by its link. */
  article: { id?: string | number; slug?: string; link?: string };
  /** Shown as a modal. */
  quickAction?: boolean;
  /** Opened from the planner, to which it mustn't lead back. */
  disableButton?: boolean;
};

export const RecipesDetailContainer = ({
  article,
  quickAction,
  disableButton,
}: RecipesDetailContainerProps) => {
  const { goBack, dismissModal } = useLocaleAndNavigation();
  const leave = () => (quickAction ? dismissModal() : goBack());

  const slug = getArticleSlug(webRoutes.RECIPE_DETAIL, article.slug || article.link || '') ?? '';
  const load = useLoad(() => getRecipeDetail(slug), [slug], { failsIf: (result) => result === true });
  // Not through the shared slot, which a recipe opened on top of this one takes over.
  const recipe = useAppSelector((state) =>
    typeof load.data === 'object'
      ? getEntity(state.entities, entityTypes.RECIPE, load.data.entity.id)
      : recipeDetailSelector(state, slug),
  );

  // The recipe can be read without either.
  const id = recipe?.id ?? '';
  useLoad(() => getLikesForArticle(entityTypes.RECIPE, id), [id], { when: id !== '' });
  useLoad(() => getUserMealCategories(), [], { when: id !== '' });

  useNotAvailableAlert(load.status === 'failed', leave);

  return <RecipesDetail recipe={recipe} load={load} disableButton={disableButton} onLeave={leave} />;
};
