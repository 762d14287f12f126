import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInScreen } from '@tests/harness';
import { systemAlert } from '@/platform/system/systemAlert';
import type { DetailItem } from '../detailItem';
import { FoodDetailPicker } from './FoodDetailPicker';

const bread: DetailItem = { portionId: 7, displayName: 'Banana bread', zetValue: 5 };
const milk: DetailItem = { portionId: 8, displayName: 'Milk', zetValue: 6, isBonavitA: true };

const draw = (item: DetailItem, more: { isEditMode?: boolean; fromBarcode?: boolean } = {}) => {
  const answers: ((isTaken: boolean) => void)[] = [];
  const change = () => jest.fn(() => new Promise<boolean>((resolve) => answers.push(resolve)));
  const operations = {
    addFood: change(),
    updateFood: change(),
    removeFood: change(),
    deleteCustomFood: change(),
    validateBonavit: jest.fn(async () => ({ isValid: true })),
    validateHealthyPortionAllowed: jest.fn(),
  };
  const { navigation, unmount } = renderInScreen(
    <FoodDetailPicker
      itemToDisplay={item}
      portion={2}
      onPortionChange={jest.fn()}
      isEditMode={false}
      activeDay="2024-06-03"
      mealCategories={['Breakfast', 'Lunch', 'Dinner'].map((name, id) => ({ id, name }))}
      selectedMealIndex={1}
      plannerRefreshBonavits={jest.fn()}
      {...operations}
      {...more}
    />,
  );
  const answer = (isTaken: boolean) => act(async () => answers.shift()?.(isTaken));
  return { ...operations, navigation, unmount, answer };
};

const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));
const pressInAlert = (label: string) =>
  act(async () => {
    const alert = jest.mocked(systemAlert).mock.lastCall?.[0];
    alert?.buttons.find(({ text }) => text === label)?.onPress?.();
  });

beforeEach(() => jest.mocked(systemAlert).mockClear());

test('a refused add keeps the screen and its choices, and can be tried again; a slow one runs once', async () => {
  const { addFood, navigation, answer } = draw(bread);
  fireEvent.press(screen.getByTestId('IncreaseMealButton'));
  await press('Add to Planner');
  await press('Add to Planner');
  expect(addFood).toHaveBeenCalledTimes(1);

  await answer(false);
  expect(navigation.goBack).not.toHaveBeenCalled();
  expect(screen.getByText('Dinner')).toBeTruthy();

  jest.spyOn(performance, 'now').mockReturnValueOnce(Number.MAX_SAFE_INTEGER);
  await press('Add to Planner');
  expect(addFood).toHaveBeenLastCalledWith(bread, {
    portion: 2,
    mealCategoryId: 2,
    planDate: '2024-06-03',
  });
  await answer(true);
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});

test('what was scanned leads back to the search, past the scanner', async () => {
  const { navigation, answer } = draw(bread, { fromBarcode: true });
  await press('Add to Planner');
  await answer(true);
  expect(navigation.popTo).toHaveBeenCalledWith('hv.food_search');
  expect(navigation.goBack).not.toHaveBeenCalled();
});

test('an answer that comes after the member has left closes no other screen', async () => {
  const { navigation, unmount, answer } = draw(bread);
  await press('Add to Planner');
  unmount();
  await answer(true);
  expect(navigation.goBack).not.toHaveBeenCalled();
});

test('with all Bonavit choices used, the member decides whether it counts as Zets', async () => {
  const { addFood, validateBonavit, navigation, answer } = draw(milk);
  validateBonavit.mockResolvedValue({ isValid: false });
  await press('Add to Planner');
  await pressInAlert('No, I’ll choose something else');
  expect(addFood).not.toHaveBeenCalled();
  await pressInAlert('Yes, count as Kivos');
  await answer(true);
  expect(addFood).toHaveBeenCalledTimes(1);
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});

test('a planned food is changed without a question, and removed after one', async () => {
  const planned = { ...milk, id: '5', planDate: '2024-06-03T00:00:00' };
  const { updateFood, removeFood, validateBonavit, navigation, answer } = draw(planned, { isEditMode: true });
  await press('Update');
  await answer(false);
  expect(updateFood).toHaveBeenCalledTimes(1);
  expect(validateBonavit).not.toHaveBeenCalled();

  await press('Remove item');
  expect(removeFood).not.toHaveBeenCalled();
  expect(systemAlert).toHaveBeenCalledWith(
    expect.objectContaining({ message: 'Would you like to remove Milk?' }),
  );
  await pressInAlert('Remove');
  await answer(true);
  expect(removeFood).toHaveBeenCalledWith(planned, '2024-06-03');
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});
