/*
 * Turns the chosen diet's meals into slides for MealPages, one per meal. Each slide gets the whole
 * recipe list and finds its own entry by slug.
 */
import { appTheme } from '@/ui/theme/appTheme';
import type { Diet } from '../../../vittaraIntro/diets';
import type { RecipeData } from '../../../vittaraIntro/meals/getRecipeContentId';
import { MealPages } from '../../../vittaraIntro/meals/MealPages';
import type { LearningPage } from '../../records';
import { HeavenlyDayCarouselDetail } from './HeavenlyDayCarouselDetail';
import { mealsOfDay } from './heavenlyDayMeals';

type Props = { diet: Diet; recipeData: RecipeData[]; pageData: LearningPage };

/**
 * The slug is also the list key, so the meals of one day must have different slugs.
 */
export const HeavenlyDayCarousel = ({ diet, recipeData, pageData }: Props) => (
  <MealPages
    color={appTheme.colors.green500}
    dishes={mealsOfDay(diet, pageData).map(({ meal, image }) => (
      <HeavenlyDayCarouselDetail key={meal.slug} data={meal} image={image} recipeData={recipeData} />
    ))}
  />
);
