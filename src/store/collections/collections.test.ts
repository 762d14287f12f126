import type { EntityRef } from '../entities/entityActions';
import {
  COLLECTION_PARTITION_SET_AFTER,
  COLLECTION_PARTITION_SET_BEFORE,
  COLLECTION_SET_AT_OFFSET,
  COLLECTION_SET_PAGINATION,
  COLLECTION_SET_TOTAL,
  collectionAction,
  collectionClearAll,
  collectionClearIfContainsRef,
  collectionPartitionCheckComplete,
  collectionRemoveRefs,
  collectionUnshift,
} from './collectionActions';
import { communityPostsCollectionId, mealCategoryCollectionId, memberPodcasts } from './collectionIds';
import { collectionsReducer } from './collectionsReducer';

const ref = (id: number): EntityRef => ({ type: 'post', id });
const refs = (...ids: number[]) => ids.map(ref);
const at = (offset: number, ...ids: number[]) =>
  collectionAction(COLLECTION_SET_AT_OFFSET, 'list', { refs: refs(...ids), offset });
const after = (anchor: number | undefined, expectedCount: number, ...ids: number[]) =>
  collectionAction(COLLECTION_PARTITION_SET_AFTER, 'list', {
    refs: refs(...ids),
    expectedCount,
    afterRef: anchor === undefined ? undefined : ref(anchor),
  });
const before = (anchor: number, expectedCount: number, ...ids: number[]) =>
  collectionAction(COLLECTION_PARTITION_SET_BEFORE, 'list', {
    refs: refs(...ids),
    expectedCount,
    beforeRef: ref(anchor),
  });
const from = (offset: number) => collectionAction(COLLECTION_SET_PAGINATION, 'list', { offset });
const total = (count: number) => collectionAction(COLLECTION_SET_TOTAL, 'list', { total: count });

const run = (actions: { type: string }[]) => actions.reduce(collectionsReducer, undefined) ?? {};
const idsOf = (actions: { type: string }[]) => run(actions).list?.refs.map((entry) => entry?.id ?? null);

test.each([
  ['pages by position', [at(0, 1, 2), at(2, 3)], [1, 2, 3], { type: 'OFFSET', offset: 0 }],
  ['a page beyond leaves holes', [at(0, 1), at(3, 2)], [1, null, null, 2], { offset: 0 }],
  ['a page before moves the start', [from(5), at(5, 1), at(3, 2)], [2, null, 1], { offset: 3 }],
  ['a page that repeats the end of the last one', [at(0, 1, 2), at(2, 2, 3)], [1, 2, null, 3], { offset: 0 }],
  ['a page that is read anew', [at(0, 1, 2, 3), at(0, 2, 1)], [2, 1, 3], { offset: 0 }],
  ['an empty page changes nothing', [at(0)], [], { type: 'NONE' }],
  ['in front, with the total', [at(0, 1), total(5), collectionUnshift('list', ref(9))], [9, 1], { total: 6 }],
  [
    'removed, of any type',
    [at(0, 1, 2), total(2), collectionRemoveRefs('list', [{ id: 2 }])],
    [1],
    { total: 1 },
  ],
  [
    'a full cursor page, then a short one',
    [after(undefined, 2, 1, 2), after(2, 2, 3)],
    [1, 2, 3],
    { atBegin: true, atEnd: true },
  ],
  ['a cursor page whose anchor has gone', [after(undefined, 1, 1), after(7, 1, 8)], [1], { atEnd: false }],
  ['older items before the first', [after(undefined, 1, 5), before(5, 2, 4)], [4, 5], { atBegin: true }],
  [
    'a thread that is complete',
    [after(undefined, 1, 5), collectionPartitionCheckComplete('list', 1)],
    [5],
    { atEnd: true },
  ],
  [
    'cleared because it holds the item',
    [at(0, 1), collectionClearIfContainsRef('list', ref(1))],
    [],
    { type: 'NONE' },
  ],
])('%s', (_name, actions, ids, pagination) => {
  expect(idsOf(actions)).toEqual(ids);
  expect(run(actions).list?.pagination).toMatchObject(pagination);
});

test('positions and cursors do not mix until the list is cleared', () => {
  expect(() => run([after(undefined, 1, 1), at(0, 2)])).toThrow('pagination type "PARTITION"');
  expect(idsOf([after(undefined, 1, 1), collectionClearAll('list'), at(0, 2)])).toEqual([2]);
});

test('a wildcard reaches every list of the name; nothing changed is the same object', () => {
  const state = run([
    collectionUnshift(memberPodcasts({}), ref(1)),
    collectionUnshift(communityPostsCollectionId({ tags: 'a' }), ref(1)),
  ]);
  const cleared = collectionsReducer(state, collectionClearAll(communityPostsCollectionId()));
  expect(Object.entries(cleared).map(([id, { refs: held }]) => [id, held.length])).toEqual([
    ['memberPodcasts[&&&]', 1],
    ['communityPosts[a&&&&]', 0],
  ]);
  expect(collectionsReducer(state, collectionClearAll('nothing*'))).toBe(state);
  expect(collectionsReducer(state, collectionRemoveRefs(memberPodcasts({}), [{ id: 9 }]))).toBe(state);
  expect(mealCategoryCollectionId({ userId: 7, limit: 0 })).toBe('mealCategory[7&]');
});
