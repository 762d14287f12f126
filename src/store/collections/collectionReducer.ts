import { debugLog } from '@/platform/reporting/debugLog';
import type { EntityRef } from '../entities/entityActions';
import type { StoreAction } from '../types';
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

export const paginationErrorMessage = (actionType: string, kind: string): string =>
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
  keptTotal: number | null,
): CollectionRecord => {
  const heldFrom = state.pagination.offset ?? 0;
  const start = Math.min(offset, heldFrom);
  const length = Math.max(heldFrom - start + state.refs.length, offset - start + refs.length);
  const next: (EntityRef | Hole)[] = new Array(length).fill(null);
  state.refs.forEach((ref, index) => {
    next[heldFrom - start + index] = ref;
  });
  refs.forEach((ref, index) => {
    next[offset - start + index] = ref;
  });
  return {
    refs: next,
    pagination: { ...state.pagination, total: keptTotal, type: PAGINATION_OFFSET, offset: start },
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

/** One list. What changes nothing gives back the very same record. */
export const collectionReducer = (
  state: CollectionRecord = emptyCollection,
  action: StoreAction,
): CollectionRecord => {
  const { pagination } = state;
  const keptTotal = pagination.total || null;
  const payloadOf = <T extends keyof CollectionPayloads>(_type: T) => action.payload as CollectionPayloads[T];
  const refuse = (kind: PaginationRecord['type']) => {
    if (pagination.type === kind) throw new Error(paginationErrorMessage(action.type, kind));
  };

  switch (action.type) {
    case COLLECTION_SET_PAGINATION:
      return { ...state, pagination: { ...pagination, ...payloadOf(COLLECTION_SET_PAGINATION) } };
    case COLLECTION_SET_TOTAL:
      return { ...state, pagination: { ...pagination, total: payloadOf(COLLECTION_SET_TOTAL).total } };
    case COLLECTION_REPLACE: {
      const replaced = payloadOf(COLLECTION_REPLACE);
      return { refs: replaced.refs ?? state.refs, pagination: replaced.pagination ?? pagination };
    }
    case COLLECTION_CLEAR_ALL:
      return emptyCollection;
    case COLLECTION_UNSHIFT: {
      const { refs } = payloadOf(COLLECTION_UNSHIFT);
      const { total } = pagination;
      return {
        refs: [...refs, ...state.refs],
        pagination: typeof total === 'number' ? { ...pagination, total: total + refs.length } : pagination,
      };
    }
    case COLLECTION_REMOVE_REFS: {
      const { refs: patterns } = payloadOf(COLLECTION_REMOVE_REFS);
      const refs = state.refs.filter((ref) => !patterns.some((pattern) => matches(ref, pattern)));
      const removed = state.refs.length - refs.length;
      if (removed === 0) return state;
      return { refs, pagination: { ...pagination, total: keptTotal === null ? null : keptTotal - removed } };
    }
    case COLLECTION_CLEAR_IF_CONTAINS_REF: {
      const { ref: wanted } = payloadOf(COLLECTION_CLEAR_IF_CONTAINS_REF);
      return state.refs.some((ref) => isSame(ref, wanted)) ? emptyCollection : state;
    }
    case COLLECTION_SET_AT_OFFSET: {
      refuse(PAGINATION_PARTITION);
      const page = payloadOf(COLLECTION_SET_AT_OFFSET);
      return page.refs.length === 0 ? state : setAtOffset(state, page, keptTotal);
    }
    case COLLECTION_PARTITION_SET_AFTER:
      return setAfter(state, payloadOf(COLLECTION_PARTITION_SET_AFTER), keptTotal);
    case COLLECTION_PARTITION_SET_BEFORE:
      return setBefore(state, payloadOf(COLLECTION_PARTITION_SET_BEFORE), keptTotal);
    case COLLECTION_PARTITION_CHECK_COMPLETE: {
      refuse(PAGINATION_OFFSET);
      const isComplete = state.refs.length >= payloadOf(COLLECTION_PARTITION_CHECK_COMPLETE).total;
      return isComplete ? { ...state, pagination: { ...pagination, atBegin: true, atEnd: true } } : state;
    }
    default:
      return state;
  }
};
