import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { renderInScreen } from '@tests/harness';
import { Keyboard } from 'react-native';
import { DataPickerHost } from './DataPickerHost';
import { hidePicker, showPicker } from './dataPicker';
import { PreviewInput } from './PreviewInput';
import { postSortOptions, SortBy } from './SortBy';

const settle = () => act(async () => undefined);

test('the clear button empties the field before it tells', () => {
  const calls: string[] = [];
  const input = { value: ' ', onChange: (value: string) => calls.push(`changed to "${value}"`) };
  renderInScreen(<PreviewInput input={input} showClear onClear={() => calls.push('cleared')} />);
  fireEvent.press(screen.getByLabelText('Clear text'));
  expect(calls).toEqual(['changed to ""', 'cleared']);
});

test('only a confirmed choice changes the order, and no keyboard covers the wheels', async () => {
  const onValueSelected = jest.fn();
  const hideKeyboard = jest.spyOn(Keyboard, 'dismiss');
  renderInScreen(
    <>
      <SortBy options={postSortOptions} onValueSelected={onValueSelected} />
      <DataPickerHost />
    </>,
  );
  const choose = async (button: string) => {
    fireEvent.press(screen.getByLabelText('Sort by', { exact: true }));
    await settle();
    fireEvent.press(screen.getByText('Most liked'));
    fireEvent.press(screen.getByText(button));
    await settle();
  };
  await choose('Cancel');
  expect(hideKeyboard).toHaveBeenCalled();
  expect(onValueSelected).not.toHaveBeenCalled();
  await choose('Done');
  expect(onValueSelected).toHaveBeenCalledWith({ title: 'Most liked', value: '-likesCount' });
  expect(screen.getByText('Most liked')).toBeTruthy();
});

test('a picker without a host fails, a second tap opens no other, and a hidden one is a choice not made', async () => {
  await expect(showPicker({ data: [['a']] })).rejects.toThrow();
  render(<DataPickerHost />);
  let answer: Promise<unknown> | undefined;
  await act(async () => {
    answer = showPicker({ data: [['a']], title: 'First' });
    await showPicker({ data: [['a']], title: 'Second' });
  });
  expect(screen.getByText('First')).toBeTruthy();
  act(hidePicker);
  await expect(answer).resolves.toEqual({ type: 'cancel', value: [] });
});
