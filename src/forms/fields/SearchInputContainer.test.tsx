import { fireEvent, screen } from '@testing-library/react-native';
import { openApp, settle } from '@tests/harness';
import type { ReactElement } from 'react';
import { showNoNetworkOverlay } from '@/ui/network/showNoNetworkOverlay';
import { type BoundFormProps, enhancedFormBinder } from '../state/enhancedFormBinder';
import { SearchInputContainer, type SearchInputProps } from './SearchInputContainer';

jest.mock('@/ui/network/showNoNetworkOverlay', () => ({ showNoNetworkOverlay: jest.fn() }));

const show = (element: ReactElement, isConnected = true) => {
  const app = openApp();
  app.setConnected(isConnected);
  app.render(element);
};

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
