/*
 * Gives a recipe's portion control its handlers, disabled states and text. Recipes step by
 * stepPortion even when they hold Bonavit choices, and no cap from the day applies. Decreasing is
 * disabled at exactly 1 as well as at the minimum.
 */
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { type RecipeItem, recipeIdOf } from '../detailItem';
import { couldBeBonavit, PORTION_LIMITS, stepPortion } from './portionRules';
import { portionText } from './portionText';

type RecipePortionOptions = {
  recipe: RecipeItem;
  portion: number;
  onPortionChange: (portion: number) => void;
  isEditMode: boolean;
};

export const useRecipePortion = ({ recipe, portion, onPortionChange, isEditMode }: RecipePortionOptions) => {
  const { getMessage } = useLocaleAndNavigation();
  // One associated food that could count is enough; a recipe without a list has no choice.
  const hasBonavitChoice = recipe.associatedFood?.some(couldBeBonavit) ?? false;
  // Zets must be exactly 0: a recipe whose value is missing is not free.
  const isFree = recipeIdOf(recipe) !== undefined && recipe.zets === 0;
  // How its Bonavit choices count was settled when it was planned.
  const isLocked = isEditMode && hasBonavitChoice;
  return {
    handlePortionDecrease: () => onPortionChange(stepPortion(portion, false)),
    handlePortionIncrease: () => onPortionChange(stepPortion(portion, true)),
    isDecreaseDisabled: isFree || isLocked || portion === 1 || portion <= PORTION_LIMITS.MINIMUM_PORTION,
    isIncreaseDisabled: isFree || isLocked,
    displayText:
      isFree && !hasBonavitChoice
        ? getMessage('ItemDetailPicker.unlimited')
        : portionText(getMessage, portion),
  };
};
