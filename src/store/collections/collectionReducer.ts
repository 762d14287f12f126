import { debugLog } from '@/platform/reporting/debugLog';
import type { EntityRef } from '../entities/entityActions';
import { handleActionsAsync } from '../handleActionsAsync';
import {
  COLLECTION_CLEAR_ALL,
  COLLECTION_CLEAR_IF_CONTAINS_REF,
  COLLECTION_PARTITION_CHECK_COMPLETE,
  COLLECTION_PARTITION_SET_AFTER,
  COLLECTION_PARTITION_SET_BEFORE,
  COLLECTION_REMOVE_REFS,
  COLLECTION_REPLACE,
  COLLECTION_SET_AT_OFFSET,
  COLLECTION_SET_PAGINATION,
  COLLECTION_SET_TOTAL,
  COLLECTION_UNSHIFT,
  type CollectionPayloads,
  type RefPattern,
} from './collectionActions';

export const paginationTypes = {
  PAGINATION_NONE: 'NONE',
  /** Pages by position. */
  PAGINATION_OFFSET: 'OFFSET',
  /** One unbroken run, extended at either end. */
  PAGINATION_PARTITION: 'PARTITION',
} as const;

const { PAGINATION_NONE, PAGINATION_OFFSET, PAGINATION_PARTITION } = paginationTypes;

export type PaginationRecord = {
  type: (typeof paginationTypes)[keyof typeof paginationTypes];
  /** Items on the server; null while it has not said. */
  total?: number | null;
  /** Server position of the first held reference. */
  offset?: number;
  atBegin?: boolean;
  atEnd?: boolean;
};

/** A position whose item has not been loaded. */
export type Hole = null;
export type CollectionRecord = { refs: (EntityRef | Hole)[]; pagination: PaginationRecord };

export const emptyCollection: CollectionRecord = { refs: [], pagination: { type: PAGINATION_NONE } };

const log = debugLog('collectionReducer');

const paginationErrorMessage = (actionType: string, kind: string): string =>
  `Received action "${actionType}" on a collection with pagination type "${kind}".\n` +
  "   You probably don't want to do this. Clear the pagination of this reducer or use a separate reducer";

const isSame = (ref: EntityRef | Hole, other: EntityRef | Hole) =>
  ref === other || (!!ref && !!other && ref.type === other.type && ref.id === other.id);

const matches = (ref: EntityRef | Hole, pattern: RefPattern) =>
  !!ref &&
  (pattern.type === undefined || pattern.type === ref.type) &&
  (pattern.id === undefined || pattern.id === ref.id);

const holdsExactly = ({ refs }: CollectionRecord, others: (EntityRef | Hole)[]) =>
  refs.length === others.length && refs.every((ref, index) => isSame(ref, others[index] ?? null));

const setAtOffset = (
  state: CollectionRecord,
  { refs, offset }: { refs: (EntityRef | Hole)[]; offset: number },
  total: number | null,
): CollectionRecord => {
  const heldFrom = state.pagination.offset ?? 0;
  const start = Math.min(offset, heldFrom);
  const length = Math.max(heldFrom - start + state.refs.length, offset - start + refs.length);
  const next: (EntityRef | Hole)[] = new Array(length).fill(null);
  state.refs.forEach((ref, index) => {
    next[heldFrom - start + index] = ref;
  });
  const from = offset - start;
  next.fill(null, from, from + refs.length);
  // A list that has grown since the last page repeats that one's end: each item keeps its first place.
  refs.forEach((ref, index) => {
    if (!next.some((placed) => isSame(placed, ref))) next[from + index] = ref;
  });
  return {
    refs: next,
    pagination: { ...state.pagination, total, type: PAGINATION_OFFSET, offset: start },
  };
};

const setAfter = (
  state: CollectionRecord,
  payload: CollectionPayloads[typeof COLLECTION_PARTITION_SET_AFTER],
  total: number | null,
): CollectionRecord => {
  const { refs, expectedCount = 1, afterRef, assumeAtBegin = true } = payload;
  const { pagination } = state;
  const beganAtStart = pagination.offset === 0 || pagination.type === PAGINATION_NONE;
  const atEnd = refs.length < expectedCount;
  if (!afterRef) {
    if (holdsExactly(state, refs)) return state;
    const atBegin = assumeAtBegin && beganAtStart;
    return { refs, pagination: { total, type: PAGINATION_PARTITION, atBegin, atEnd } };
  }
  const anchor = state.refs.findLastIndex((ref) => isSame(ref, afterRef));
  if (anchor < 0) {
    log(
      `afterRef ${afterRef.type}.${afterRef.id} not found in current state (probably due to simultaneous conflicting actions)`,
    );
    return state;
  }
  const atBegin = pagination.atBegin || beganAtStart;
  return {
    refs: [...state.refs.slice(0, anchor + 1), ...refs],
    pagination: { ...pagination, total, type: PAGINATION_PARTITION, atBegin, atEnd },
  };
};

const setBefore = (
  state: CollectionRecord,
  payload: CollectionPayloads[typeof COLLECTION_PARTITION_SET_BEFORE],
  total: number | null,
): CollectionRecord => {
  const { refs, expectedCount = 1, beforeRef } = payload;
  const atBegin = refs.length < expectedCount;
  if (!beforeRef) {
    if (holdsExactly(state, refs)) return state;
    return { refs, pagination: { total, type: PAGINATION_PARTITION, atBegin, atEnd: false } };
  }
  const anchor = state.refs.findIndex((ref) => isSame(ref, beforeRef));
  if (anchor < 0) {
    log(
      `beforeRef ${beforeRef.type}.${beforeRef.id} not found in current state (probably due to simultaneous conflicting actions)`,
    );
    return state;
  }
  const atEnd = state.pagination.atEnd ?? false;
  return {
    refs: [...refs, ...state.refs.slice(anchor)],
    pagination: { ...state.pagination, total, type: PAGINATION_PARTITION, atBegin, atEnd },
  };
};

const keptTotal = ({ pagination }: CollectionRecord) => pagination.total || null;

const refuse = ({ pagination }: CollectionRecord, kind: PaginationRecord['type'], actionType: string) => {
  if (pagination.type === kind) throw new Error(paginationErrorMessage(actionType, kind));
};

const withPagination = (state: CollectionRecord, changes: Partial<PaginationRecord>): CollectionRecord => ({
  ...state,
  pagination: { ...state.pagination, ...changes },
});

/** One list. What changes nothing gives back the very same record. */
export const collectionReducer = handleActionsAsync<CollectionRecord>(
  {
    [COLLECTION_SET_PAGINATION]: (state, { payload }) => withPagination(state, payload),
    [COLLECTION_SET_TOTAL]: (state, { payload: { total } }) => withPagination(state, { total }),
    [COLLECTION_REPLACE]: (state, { payload }) => ({
      refs: payload.refs ?? state.refs,
      pagination: payload.pagination ?? state.pagination,
    }),
    [COLLECTION_CLEAR_ALL]: () => emptyCollection,
    [COLLECTION_UNSHIFT]: ({ refs: held, pagination }, { payload: { refs } }) => {
      const { total } = pagination;
      return {
        refs: [...refs, ...held],
        pagination: typeof total === 'number' ? { ...pagination, total: total + refs.length } : pagination,
      };
    },
    [COLLECTION_REMOVE_REFS]: (state, { payload }) => {
      const refs = state.refs.filter((ref) => !payload.refs.some((pattern) => matches(ref, pattern)));
      const removed = state.refs.length - refs.length;
      if (removed === 0) return state;
      const total = keptTotal(state);
      return { refs, pagination: { ...state.pagination, total: total === null ? null : total - removed } };
    },
    [COLLECTION_CLEAR_IF_CONTAINS_REF]: (state, { payload }) =>
      state.refs.some((ref) => isSame(ref, payload.ref)) ? emptyCollection : state,
    [COLLECTION_SET_AT_OFFSET]: (state, { type, payload }) => {
      refuse(state, PAGINATION_PARTITION, type);
      return payload.refs.length === 0 ? state : setAtOffset(state, payload, keptTotal(state));
    },
    [COLLECTION_PARTITION_SET_AFTER]: (state, { payload }) => setAfter(state, payload, keptTotal(state)),
    [COLLECTION_PARTITION_SET_BEFORE]: (state, { payload }) => setBefore(state, payload, keptTotal(state)),
    [COLLECTION_PARTITION_CHECK_COMPLETE]: (state, { type, payload }) => {
      refuse(state, PAGINATION_OFFSET, type);
      return state.refs.length >= payload.total
        ? withPagination(state, { atBegin: true, atEnd: true })
        : state;
    },
  },
  emptyCollection,
);
