import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { type BoundFormProps, enhancedFormBinder } from '../../forms/core/enhancedFormBinder';
import { createFormStore } from '../../forms/core/formTestStore';
import { getMessage, hasMessage } from '../../messages/catalogue';
import { LocaleAndNavigationContext } from '../../platform/navigation/localeAndNavigation';
import type { RootState } from '../../store/types';
import { showNoNetworkOverlay } from '../content/showNoNetworkOverlay';
import { DataPickerHost } from './DataPickerHost';
import { hidePicker, showPicker } from './dataPicker';
import { PreviewInput } from './PreviewInput';
import { SearchInputContainer, type SearchInputProps } from './SearchInputContainer';
import { postSortOptions, SortBy } from './SortBy';

jest.mock('../content/showNoNetworkOverlay', () => ({ showNoNetworkOverlay: jest.fn() }));

const show = (element: ReactNode, isConnected = true) =>
  render(
    <Provider store={createFormStore({ network: { isConnected } } as Partial<RootState>) as never}>
      <LocaleAndNavigationContext value={{ getMessage, hasMessage, goToPage: jest.fn() } as never}>
        {element}
      </LocaleAndNavigationContext>
    </Provider>,
  );
const settle = () => act(async () => undefined);

test('the clear button empties the field before it tells', () => {
  const calls: string[] = [];
  const input = { value: ' ', onChange: (value: string) => calls.push(`changed to "${value}"`) };
  show(<PreviewInput input={input} showClear onClear={() => calls.push('cleared')} />);
  fireEvent.press(screen.getByLabelText('Clear text'));
  expect(calls).toEqual(['changed to ""', 'cleared']);
});

const SearchScreen = ({ handleSubmit, ...box }: BoundFormProps & Partial<SearchInputProps>) => (
  <SearchInputContainer {...box} handleSubmit={handleSubmit} placeholder="Search" showBarcodeButton />
);

const search = async (query: string) => {
  fireEvent.changeText(screen.getByLabelText('Search'), query);
  fireEvent(screen.getByLabelText('Search'), 'submitEditing');
  await settle();
};

test('a search is sent as typed, and cancelling sends it again without words', async () => {
  const onSubmit = jest.fn();
  const Search = enhancedFormBinder({ form: 'search', onSubmit })(SearchScreen);
  show(<Search />);
  await search('  ');
  expect(onSubmit).not.toHaveBeenCalled();
  expect(screen.getByLabelText('Barcode scanner')).toBeTruthy();
  await search(' egg');
  expect(onSubmit.mock.calls[0][0]).toEqual({ query: ' egg' });
  expect(screen.queryByLabelText('Barcode scanner')).toBeNull();
  fireEvent.press(screen.getByLabelText('Reset search'));
  await settle();
  expect(onSubmit.mock.calls[1][0].query ?? '').toBe('');
  expect(screen.queryByLabelText('Reset search')).toBeNull();
});

test('offline nothing is searched and the words stay', async () => {
  const onSubmit = jest.fn();
  const Search = enhancedFormBinder({ form: 'search', onSubmit })(SearchScreen);
  show(<Search />, false);
  await search('egg');
  expect(showNoNetworkOverlay).toHaveBeenCalled();
  expect(onSubmit).not.toHaveBeenCalled();
  expect(screen.getByLabelText('Search').props.value).toBe('egg');
});

test('only a confirmed choice changes the order', async () => {
  const onValueSelected = jest.fn();
  show(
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
