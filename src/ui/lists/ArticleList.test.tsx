import { act, fireEvent, screen } from '@testing-library/react-native';
import { openApp } from '@tests/harness';
import { Text } from 'react-native';
import { useLoad } from '../loading/useLoad';
import { ArticleList, type ArticleListProps } from './ArticleList';

jest.mock('@/platform/accessibility/useScreenReaderEnabled', () => ({ useScreenReaderEnabled: () => false }));
beforeEach(() => jest.useFakeTimers());

type Article = { id: string };
const longerThanTheScreen = Array.from({ length: 30 }, (_, index): Article => ({ id: `a${index}` }));

/** A request that the test ends by hand. */
const request = () => {
  let end = (_hasCome: boolean) => {};
  const ask = jest.fn(
    () =>
      new Promise<void>((resolve, reject) => {
        end = (hasCome) => (hasCome ? resolve() : reject(new Error('Server Error')));
      }),
  );
  return Object.assign(ask, { end: (hasCome = true) => act(async () => end(hasCome)) });
};

type Props = Partial<ArticleListProps<Article>> & { query?: string };

const Feed = ({ loadFirst, query, ...list }: Props & { loadFirst: () => Promise<void> }) => (
  <ArticleList
    load={useLoad(loadFirst, [query])}
    items={longerThanTheScreen}
    renderItem={({ item }) => <Text>{'pageId' in item ? 'skeleton' : item.id}</Text>}
    pagination={{ total: 50 }}
    skeletonPageId="hv.features"
    listTestID="list"
    {...list}
  />
);

const open = (props: Props = {}) => {
  const app = openApp();
  const [loadFirst, loadMore] = [request(), request()];
  const element = (changed: Props = {}) => (
    <Feed loadFirst={loadFirst} loadMore={loadMore} {...props} {...changed} />
  );
  const { rerender } = app.render(element());
  const list = () => screen.getByTestId('list');
  return {
    loadFirst,
    loadMore,
    list,
    change: (changed: Props) => rerender(element(changed)),
    reachEnd: () => fireEvent(list(), 'endReached'),
    scroll: () => fireEvent(list(), 'momentumScrollBegin'),
    connect: app.setConnected,
  };
};

const openLoaded = async (props?: Props) => {
  const opened = open(props);
  await opened.loadFirst.end();
  return opened;
};

test('one page per scroll, while there are more', async () => {
  const { loadMore, reachEnd, scroll, change } = await openLoaded();
  reachEnd();
  await loadMore.end();
  reachEnd();
  expect(loadMore).toHaveBeenCalledTimes(1);
  scroll();
  expect(loadMore).toHaveBeenCalledTimes(2);
  await loadMore.end();
  for (const props of [{ pagination: { total: 30 } }, { pagination: null }, { query: 'still loading' }]) {
    change(props);
    scroll();
    reachEnd();
  }
  expect(loadMore).toHaveBeenCalledTimes(2);
});

test.each([
  ['the rows that it has brought', [...longerThanTheScreen, { id: 'new' }], 2],
  ['the earlier rows', longerThanTheScreen, 1],
])('while a page still counts as loading, the end of %s is reached', async (_rows, items, pages) => {
  const { loadMore, reachEnd, scroll, change } = await openLoaded();
  reachEnd();
  change({ items });
  scroll();
  reachEnd();
  await loadMore.end();
  expect(loadMore).toHaveBeenCalledTimes(pages);
});

test('the end reached offline counts once the connection is back', async () => {
  const { loadMore, reachEnd, connect } = await openLoaded();
  connect(false);
  reachEnd();
  expect(loadMore).not.toHaveBeenCalled();
  connect(true);
  await loadMore.end();
  connect(false);
  connect(true);
  expect(loadMore).toHaveBeenCalledTimes(1);
});

test('skeletons stand in for the first page and a new search, not for a further page', async () => {
  const { loadFirst, loadMore, change, reachEnd } = open();
  expect(screen.getAllByText('skeleton')).toHaveLength(8);
  await loadFirst.end();
  reachEnd();
  expect(screen.queryByText('skeleton')).toBeNull();
  await loadMore.end();
  change({ query: 'soup' });
  expect(screen.getAllByText('skeleton')).toHaveLength(8);
});

test.each([true, false])(
  'a refresh ends (has come: %s), and the next page waits for a scroll',
  async (hasCome) => {
    const { list, loadFirst, loadMore, reachEnd } = await openLoaded();
    const control = () => list().props.refreshControl.props;
    act(() => control().onRefresh());
    expect(control().refreshing).toBe(true);
    await loadFirst.end(hasCome);
    expect(control().refreshing).toBe(false);
    expect(screen.getByText('a0')).toBeTruthy();
    reachEnd();
    expect(loadMore).not.toHaveBeenCalled();
  },
);

test('a row may tell its size when the list has already become shorter', async () => {
  const { change } = await openLoaded();
  let row = screen.getByText('a5');
  while (!row.props.onLayout && row.parent) row = row.parent;
  const { onLayout } = row.props;
  change({ items: longerThanTheScreen.slice(0, 2) });
  act(() => onLayout({ nativeEvent: { layout: { width: 400, height: 100 } } }));
  expect(screen.getAllByText(/^a/)).toHaveLength(2);
});

test('an empty list says so', async () => {
  const { change } = await openLoaded({ items: [], emptyTitle: 'Nothing here' });
  expect(screen.getByText('Nothing here')).toBeTruthy();
  change({ emptyTitle: () => <Text>Nothing at all</Text> });
  expect(screen.getByText('Nothing at all')).toBeTruthy();
});

test('a page that fails is not taken for the end, and is the one asked for again', async () => {
  const { loadFirst, loadMore, change, reachEnd } = open({ items: [], emptyTitle: 'Nothing here' });
  await loadFirst.end(false);
  expect(screen.queryByText('Nothing here')).toBeNull();
  fireEvent.press(screen.getByText('Try again'));
  await loadFirst.end();
  change({ items: longerThanTheScreen });
  reachEnd();
  await loadMore.end(false);
  expect(screen.getByText('a0')).toBeTruthy();
  fireEvent.press(screen.getByText('Try again'));
  await loadMore.end();
  expect(screen.queryByText('Try again')).toBeNull();
  expect([loadFirst.mock.calls.length, loadMore.mock.calls.length]).toEqual([2, 2]);
});
