import type { Action, Payloads } from '../actions';
import type { EntityId, EntityRef } from '../entities/entityActions';
import type { EntityType } from '../entities/entityTypes';
import type { CollectionRecord, Hole, PaginationRecord } from './collectionReducer';

export const COLLECTION_CLEAR_ALL = 'collectionActions/CLEAR_ALL';
export const COLLECTION_REMOVE_REFS = 'collectionActions/REMOVE_REFS';
export const COLLECTION_UNSHIFT = 'collectionActions/UNSHIFT';
export const COLLECTION_CLEAR_IF_CONTAINS_REF = 'collectionActions/CLEAR_IF_CONTAINS_REF';
export const COLLECTION_PARTITION_CHECK_COMPLETE = 'collectionActions/PARTITION_CHECK_COMPLETE';
export const COLLECTION_SET_AT_OFFSET = 'collectionActions/SET_AT_OFFSET';
export const COLLECTION_REPLACE = 'collectionActions/REPLACE';
export const COLLECTION_PARTITION_SET_AFTER = 'collectionActions/PARTITION_SET_AFTER';
export const COLLECTION_PARTITION_SET_BEFORE = 'collectionActions/PARTITION_SET_BEFORE';
export const COLLECTION_SET_TOTAL = 'collectionActions/SET_TOTAL';
export const COLLECTION_SET_PAGINATION = 'collectionActions/SET_PAGINATION';

/** The fields of `meta` that route an action to a list, and to a window onto it. */
export const META_PROP_COLLECTION = 'collectionId';
export const META_PROP_PAGINATION_VIEW = 'paginationView';

/** What a reference must match; an absent field matches any. */
export type RefPattern = { type?: EntityType; id?: EntityId };

export type CollectionPayloads = {
  [COLLECTION_CLEAR_ALL]: undefined;
  [COLLECTION_REMOVE_REFS]: { refs: RefPattern[] };
  [COLLECTION_UNSHIFT]: { refs: EntityRef[] };
  [COLLECTION_CLEAR_IF_CONTAINS_REF]: { ref: EntityRef };
  [COLLECTION_PARTITION_CHECK_COMPLETE]: { total: number };
  [COLLECTION_SET_AT_OFFSET]: { refs: (EntityRef | Hole)[]; offset: number };
  [COLLECTION_REPLACE]: { refs?: (EntityRef | Hole)[]; pagination?: CollectionRecord['pagination'] };
  [COLLECTION_PARTITION_SET_AFTER]: {
    refs: EntityRef[];
    expectedCount?: number;
    afterRef?: EntityRef;
    assumeAtBegin?: boolean;
  };
  [COLLECTION_PARTITION_SET_BEFORE]: { refs: EntityRef[]; expectedCount?: number; beforeRef?: EntityRef };
  [COLLECTION_SET_TOTAL]: { total: number | null };
  [COLLECTION_SET_PAGINATION]: Partial<PaginationRecord>;
};

declare module '../actions' {
  interface Payloads extends CollectionPayloads {}
}

export const collectionAction = <T extends keyof CollectionPayloads>(
  type: T,
  collectionId: string,
  payload: Payloads[T],
) => ({ type, payload, meta: { [META_PROP_COLLECTION]: collectionId } }) as unknown as Action<T>;

export const collectionClearAll = (collectionId: string) =>
  collectionAction(COLLECTION_CLEAR_ALL, collectionId, undefined);

export const collectionRemoveRefs = (collectionId: string, refs: RefPattern[]) =>
  collectionAction(COLLECTION_REMOVE_REFS, collectionId, { refs });

export const collectionUnshift = (collectionId: string, refs: EntityRef | EntityRef[]) =>
  collectionAction(COLLECTION_UNSHIFT, collectionId, { refs: Array.isArray(refs) ? refs : [refs] });

export const collectionClearIfContainsRef = (collectionId: string, ref: EntityRef) =>
  collectionAction(COLLECTION_CLEAR_IF_CONTAINS_REF, collectionId, { ref });

export const collectionPartitionCheckComplete = (collectionId: string, total: number) =>
  collectionAction(COLLECTION_PARTITION_CHECK_COMPLETE, collectionId, { total });
