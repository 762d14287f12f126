import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { createStoreInstance } from '@/app/store';
import { connectionChange } from '@/store/slices/network';
import { renderInScreen } from '../../../tests/renderInScreen';
import { ArticleList, type ArticleListProps } from './ArticleList';

jest.mock('@/platform/accessibility/useScreenReaderEnabled', () => ({ useScreenReaderEnabled: () => false }));
jest.useFakeTimers();

type Article = { id: string };
const articles = (count: number): Article[] =>
  Array.from({ length: count }, (_, index) => ({ id: `a${index}` }));

const open = (props: Partial<ArticleListProps<Article>> = {}) => {
  const store = createStoreInstance(() => undefined);
  const loadMore = jest.fn();
  const element = (changed: Partial<ArticleListProps<Article>> = {}) => (
    <Provider store={store as never}>
      <ArticleList
        items={articles(7)}
        renderItem={({ item }) => <Text>{'pageId' in item ? 'skeleton' : item.id}</Text>}
        isLoading={false}
        pagination={{ total: 20 }}
        loadMore={loadMore}
        skeletonPageId="hv.features"
        listTestID="list"
        {...props}
        {...changed}
      />
    </Provider>
  );
  const { rerender } = renderInScreen(element());
  const list = () => screen.getByTestId('list');
  return {
    loadMore,
    list,
    change: (changed: Partial<ArticleListProps<Article>>) => rerender(element(changed)),
    reachEnd: () => fireEvent(list(), 'endReached'),
    scroll: () => fireEvent(list(), 'momentumScrollBegin'),
    connect: (isConnected: boolean) => act(() => void store.dispatch(connectionChange({ isConnected }))),
  };
};

test('one page per scroll, while there are more', () => {
  const { loadMore, reachEnd, scroll, change } = open();
  reachEnd();
  reachEnd();
  expect(loadMore).toHaveBeenCalledTimes(1);
  scroll();
  expect(loadMore).toHaveBeenCalledTimes(2);
  for (const props of [{ pagination: { total: 7 } }, { pagination: null }, { isLoading: true }]) {
    change(props);
    scroll();
    reachEnd();
  }
  expect(loadMore).toHaveBeenCalledTimes(2);
});

test('the end reached offline counts once the connection is back', () => {
  const { loadMore, reachEnd, connect } = open();
  connect(false);
  reachEnd();
  expect(loadMore).not.toHaveBeenCalled();
  connect(true);
  connect(false);
  connect(true);
  expect(loadMore).toHaveBeenCalledTimes(1);
});

test('skeletons stand in for the first page and a new search, not for a further page', () => {
  const { change, reachEnd } = open({ isLoading: true });
  expect(screen.getAllByText('skeleton')).toHaveLength(8);
  change({ isLoading: false });
  reachEnd();
  change({ isLoading: true });
  expect(screen.queryByText('skeleton')).toBeNull();
  change({ isLoading: false });
  change({ isLoading: true });
  expect(screen.getAllByText('skeleton')).toHaveLength(8);
});

test.each(['resolve', 'reject'] as const)(
  'a refresh that %ss ends, and the next page waits for a scroll',
  async (end) => {
    let settle = () => {};
    const refresh = () =>
      new Promise<void>((resolve, reject) => {
        settle = { resolve, reject }[end];
      });
    const { list, loadMore, reachEnd } = open({ refresh });
    const control = () => list().props.refreshControl.props;
    act(() => void control().onRefresh());
    expect(control().refreshing).toBe(true);
    await act(async () => settle());
    expect(control().refreshing).toBe(false);
    reachEnd();
    expect(loadMore).not.toHaveBeenCalled();
  },
);

test('an empty list says so', () => {
  const { change } = open({ items: [], emptyTitle: 'Nothing here' });
  expect(screen.getByText('Nothing here')).toBeTruthy();
  change({ emptyTitle: () => <Text>Nothing at all</Text> });
  expect(screen.getByText('Nothing at all')).toBeTruthy();
});
