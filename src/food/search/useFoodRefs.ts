import { useState } from 'react';
import { createSelector } from 'reselect';
import type { CollectionRecord } from '@/store/collections/collectionReducer';
import { resolveRef } from '@/store/entities/entitiesReducer';
import type { EntityRef } from '@/store/entities/entityActions';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/types';

const noRefs: CollectionRecord['refs'] = [];

const isSameList = (a: EntityRef[], b: EntityRef[]) =>
  a.length === b.length && a.every((ref, index) => ref.id === b[index]?.id && ref.type === b[index]?.type);

const makeFoodRefsSelector = () =>
  createSelector(
    [
      (state: RootState, collectionId: string) => state.collections[collectionId]?.refs ?? noRefs,
      (state: RootState) => state.entities,
    ],
    // Deleted foods leave an empty record behind.
    (refs, entities) => refs.filter((ref) => ref !== null && Boolean(resolveRef(entities, ref, []))),
    { memoizeOptions: { resultEqualityCheck: isSameList } },
  ) as (state: RootState, collectionId: string) => EntityRef[];

/** The foods of a list, as references: only a change of the list itself draws it again. */
export const useFoodRefs = (collectionId: string): EntityRef[] => {
  const [selectRefs] = useState(makeFoodRefsSelector);
  return useAppSelector((state) => selectRefs(state, collectionId));
};
