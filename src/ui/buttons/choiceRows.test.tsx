import { fireEvent, screen } from '@testing-library/react-native';
import { renderInScreen } from '@tests/harness';
import { ChoiceButtonRow } from './ChoiceButtonRow';
import { MultiChoiceButtonRow } from './MultiChoiceButtonRow';

const onChildSelected = jest.fn();
const row = { labels: ['Tea', 'Milk'], testTag: 'Drink', onChildSelected };

test.each([
  ['a single choice stays', () => <ChoiceButtonRow {...row} selectedItem={1} />, [0, 1]],
  [
    'one that may be taken back goes',
    () => <ChoiceButtonRow {...row} selectedItem={1} unselectable />,
    [0, -1],
  ],
  ['one of several goes', () => <MultiChoiceButtonRow {...row} selectedItems={[1]} />, [[1, 0], []]],
])('tapped again, %s', (_, draw, told) => {
  onChildSelected.mockClear();
  renderInScreen(draw());
  fireEvent.press(screen.getByTestId('Drink0'));
  fireEvent.press(screen.getByTestId('Drink1'));
  expect(onChildSelected.mock.calls.map(([choice]) => choice)).toEqual(told);
});
