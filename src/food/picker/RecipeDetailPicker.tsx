import { View } from 'react-native';
import type { RecipeBonavitCheck } from '@/common/diary/bonavitChecks';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import type { ChosenPortion } from '../detail/ItemDetail';
import { type RecipeItem, titleOf } from '../detailItem';
import { buildRecipeBonavitPayload, type Placing } from '../portions/bonavitPayloads';
import { useBonavitAlerts } from '../portions/useBonavitAlerts';
import { useRecipePortion } from '../portions/useRecipePortion';
import { ActionButtons } from './ActionButtons';
import { PlacePicker } from './PlacePicker';
import { PortionControl } from './PortionPicker';
import { usePlacing } from './usePlacing';
import type { PlanPlace } from './usePlanPlace';

/** The changes resolve with whether the service took them, and tell the member where it didn't. */
type RecipeOperations = {
  addRecipe: (item: RecipeItem, placing: Placing) => Promise<boolean>;
  updateRecipe: (item: RecipeItem, placing: Placing) => Promise<boolean>;
  removeRecipe: (item: RecipeItem, date: string) => Promise<boolean>;
  validateRecipeBonavit: (payload: RecipeBonavitCheck) => Promise<{ isValid: boolean }>;
};

export type RecipeDetailPickerProps = PlanPlace &
  ChosenPortion &
  RecipeOperations & {
    itemToDisplay: RecipeItem;
    isConnected: boolean;
  };

/** The food picker's sibling for recipes, which have portion rules of their own. */
export const RecipeDetailPicker = ({
  itemToDisplay: item,
  portion,
  onPortionChange,
  isConnected,
  isEditMode,
  activeDay,
  mealCategories,
  selectedMealIndex,
  plannerRefreshBonavits,
  ...operations
}: RecipeDetailPickerProps) => {
  const { goToPage } = useLocaleAndNavigation();
  const { placing, setChosenMeal, running, checkFirst, leaveAfter } = usePlacing({
    activeDay,
    selectedMealIndex,
    portion,
  });
  const { showBonavitWarning } = useBonavitAlerts(async () => {
    const { isValid } = await operations.validateRecipeBonavit(buildRecipeBonavitPayload(item, placing));
    return isValid;
  });

  const { handlePortionDecrease, handlePortionIncrease, ...control } = useRecipePortion({
    recipe: item,
    portion,
    onPortionChange,
    isEditMode,
  });

  const add = () => leaveAfter('submit', () => operations.addRecipe(item, placing));
  const submit = () =>
    isEditMode
      ? leaveAfter('submit', () => operations.updateRecipe(item, placing))
      : checkFirst(() => showBonavitWarning(add));

  return (
    <View>
      <PortionControl {...control} onDecrease={handlePortionDecrease} onIncrease={handlePortionIncrease} />
      <PlacePicker
        isEditMode={isEditMode}
        activeDay={activeDay}
        plannerRefreshBonavits={plannerRefreshBonavits}
        mealCategories={mealCategories}
        meal={placing.mealCategoryId}
        onMealChange={setChosenMeal}
      />
      <ActionButtons
        isEditMode={isEditMode}
        itemName={titleOf(item)}
        running={running}
        onSubmit={submit}
        onRemove={() => leaveAfter('remove', () => operations.removeRecipe(item, activeDay))}
        onView={() =>
          goToPage(screenIds.RECIPES_DETAIL, { passProps: { article: item, disableButton: true } })
        }
        primaryDisabled={!isConnected}
      />
    </View>
  );
};
