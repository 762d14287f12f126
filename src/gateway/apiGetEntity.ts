import { getEntity } from '@/store/entities/entitiesReducer';
import {
  type Entity,
  type EntityId,
  type Merge,
  setEntity,
  setEntityViewRef,
} from '@/store/entities/entityActions';
import type { EntityType } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import type { GatewayId } from './gatewayIds';
import { apiGet, type RequestOptions } from './requests';

/** For a record that the caller knows by something other than its id, such as a recipe by its slug. */
export type EntityFinder = { findEntity: (entity: Entity) => boolean; getId: (entity: Entity) => EntityId };

export type GetEntityOptions = {
  requestData?: unknown;
  requestOptions?: RequestOptions;
  /** Whether to ask the service although there may be a stored record; absent: only when there is none. */
  caching?:
    | ((entity: Entity | undefined, type: EntityType, id: EntityId | EntityFinder) => boolean)
    | false
    | null;
  /** Path of the page slot that shows the record. */
  updateEntityView?: string | { target: string; immediateUpdate?: boolean } | null;
  transformResponse?: ((body: never) => { data: unknown }) | null;
  transformEntity?: (entity: Entity) => Entity;
  mergeExisting?: Merge;
};

export const getDefaultApiEntityTransform =
  (path: string, actionType: string) =>
  (entity: Entity): Entity => ({
    ...entity,
    _source: { type: 'api', path, actionType },
    _updated: Date.now(),
  });

const isFinder = (id: EntityId | EntityFinder): id is EntityFinder => typeof id === 'object';

/** One server record: the stored one where it will do, else a fetched one, which is then stored. */
export const apiGetEntity =
  <E = Entity>(
    actionType: string,
    gatewayKey: GatewayId,
    path: string,
    type: EntityType,
    id: EntityId | EntityFinder,
    options: GetEntityOptions = {},
  ): AppThunk<Promise<{ entity: E; fromCache: boolean }>> =>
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
      ? Object.values(entities[type] ?? {}).find(id.findEntity)
      : getEntity(entities, type, id);
    const idOf = (entity: Entity) => (isFinder(id) ? id.getId(entity) : id);
    const fromStore = () => {
      if (!isFinder(id)) showLater(id);
      else if (stored) showLater(id.getId(stored));
      return { entity: stored as E, fromCache: true };
    };

    const mustFetch = caching === undefined ? !stored : caching ? caching(stored, type, id) : true;
    if (!mustFetch) return fromStore();

    const body = await dispatch(
      apiGet(actionType, gatewayKey, path, options.requestData ?? null, options.requestOptions),
    );
    if (!body) return fromStore();

    const { transformResponse } = options;
    if (transformResponse && typeof transformResponse !== 'function') {
      throw new Error('Expected the transformResponse is a function');
    }
    const answer = (transformResponse ? transformResponse(body as never) : body) as { data?: Entity };
    if (answer?.data === undefined) throw new Error('Expected the API response to have a data key');

    const stamped = getDefaultApiEntityTransform(path, actionType)(answer.data);
    const entity = options.transformEntity ? options.transformEntity(stamped) : stamped;
    const entityId = idOf(entity);
    dispatch(setEntity(type, entityId, entity, mergeExisting));
    showLater(entityId);
    return { entity: answer.data as E, fromCache: false };
  };
