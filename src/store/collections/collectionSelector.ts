import { createSelector } from 'reselect';
import { type EntitiesState, resolveRef } from '../entities/entitiesReducer';
import type { Entity, EntityRef } from '../entities/entityActions';
import type { StoredType } from '../entities/entityTypes';
import type { RootState } from '../types';
import { type CollectionRecord, emptyCollection, type PaginationRecord } from './collectionReducer';

export type RefWithData<E> = EntityRef & { data: E | null };
type CollectionResult<E> = {
  entities: (E | null)[];
  entityRefs: (RefWithData<E> | null)[];
  pagination: PaginationRecord;
};

type CollectionsAndEntities = Pick<RootState, 'collections' | 'entities'>;

const emptyList: never[] = [];
const emptyResult: CollectionResult<never> = {
  entities: emptyList,
  entityRefs: emptyList,
  pagination: emptyCollection.pagination,
};

const isSameMaps = (a: EntitiesState, b: EntitiesState) =>
  Object.keys(a).length === Object.keys(b).length &&
  (Object.keys(a) as (keyof EntitiesState)[]).every((type) => a[type] === b[type]);

/** Reads a list with its records of the kinds named. Each screen makes its own, so that lists don't evict each other. */
export const makeCollectionSelector = <T extends StoredType = StoredType>(...kinds: T[]) => {
  const recordOf = (state: CollectionsAndEntities, { collectionId }: { collectionId: string }) =>
    state.collections[collectionId] as CollectionRecord | undefined;

  const typesOf = createSelector([recordOf], (record) => [
    ...new Set(record?.refs.flatMap((ref) => (ref ? [ref.type] : []))),
  ]);
  // Only the kinds that the list holds: a change to any other kind must not redraw it.
  const mapsOf = createSelector(
    [typesOf, (state: CollectionsAndEntities) => state.entities],
    (types, entities): EntitiesState =>
      Object.fromEntries(types.map((type) => [type, entities[type as StoredType]])),
    { memoizeOptions: { resultEqualityCheck: isSameMaps } },
  );

  return createSelector([recordOf, mapsOf], (record, maps): CollectionResult<Entity<T>> => {
    if (!record) return emptyResult;
    const { refs, pagination } = record;
    if (refs.length === 0) return { entities: emptyList, entityRefs: emptyList, pagination };
    const entities = refs.map((ref) => (ref && resolveRef(maps, ref, kinds)) ?? null);
    return {
      entities,
      entityRefs: refs.map((ref, index) => ref && { ...ref, data: entities[index] ?? null }),
      pagination,
    };
  });
};

/** Shared, for one-off reads inside thunks. */
export const getEntitiesFromCollection = makeCollectionSelector();
