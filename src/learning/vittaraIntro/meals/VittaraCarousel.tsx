import { PAGER_TABS_HEIGHT } from '@/ui/controls/PagerTabs';
import { appTheme } from '@/ui/theme/appTheme';
import type { Diet } from '../diets';
import type { Pictures } from '../introPages';
import { CarouselDetail, DISH_HEIGHT } from './CarouselDetail';
import { exampleDays, meals } from './dietMealCards';
import type { RecipeData } from './getRecipeContentId';
import { MealPages } from './MealPages';

/** With the line under the tabs. */
export const CAROUSEL_HEIGHT = PAGER_TABS_HEIGHT + 1 + DISH_HEIGHT;

type VittaraCarouselProps = { content: Pictures; diet: Diet; recipeData: RecipeData[] };

export const VittaraCarousel = ({ content, diet, recipeData }: VittaraCarouselProps) => (
  <MealPages
    color={appTheme.colors.vittaraStepColors.green}
    dishes={meals.map((meal) => (
      <CarouselDetail key={meal} data={exampleDays[diet][meal]} content={content} recipeData={recipeData} />
    ))}
  />
);
