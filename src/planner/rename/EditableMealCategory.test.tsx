import { fireEvent, screen } from '@testing-library/react-native';
import { holdTime, renderInScreen } from '@tests/harness';
import { getMessage } from '@/messages/catalogue';
import { EditableMealCategory } from './EditableMealCategory';

test('a name whose saving gets no answer can be changed after a while, and the new one saved', () => {
  const pass = holdTime();
  const save = jest.fn((_id: number, _name: string) => new Promise<boolean>(() => {}));
  renderInScreen(
    <EditableMealCategory mealCategory={{ id: 1, name: 'Lunch' } as never} updateMealTypes={save} />,
  );
  fireEvent.press(screen.getByText(getMessage('renameMealCategory.edit')));
  const input = () => screen.getByLabelText('Lunch');
  const saveAs = (name: string) => {
    fireEvent.changeText(input(), name);
    fireEvent.press(screen.getByText(getMessage('renameMealCategory.save')));
    fireEvent.press(screen.getByText(getMessage('renameMealCategory.alert.confirm')));
  };
  saveAs('Dinner');
  expect(input().props.editable).toBe(false);
  pass(10_000);
  saveAs('Supper');
  expect(save.mock.calls).toEqual([
    [1, 'Dinner'],
    [1, 'Supper'],
  ]);
});
