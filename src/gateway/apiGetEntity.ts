import type { RequestType } from '@/store/actions';
import { fromAnswer, type Meanwhile, newestRecord, withMeanwhile } from '@/store/changesMeanwhile';
import { getEntity, recordsOf } from '@/store/entities/entitiesReducer';
import {
  type Entity,
  type EntityId,
  type EntityMap,
  type MergeFunction,
  type Stamp,
  type StrayFields,
  setEntity,
  setEntityViewRef,
} from '@/store/entities/entityActions';
import type { StoredType } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import type { GatewayId } from './gatewayIds';
import { apiGet, type RequestOptions } from './requests';
import { orEmpty, type Schema } from './schema';

/** For a record that the caller knows by something other than its id, such as a recipe by its slug. */
type EntityFinder<E> = { findEntity: (entity: E) => boolean; getId: (entity: E) => EntityId };

/** What comes is stored as it is only where it is the kind's record; anything else must be made into that. */
export type Storing<T extends StoredType, Data> = {
  transformEntity?: (data: Data & Stamp) => Entity<T>;
} & ([Data, StrayFields<T, Data>] extends [Entity<T>, never] ? unknown : { transformEntity: unknown });

type GetEntityOptions<T extends StoredType, Data> = NoInfer<Storing<T, Data>> & {
  /** `wrapped(…)` or `bare(…)`. */
  answer: Schema<{ data: Data }>;
  requestData?: unknown;
  requestOptions?: RequestOptions;
  /** Whether to ask the service although there may be a stored record; absent: only when there is none. */
  caching?:
    | ((entity: Entity<T> | undefined, type: T, id: EntityId | EntityFinder<Entity<T>>) => boolean)
    | false
    | null;
  /** Path of the page slot that shows the record. */
  updateEntityView?: string | { target: string; immediateUpdate?: boolean } | null;
  /** Sees the checked answer before anything is stored. */
  transformResponse?: NoInfer<(answer: { data: Data }) => { data: Data }> | null;
  mergeExisting?: boolean | MergeFunction<T, Entity<T>>;
};

export const getDefaultApiEntityTransform =
  (path: string, actionType: string) =>
  <E>(entity: E): E & Stamp => ({
    ...entity,
    _source: { type: 'api', path, actionType },
    _updated: Date.now(),
  });

const isFinder = <E>(id: EntityId | EntityFinder<E>): id is EntityFinder<E> => typeof id === 'object';

/** One server record: the stored one where it will do, else a fetched one, which is then stored. */
export const apiGetEntity =
  <K extends string, T extends StoredType, Data>(
    actionType: RequestType<K, { data: NoInfer<Data> }>,
    gatewayKey: GatewayId,
    path: string,
    type: T,
    id: EntityId | EntityFinder<Entity<NoInfer<T>>>,
    options: GetEntityOptions<NoInfer<T>, Data>,
  ): AppThunk<Promise<{ entity: Data | Entity<T>; fromCache: boolean; meanwhile?: Meanwhile }>> =>
  async (dispatch, getState) => {
    const { caching, updateEntityView: view, mergeExisting = true } = options;
    const target = typeof view === 'string' ? view : view?.target;
    const isImmediate = !isFinder(id) && (typeof view === 'string' || view?.immediateUpdate === true);
    if (target && isImmediate) dispatch(setEntityViewRef(target, { id: id as EntityId, type }));
    const showLater = (shown: EntityId) => {
      if (target && !isImmediate) dispatch(setEntityViewRef(target, { id: shown, type }));
    };

    if (isFinder(id) && !(typeof id.findEntity === 'function' && typeof id.getId === 'function')) {
      throw new Error(
        'Unexpected object passed to entityId param of apiGetEntity. Expected shape { findEntity: function, getId: function }',
      );
    }
    const { entities } = getState();
    const stored = isFinder(id)
      ? recordsOf(entities[type] as EntityMap<T> | undefined).find(id.findEntity)
      : getEntity(entities, type, id);
    const idOf = (entity: Entity<T>) => (isFinder(id) ? id.getId(entity) : id);
    const fromStore = () => {
      if (!isFinder(id)) showLater(id);
      else if (stored) showLater(id.getId(stored));
      return { entity: stored as Entity<T>, fromCache: true };
    };

    const mustFetch = caching === undefined ? !stored : caching ? caching(stored, type, id) : true;
    if (!mustFetch) return fromStore();

    // An empty body leaves the stored record standing; without one there would be nothing to give.
    const answer = stored ? orEmpty(options.answer) : options.answer;
    const requestData = options.requestData ?? null;
    const { answer: body, meanwhile } = await withMeanwhile(
      JSON.stringify([type, path, requestData]),
      dispatch(
        apiGet(actionType as string, gatewayKey, path, requestData, { ...options.requestOptions, answer }),
      ),
    );
    if (!body) return fromStore();

    const { transformResponse } = options;
    if (transformResponse && typeof transformResponse !== 'function') {
      throw new Error('Expected the transformResponse is a function');
    }
    const { data } = transformResponse ? transformResponse(body) : body;
    const stamped = getDefaultApiEntityTransform(path, actionType)(data);
    const entity = options.transformEntity ? options.transformEntity(stamped) : (stamped as Entity<T>);
    const entityId = idOf(entity);
    const newest = newestRecord(type, entityId, entity, meanwhile);
    if (newest && !meanwhile.isOutdated) {
      // The options' type has seen to it that record and merge fit the kind.
      const merge = mergeExisting as MergeFunction<T, Entity<T>>;
      dispatch(fromAnswer(setEntity(type, entityId, newest, merge)));
    }
    showLater(entityId);
    return { entity: data, fromCache: false, meanwhile };
  };
