import { createSelector } from 'reselect';
import { createAction, isAction } from '../actions';
import type { Entity } from '../entities/entityActions';
import type { StoredType } from '../entities/entityTypes';
import type { Reducer, RootState } from '../types';
import { META_PROP_PAGINATION_VIEW } from './collectionActions';
import { paginationTypes } from './collectionReducer';
import { makeCollectionSelector, type RefWithData } from './collectionSelector';
import type { CollectionViewId } from './collectionViewIds';

const SHOW_WINDOW = 'paginationViewActions/SHOW_WINDOW';

/** A screen's window onto a list: the positions `offset` to `offset + limit - 1`. */
type PaginationView = { collection: string; offset: number; limit: number };
export type PaginationViewsState = Partial<Record<CollectionViewId, PaginationView>>;

declare module '../actions' {
  interface Payloads {
    [SHOW_WINDOW]: PaginationView & { extend: boolean };
  }
}

/** With `extend`, a later page widens the window up to its own end; any other page becomes the window. */
export const showWindow = (target: CollectionViewId, page: PaginationView, extend: boolean) =>
  createAction(SHOW_WINDOW, { ...page, extend }, { [META_PROP_PAGINATION_VIEW]: target });

const initialState: PaginationViewsState = {};

export const paginationViewsReducer: Reducer<PaginationViewsState> = (state = initialState, action) => {
  const target = action.meta?.[META_PROP_PAGINATION_VIEW] as CollectionViewId | undefined;
  if (!target || !isAction(action, SHOW_WINDOW)) return state;

  const { extend, ...page } = action.payload;
  const held = state[target];
  const heldEnd = held ? held.offset + held.limit : 0;
  const continues = extend && held?.collection === page.collection && page.offset > held.offset;
  const next = continues
    ? { ...held, limit: Math.max(heldEnd, page.offset + page.limit) - held.offset }
    : page;
  const isSame =
    held?.collection === next.collection && held.offset === next.offset && held.limit === next.limit;
  return isSame ? state : { ...state, [target]: next };
};

type PaginationViewResult<E> = {
  /** One entry for each position of the window; null where nothing is held. */
  entityRefs: (RefWithData<E> | null)[];
  entities: E[];
  allEntityRefs: (RefWithData<E> | null)[];
  pagination: {
    total?: number | null;
    offset: number;
    limit: number;
    before: { count: number; atBegin: boolean };
    after?: { count: number; atEnd: boolean };
  };
};

export const makeCollectionPaginationViewSelector = <T extends StoredType = StoredType>(
  viewId: CollectionViewId,
  ...kinds: T[]
) => {
  const selectCollection = makeCollectionSelector(...kinds);
  const viewOf = (state: Pick<RootState, 'view'>) => state.view.collectionPagination[viewId];
  const collectionOf = (state: RootState) =>
    selectCollection(state, { collectionId: viewOf(state)?.collection ?? '' });

  return createSelector([viewOf, collectionOf], (view, collection): PaginationViewResult<Entity<T>> => {
    const { offset = 0, limit = 0 } = view ?? {};
    const { entityRefs: held, pagination } = collection;
    const isPaged = pagination.type === paginationTypes.PAGINATION_OFFSET;
    const first = offset - (isPaged ? (pagination.offset ?? 0) : 0);
    const entityRefs = Array.from({ length: limit }, (_, index) => held[first + index] ?? null);
    const shared = { total: pagination.total, offset, limit };

    const isRun = pagination.type === paginationTypes.PAGINATION_PARTITION;
    let after: { count: number; atEnd: boolean } | undefined;
    if (isRun) {
      const count = Math.max(held.length - (limit + offset), 0);
      after = { count, atEnd: count === 0 && pagination.atEnd === true };
    } else if (pagination.total !== null) {
      const count = Number(pagination.total) - (offset + limit);
      after = { count, atEnd: count <= 0 };
    }
    const atBegin = offset === 0 && (!isRun || pagination.atBegin === true);
    return {
      entityRefs,
      entities: entityRefs.flatMap((ref) => (ref?.data ? [ref.data] : [])),
      allEntityRefs: held,
      pagination: { ...shared, before: { count: offset, atBegin }, after },
    };
  });
};
