import { act, fireEvent, screen } from '@testing-library/react-native';
import { openAppAs, settle } from '@tests/harness';
import { FoodSearchContainer } from './FoodSearchContainer';

test('an own food that was created after a search shows among My foods', async () => {
  const { navigation, showScreen } = await openAppAs('group');
  await showScreen(FoodSearchContainer, {});
  const box = () => screen.getByTestId('FoodSearchField');
  fireEvent.changeText(box(), 'quince');
  fireEvent(box(), 'submitEditing');
  await settle();
  expect(screen.queryByTestId('MyFoodsTab')).toBeNull();

  fireEvent.press(screen.getByTestId('CreateOwnFoodButton'));
  const [, { passProps = {} } = {}] = navigation.showModal.mock.lastCall ?? [];
  act(() => (passProps as { onAddCustomFoodSuccess: () => void }).onAddCustomFoodSuccess());
  await settle();
  expect(screen.getByTestId('MyFoodsTab')).toBeSelected();
  expect(screen.getByText('Gran’s apple cake')).toBeTruthy();
  expect(box().props.value).toBe('');
  expect(screen.queryByTestId('CancelSearch')).toBeNull();
});
