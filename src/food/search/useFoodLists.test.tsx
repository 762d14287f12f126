import { act } from '@testing-library/react-native';
import { club, openAppAs, settle } from '@tests/harness';
import { FOOD_TAB_IDS } from '@/common/diary/records';
import { setEntity } from '@/store/entities/entityActions';
import { connectionChange } from '@/store/slices/network';
import { useFoodLists } from './useFoodLists';

/** What the service holds, by list: its path's end, or the words of a search. */
let held: Record<string, string[]>;

beforeEach(() => {
  held = { recent: ['tea', 'egg'], all: [], 'custom-foods': ['pie', 'jam'], soup: ['broth'] };
  club.answer('GET /food/', ({ call, query: { limit, offset, query } }) => {
    const names = held[query ?? call.split('/').at(-1) ?? ''];
    if (!names) return { status: 500 };
    const data = names.map((id) => ({
      id,
      name: id,
      vittaraCategory: 0,
      portionId: id,
      productDetails: { id },
    }));
    const page = data.slice(Number(offset), Number(offset) + Number(limit));
    return { body: { data: page, pagination: { total: data.length } } };
  });
});

const open = async (isConnected = true) => {
  const { store, setConnected, renderHook } = await openAppAs('group');
  setConnected(isConnected);
  const { result } = renderHook(useFoodLists);
  await settle();
  return {
    store,
    lists: () => result.current,
    shown: () => {
      const { foods, load } = result.current;
      const state = load.nextPage ?? load.status;
      return [foods.map(({ id }) => String(id).replace('foods-', '')).join(' '), state];
    },
    run: async (change: () => void) => {
      act(change);
      await settle();
    },
  };
};

test('opens on the recent foods; a search takes their place until it is cancelled', async () => {
  const { lists, shown, run } = await open();
  expect(shown()).toEqual(['tea egg', 'loaded']);
  await run(() => lists().search('soup'));
  expect(shown()).toEqual(['broth', 'loaded']);
  await run(() => lists().endSearch());
  expect(shown()).toEqual(['tea egg', 'loaded']);
});

test('a failed search shows no other results, and can be tried again', async () => {
  const { lists, shown, run } = await open();
  await run(() => lists().search('soup'));
  await run(() => lists().search('bread'));
  expect(shown()).toEqual(['', 'failed']);
  held.bread = ['roll'];
  await run(() => lists().load.retry());
  expect(shown()).toEqual(['roll', 'loaded']);
});

test('recent foods stay on the screen while they are read again, but not after a failure', async () => {
  const { lists, shown, run } = await open();
  await run(() => lists().search('soup'));
  held = {};
  act(() => lists().endSearch());
  expect(shown()).toEqual(['tea egg', 'loading']);
  await settle();
  expect(shown()).toEqual(['', 'failed']);
});

test('offline asks for nothing and catches up once online', async () => {
  const { store, shown, run } = await open(false);
  expect([shown(), club.calls().length]).toEqual([['', 'offline'], 0]);
  await run(() => store.dispatch(connectionChange({ isConnected: true })));
  expect(shown()).toEqual(['tea egg', 'loaded']);
});

test('a next page that fails leaves the list, and is the one asked for again', async () => {
  held.recent = Array.from({ length: 31 }, (_, index) => `food${index}`);
  const { lists, shown, run } = await open();
  expect(lists().foods).toHaveLength(30);
  const { recent } = held;
  held = {};
  await run(() => lists().loadMore());
  expect([lists().foods.length, shown()[1]]).toEqual([30, 'failed']);
  held = { recent };
  await run(() => lists().load.retry());
  expect([lists().foods.length, shown()[1]]).toEqual([31, 'loaded']);
});

test('own foods skip a deleted one', async () => {
  const { store, lists, shown, run } = await open();
  await run(() => lists().onChangeTab(FOOD_TAB_IDS.CUSTOM));
  await run(() => store.dispatch(setEntity('customFood', 'pie', null)));
  expect(shown()).toEqual(['jam', 'loaded']);
});
