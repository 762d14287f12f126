import type { RequestType } from '@/store/actions';
import {
  type Meanwhile,
  newestList,
  newestRecord,
  nothingSince,
  withMeanwhile,
} from '@/store/changesMeanwhile';
import {
  COLLECTION_PARTITION_SET_AFTER,
  COLLECTION_PARTITION_SET_BEFORE,
  COLLECTION_REPLACE,
  COLLECTION_SET_AT_OFFSET,
  COLLECTION_SET_TOTAL,
  collectionAction,
} from '@/store/collections/collectionActions';
import {
  type CollectionRecord,
  emptyCollection,
  type Hole,
  paginationTypes,
} from '@/store/collections/collectionReducer';
import { getEntitiesFromCollection } from '@/store/collections/collectionSelector';
import type { CollectionViewId } from '@/store/collections/collectionViewIds';
import { showWindow } from '@/store/collections/paginationViews';
import { resolveRef } from '@/store/entities/entitiesReducer';
import {
  addEntities,
  type Entity,
  type EntityId,
  type EntityMaps,
  type EntityRef,
} from '@/store/entities/entityActions';
import type { StoredType } from '@/store/entities/entityTypes';
import type { AppThunk, RootState } from '@/store/types';
import { getDefaultApiEntityTransform, type Storing } from './apiGetEntity';
import { checkAnswer, gapsOf } from './checkAnswer';
import type { GatewayId } from './gatewayIds';
import { apiGet, type RequestOptions } from './requests';
import type { Schema } from './schema';

/** As an offset: the position just after the items that the list holds. */
export const GET_NEXT = 'GET_NEXT' as const;
/** As an offset: the first page, or as much as the list holds. */
const GET_ANEW = 'GET_ANEW' as const;
/** No more is asked for at once. */
const LONGEST_PAGE = 100;

/** Query parameter `param` takes `value`, or else the field `key` of the list's item at that end. */
type Cursor = { param: string; key: string; value?: string | number };

export type PaginationParams = {
  limit?: number;
  offset?: number | typeof GET_NEXT | typeof GET_ANEW;
  /** Continues after the last held item. */
  from?: Cursor;
  /** A second parameter, taken from the same item. */
  andFrom?: Cursor;
  /** Continues before the first held item. */
  until?: Cursor;
  /** Anything else is sent as it is. */
  [param: string]: unknown;
};

/** For a list that is read anew while another screen may be showing it: that one keeps its length. */
export const nextOrAnew = (limit: number, loadMore: boolean): PaginationParams => ({
  limit,
  offset: loadMore ? GET_NEXT : GET_ANEW,
});

/** What the service answers with: the items, and where it pages, how many there are. */
export type CollectionAnswer<E = unknown> = {
  data: E[];
  pagination?: { limit?: number; offset?: number; total?: number | null };
};

/** Whether to ask the service, given the list as it is held and the page asked for. */
type CollectionCaching = (held: CollectionRecord, page: { limit?: number; offset?: number }) => boolean;

type ViewOption = { target: CollectionViewId; extend?: boolean };
type RowOf<A extends CollectionAnswer> = A['data'][number];
type Kind<T, Row> = T | ((item: Row) => T);

type GetCollectionOptions<T extends StoredType, A extends CollectionAnswer> = NoInfer<
  Storing<T, RowOf<A>> | { storeEntities: false; transformEntity?: undefined }
> & {
  /** `page(feed(…))`, or `page(list(…))` where a member's sums rest on the rows. */
  answer: Schema<A>;
  requestData?: Record<string, unknown> | null;
  requestOptions?: RequestOptions;
  entityType: Kind<T, RowOf<A>>;
  getId?: (item: RowOf<A>) => EntityId;
  /** False asks always; absent skips a page that is held already. */
  caching?: CollectionCaching | false;
  /** False keeps the references only. */
  storeEntities?: boolean;
  updatePaginationView?: ViewOption;
};

export type CollectionFetchResult<T extends StoredType, A = CollectionAnswer<Entity<T>>> = {
  entities: EntityMaps;
  meanwhile?: Meanwhile;
} & ({ fromCache: false; result: A } | { fromCache: true; result: CollectionAnswer<Entity<T>> });

/** For lists that come whole: ask until there is an answer. An item put in front meanwhile is none. */
export const collectionCachingNoPagination: CollectionCaching = ({ refs, pagination }) =>
  pagination.type === paginationTypes.PAGINATION_NONE
    ? typeof pagination.total !== 'number'
    : refs.length === 0 && pagination.total !== 0;

const defaultCaching: CollectionCaching = (held, { limit, offset }) => {
  if (limit === undefined || offset === undefined) return collectionCachingNoPagination(held, {});
  const { total, offset: heldFrom = 0, type } = held.pagination;
  if (type !== paginationTypes.PAGINATION_OFFSET) return collectionCachingNoPagination(held, {});
  const end = Math.min(offset + limit, total ?? Number.POSITIVE_INFINITY);
  if (offset < heldFrom || end > heldFrom + held.refs.length) return true;
  return held.refs.slice(offset - heldFrom, end - heldFrom).includes(null);
};

/** Where in the list an answer belongs; settled before the request, as the list may change meanwhile. */
type Placement = {
  query: Record<string, unknown>;
  limit?: number;
  offset: number;
  kind: 'whole' | 'offset' | 'after' | 'before';
  anchor?: EntityRef;
  startsAtBegin?: boolean;
};

const place = (
  { collections, entities }: RootState,
  collectionId: string,
  params: PaginationParams,
): Placement => {
  const held = collections[collectionId] ?? emptyCollection;
  const { offset, from, andFrom, until, ...others } = params;
  const length = offset === GET_ANEW ? Math.min(held.refs.length, LONGEST_PAGE) : 0;
  const limit = params.limit && Math.max(params.limit, length);
  const query: Record<string, unknown> = { ...others, limit };
  const cursorValue = ({ key, value }: Cursor, ref: EntityRef | undefined) =>
    value ?? (ref && (resolveRef(entities, ref, []) as Record<string, unknown> | undefined)?.[key]);

  if (from) {
    const anchor = held.refs.findLast((ref) => ref !== null) ?? undefined;
    query[from.param] = cursorValue(from, anchor);
    if (andFrom) query[andFrom.param] = cursorValue(andFrom, anchor);
    const startsAtBegin = from.value === undefined;
    return { query, limit, offset: held.refs.length, kind: 'after', anchor, startsAtBegin };
  }
  if (until) {
    const anchor = held.refs.find((ref) => ref !== null) ?? undefined;
    query[until.param] = cursorValue(until, anchor);
    return { query, limit, offset: 0, kind: 'before', anchor };
  }
  if (limit === undefined && offset === undefined) return { query, offset: 0, kind: 'whole' };

  const next = (held.pagination.offset ?? 0) + held.refs.length;
  const start = offset === GET_NEXT ? next : offset === GET_ANEW ? 0 : (offset ?? 0);
  if (offset !== undefined) query.offset = start;
  return { query, limit, offset: start, kind: 'offset' };
};

const storeItems =
  <Row>(
    items: Row[],
    entityType: Kind<StoredType, Row>,
    getId: (item: Row) => EntityId = (item) => (item as { id: EntityId }).id,
    transform: (item: Row) => unknown = (item) => item,
    meanwhile = nothingSince,
    store = true,
  ): AppThunk<{ refs: EntityRef[]; entities: EntityMaps }> =>
  (dispatch) => {
    const maps: Record<string, Record<string, unknown>> = {};
    const refs = items.map((item) => {
      const type = typeof entityType === 'function' ? entityType(item) : entityType;
      const id = getId(item);
      const ofType = maps[type] ?? {};
      const newest = newestRecord(type, id, transform(item) as Entity, meanwhile);
      if (newest !== undefined) ofType[String(id)] = newest;
      maps[type] = ofType;
      return { type, id };
    });
    const entities: EntityMaps = maps;
    if (store && refs.length > 0 && !meanwhile.isOutdated) dispatch(addEntities(entities));
    return { refs, entities };
  };

/** Only writes records into the entity store. */
export const addEntitiesFromApiData = <T extends StoredType, Row extends Entity<T>>(
  items: Row[],
  entityType: Kind<T, Row>,
  getId?: (item: Row) => EntityId,
  transform?: (item: Row) => Entity<T>,
  meanwhile?: Meanwhile,
) => storeItems(items, entityType, getId, transform, meanwhile);

/** Rows that were left out keep their places, or the next page would be asked for too early. */
const withHoles = (refs: EntityRef[], gaps: number[]) => {
  const placed: (EntityRef | Hole)[] = [...refs];
  for (const position of gaps) placed.splice(position, 0, null);
  return placed;
};

/** Where the service doesn't say how many there are, a page that isn't full is the last one. */
const totalAt = ({ kind, limit = 0, offset, anchor, startsAtBegin }: Placement, count: number) =>
  count < limit && (kind === 'offset' || (startsAtBegin && !anchor)) ? offset + count : undefined;

/** Lets the view that asked, if any, show the page it asked for. */
const showPage =
  (collection: string, offset: number, limit: number, view: ViewOption | undefined): AppThunk =>
  (dispatch) => {
    if (view) dispatch(showWindow(view.target, { collection, offset, limit }, view.extend === true));
  };

const applyAnswer =
  <T extends StoredType, A extends CollectionAnswer>(
    result: A,
    actionType: string,
    path: string,
    collectionId: string,
    placement: Placement,
    options: GetCollectionOptions<T, A>,
    meanwhile = nothingSince,
  ): AppThunk<CollectionFetchResult<T, A>> =>
  (dispatch, getState) => {
    const { kind, limit, offset, anchor, startsAtBegin } = placement;
    const { transformEntity } = options;
    const stamp = getDefaultApiEntityTransform(path, actionType);
    const { refs, entities } = dispatch(
      storeItems(
        result.data,
        options.entityType,
        options.getId,
        (item) => (transformEntity ? transformEntity(stamp(item)) : stamp(item)),
        meanwhile,
        options.storeEntities !== false,
      ),
    );
    const gaps = gapsOf(result.data);
    const placed = withHoles(refs, gaps);
    const finish = (): CollectionFetchResult<T, A> => {
      const length = limit ?? (kind === 'offset' ? placed : refs).length;
      dispatch(showPage(collectionId, offset, length, options.updatePaginationView));
      return { result, entities, fromCache: false, meanwhile };
    };
    if (meanwhile.isOutdated) return finish();

    const total = result.pagination?.total ?? totalAt(placement, placed.length);
    if (kind === 'whole') {
      const pagination = {
        type: paginationTypes.PAGINATION_NONE,
        total: (total ?? placed.length) - gaps.length,
      };
      dispatch(collectionAction(COLLECTION_REPLACE, collectionId, { refs, pagination }));
    } else if (kind === 'offset' && offset === 0 && options.caching === false) {
      // Read anew: what was held behind the first page may have moved or gone.
      const pagination = { type: paginationTypes.PAGINATION_OFFSET, offset, total };
      dispatch(collectionAction(COLLECTION_REPLACE, collectionId, { refs: placed, pagination }));
    } else {
      const expectedCount = limit && limit - gaps.length;
      if (kind === 'offset') {
        dispatch(collectionAction(COLLECTION_SET_AT_OFFSET, collectionId, { refs: placed, offset }));
      } else if (kind === 'after') {
        const payload = { refs, expectedCount, afterRef: anchor, assumeAtBegin: startsAtBegin };
        dispatch(collectionAction(COLLECTION_PARTITION_SET_AFTER, collectionId, payload));
      } else {
        const payload = { refs, expectedCount, beforeRef: anchor };
        dispatch(collectionAction(COLLECTION_PARTITION_SET_BEFORE, collectionId, payload));
      }
      if (typeof total === 'number') {
        dispatch(collectionAction(COLLECTION_SET_TOTAL, collectionId, { total }));
      }
    }
    const list = getState().collections[collectionId] ?? emptyCollection;
    const newest = newestList(collectionId, list, meanwhile);
    if (newest !== list) dispatch(collectionAction(COLLECTION_REPLACE, collectionId, newest));
    return finish();
  };

/** Puts an answer that is already at hand into a list, as if it had just been fetched. */
export const processApiGetCollectionResponse =
  <T extends StoredType, A extends CollectionAnswer>(
    answer: unknown,
    actionType: string,
    _gatewayKey: GatewayId,
    path: string,
    collectionId: string,
    paginationParams: PaginationParams,
    options: GetCollectionOptions<T, A>,
  ): AppThunk<CollectionFetchResult<T, A>> =>
  (dispatch, getState) => {
    const placement = place(getState(), collectionId, paginationParams);
    const result = checkAnswer(options.answer, answer, { name: actionType, method: 'get', url: path });
    return dispatch(applyAnswer(result, actionType, path, collectionId, placement, options));
  };

/**
 * Fetches a page of a list of server records: stores the records once, as entities, and their references in
 * the list, at the page's place. When the request fails the list stays as it was and the promise rejects.
 */
export const apiGetCollection =
  <K extends string, T extends StoredType, A extends CollectionAnswer>(
    actionType: RequestType<K, NoInfer<A>>,
    gatewayKey: GatewayId,
    path: string,
    collectionId: string,
    paginationParams: PaginationParams,
    options: GetCollectionOptions<T, A>,
  ): AppThunk<Promise<CollectionFetchResult<T, A>>> =>
  async (dispatch, getState) => {
    const held = getState().collections[collectionId] ?? emptyCollection;
    const placement = place(getState(), collectionId, paginationParams);
    const { kind, limit, offset, query } = placement;

    const { caching = defaultCaching } = options;
    const isCursor = kind === 'after' || kind === 'before';
    const page = kind === 'offset' ? { limit, offset } : {};
    const mustAsk = caching === false || (isCursor && !options.caching) || caching(held, page);
    if (!mustAsk) {
      const stored = getEntitiesFromCollection(getState(), { collectionId });
      dispatch(showPage(collectionId, offset, limit ?? held.refs.length, options.updatePaginationView));
      const data = stored.entities.flatMap((entity) => (entity ? [entity as Entity<T>] : []));
      return {
        result: { data, pagination: { total: held.pagination.total } },
        entities: {},
        fromCache: true,
      };
    }

    // What this page leaves open stays as the caller has it.
    const paging = Object.entries(query).filter(([, value]) => value !== undefined);
    const requestData = { ...options.requestData, ...Object.fromEntries(paging) };
    const { answer, meanwhile } = await withMeanwhile(
      JSON.stringify([collectionId, path, requestData]),
      dispatch(
        apiGet(actionType as string, gatewayKey, path, requestData, {
          ...options.requestOptions,
          answer: options.answer,
        }),
      ),
    );
    return dispatch(applyAnswer(answer, actionType, path, collectionId, placement, options, meanwhile));
  };
