import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInScreen } from '@tests/harness';
import type { RecipeItem } from '../detailItem';
import { RecipeDetailPicker, type RecipeDetailPickerProps } from './RecipeDetailPicker';

const stew: RecipeItem = {
  id: '3001',
  recipeDbId: 7001,
  slug: 'stew',
  title: 'Stew',
  zets: 2,
  characteristics: 8,
};
const withChoice = { associatedFood: [{ couldBeABonavitC: true }] };

const draw = (item: RecipeItem, more: Partial<RecipeDetailPickerProps> = {}) => {
  const props: RecipeDetailPickerProps = {
    itemToDisplay: item,
    portion: 1,
    onPortionChange: jest.fn(),
    isConnected: true,
    isEditMode: false,
    activeDay: '2024-06-03',
    mealCategories: [{ id: 0, name: 'Breakfast' }],
    selectedMealIndex: 0,
    plannerRefreshBonavits: jest.fn(),
    addRecipe: jest.fn(async () => true),
    updateRecipe: jest.fn(async () => true),
    removeRecipe: jest.fn(async () => true),
    validateRecipeBonavit: jest.fn(async () => ({ isValid: true })),
    ...more,
  };
  return { ...props, ...renderInScreen(<RecipeDetailPicker {...props} />) };
};

const canPress = (testID: string) => !screen.getByTestId(testID).props.accessibilityState.disabled;

test.each<[string, RecipeItem, Partial<RecipeDetailPickerProps>, string, boolean, boolean]>([
  ['one portion', stew, {}, '1 portion', false, true],
  ['more portions', stew, { portion: 3 }, '3 portions', true, true],
  ['free', { ...stew, zets: 0 }, {}, 'Unlimited', false, false],
  ['free with a Bonavit choice', { ...stew, ...withChoice, zets: 0 }, {}, '1 portion', false, false],
  ['planned', stew, { portion: 2, isEditMode: true }, '2 portions', true, true],
  [
    'planned with a Bonavit choice',
    { ...stew, ...withChoice },
    { portion: 2, isEditMode: true },
    '2 portions',
    false,
    false,
  ],
])('portions of a recipe: %s', (_name, item, more, text, canDecrease, canIncrease) => {
  draw(item, more);
  expect(screen.getByText(text)).toBeTruthy();
  expect(canPress('DecreasePortionButton')).toBe(canDecrease);
  expect(canPress('IncreasePortionButton')).toBe(canIncrease);
});

test('every recipe is checked before it is added', async () => {
  const { validateRecipeBonavit, addRecipe, navigation } = draw(stew);
  await act(async () => fireEvent.press(screen.getByText('Add to Planner')));
  expect(validateRecipeBonavit).toHaveBeenCalledWith({
    planDate: new Date(2024, 5, 3).toISOString(),
    mealCategoryId: 0,
    multiplePortionOrFractionOfZetValue: 1,
    plannedDayId: 0,
    recipeId: 7001,
    slug: 'stew',
    characteristics: 8,
  });
  expect(addRecipe).toHaveBeenCalledTimes(1);
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});
